import { useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Svg, { Line, Text as SvgText } from 'react-native-svg';
import { Icon } from '../../../common/Icon';
import { writeAmount } from '../../core/amounts';
import { Button, color, discLook, palette, RemotePicture, Text, typography } from '../../kit';
import { useWizardReport } from '../wizard/useWizardReport';
import { BudgetALert } from './BudgetALert';
import { BudgetAmountDialog } from './BudgetAmountDialog';
import { rowHeight, rulerTicks, tickGap } from './ruler';
import { moved, type Share, stepOf, totalOf } from './shares';

interface BudgetCategoryDistributionProps {
  style?: StyleProp<ViewStyle>;
  /** The split as the customer has it now. */
  budgetPropValue: readonly Share[];
  /** The split that the bank proposed. */
  budgetModalprops: readonly Share[];
  /** Told each changed split. */
  modifiedBudgetFromChild: (shares: readonly Share[]) => void;
  /** More than this can't be given out by hand. */
  income: number;
  /** What each category has at least. */
  incrementDecrementValue: number;
}

/** The shares of a budget, each as high as it is large. Arrows move money over the line between two. */
export function BudgetCategoryDistribution(props: BudgetCategoryDistributionProps) {
  const { style, budgetPropValue: shares, budgetModalprops: proposed } = props;
  const { modifiedBudgetFromChild, income, incrementDecrementValue: step } = props;
  const { report } = useWizardReport('budgetCategoryDistribution');
  const { fontScale } = useWindowDimensions();
  const [width, setWidth] = useState(0);
  const [isDialogOpen, openDialog] = useState(false);
  /** The row of the last press, when it had no more to give. */
  const [limited, setLimited] = useState<number>();

  const unit = stepOf(totalOf(proposed));
  const heights = shares.map(({ budgetAmt }) => rowHeight(budgetAmt, step, 58 * fontScale));
  const topOf = (row: number) => heights.slice(0, row).reduce((sum, height) => sum + height, 0);

  function give(from: number, to: number) {
    const [giver, taker] = [shares[from], shares[to]];
    const label = to < from ? `${taker?.catName}_Increase` : `${giver?.catName}_Decrease`;
    report('CategoryDistribution', label);
    setLimited((giver?.budgetAmt ?? 0) <= step + 1 ? from : undefined);
    modifiedBudgetFromChild(moved(shares, from, to, unit));
  }

  const isAbove = limited !== undefined && limited >= shares.length - 2;
  return (
    <View style={style} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <View style={styles.rows}>
        {shares.map((share, row) => (
          <ShareRow
            key={share.catName}
            share={share}
            height={heights[row] ?? 0}
            ticks={rulerTicks(share.budgetAmt, step, unit)}
            onGiveUp={row > 0 ? () => give(row, row - 1) : undefined}
            onGiveDown={row < shares.length - 1 ? () => give(row, row + 1) : undefined}
            onEdit={() => openDialog(true)}
          />
        ))}
      </View>
      {limited !== undefined && (
        <BudgetALert
          at={{ x: width - arrowsRight - 22, y: topOf(isAbove ? limited : limited + 1) }}
          room={width}
          upTooltip={isAbove}
          incrementDecrementValue={step}
          closeTooltipOutside={() => setLimited(undefined)}
        />
      )}
      <BudgetAmountDialog
        form="row"
        visible={isDialogOpen}
        onClose={() => openDialog(false)}
        onChange={modifiedBudgetFromChild}
        {...{ shares, proposed, step, income }}
      />
    </View>
  );
}

interface ShareRowProps {
  share: Share;
  height: number;
  ticks: ReturnType<typeof rulerTicks>;
  /** The first row has none above it, the last none below. */
  onGiveUp?: () => void;
  onGiveDown?: () => void;
  onEdit: () => void;
}

function ShareRow({ share, height, ticks, onGiveUp, onGiveDown, onEdit }: ShareRowProps) {
  const { catName, budgetAmt, color: ink = palette.lighterGrey, iconUrl } = share;
  const name = catName.length > 14 ? `${catName.slice(0, 14)}...` : catName;
  const ground = share.color ? `${ink}1a` : palette.white;
  return (
    <View style={[styles.row, { height, backgroundColor: ground }]}>
      <View style={[styles.bar, { backgroundColor: ink }]} />
      <View style={[styles.disc, { borderColor: ink }]}>
        <RemotePicture url={iconUrl} style={styles.picture} />
      </View>
      <View style={styles.words}>
        <Text numberOfLines={1} text={name} style={styles.name} />
        <Text
          numberOfLines={1}
          text={`₹ ${writeAmount('exact', budgetAmt)}`}
          style={styles.amount}
        />
      </View>
      <Button
        preset="link"
        accessibilityLabel={`Edit ${catName}`}
        hitSlop={0}
        style={styles.edit}
        onPress={onEdit}
      >
        <Icon name="edit" size={18} color={palette.darkRed} />
      </Button>
      <View style={styles.arrows}>
        <GiveArrow name={`Less for ${catName}, more above`} onPress={onGiveUp} />
        <GiveArrow isUpward name={`Less for ${catName}, more below`} onPress={onGiveDown} />
      </View>
      <Svg width={rulerWidth} height={height} style={styles.ruler}>
        {ticks.map(({ isLong, label }, index) => {
          const y = index * tickGap + 1;
          return [
            <Line
              key={y}
              x1={rulerWidth - (isLong ? 14 : 7)}
              x2={rulerWidth}
              y1={y}
              y2={y}
              stroke={palette.lightGrey}
              strokeWidth={1.5}
            />,
            label && (
              <SvgText
                key={label}
                x={rulerWidth - 17}
                y={y + (index === 0 ? 10 : 4)}
                textAnchor="end"
                fontFamily={typography.MulishBold}
                fontSize={11}
                fill={palette.mediumGreyText}
              >
                {label}
              </SvgText>
            ),
          ];
        })}
      </Svg>
    </View>
  );
}

/** At the edge over which the money goes. It points where that edge moves. */
function GiveArrow(props: { name: string; isUpward?: boolean; onPress?: () => void }) {
  const { name, isUpward, onPress } = props;
  if (!onPress) return <View style={styles.arrow} />;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name}
      style={[styles.arrow, isUpward && styles.lower]}
      onPress={onPress}
    >
      <View style={styles.arrowDisc}>
        <Icon name={isUpward ? 'chevronUp' : 'chevronDown'} size={18} color={palette.darkRed} />
      </View>
    </Pressable>
  );
}

const rulerWidth = 44;
/** From the right edge of the rows to their arrows. */
const arrowsRight = rulerWidth;

const styles = StyleSheet.create({
  rows: {
    overflow: 'hidden',
    borderRadius: 14,
    borderWidth: 1,
    borderColor: color.line,
    backgroundColor: palette.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderColor: '#ffffff' },
  bar: { position: 'absolute', top: 0, bottom: 0, left: 25, width: 4 },
  disc: { ...discLook(38), marginLeft: 8, borderWidth: 1.5, backgroundColor: palette.white },
  picture: { width: 24, height: 24 },
  words: { flex: 1, paddingLeft: 10 },
  name: { fontFamily: typography.MulishBold, fontSize: 13, lineHeight: 17 },
  amount: { fontFamily: typography.MulishExtraBold, fontSize: 13, lineHeight: 18 },
  edit: { width: 32, height: 44, alignItems: 'center', justifyContent: 'center' },
  arrows: { width: 44, alignSelf: 'stretch' },
  arrow: { flex: 1, alignItems: 'center', paddingVertical: 3 },
  lower: { justifyContent: 'flex-end' },
  arrowDisc: {
    ...discLook(24),
    backgroundColor: palette.white,
    boxShadow: '0px 1px 4px rgba(65, 65, 65, 0.2)',
  },
  ruler: { pointerEvents: 'none' },
});
