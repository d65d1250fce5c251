import { useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { Icon } from '../../../common/Icon';
import { ScrollArea, type ScrollAreaHandle, useFaultPlace } from '../../../common/ScrollArea';
import { sayAloud } from '../../../common/sayAloud';
import { TypedInput } from '../../../common/TypedInput';
import { useKeyboardHeight } from '../../../common/useKeyboardHeight';
import { amountOf } from '../../core/amounts';
import {
  ActionLink,
  Button,
  CloseButton,
  color,
  discLook,
  palette,
  RemotePicture,
  SpringDialog,
  Text,
  typography,
} from '../../kit';
import { BudgetALert } from './BudgetALert';
import { ChangedBudget } from './ChangedBudget';
import { isWithinLimits, type Share, stepOf, totalOf, withAmount } from './shares';

export interface BudgetAmountDialogProps {
  /** Opened from the row of a category, or from the total, where plus and minus leave whole rupees. */
  form: 'row' | 'total';
  visible: boolean;
  onClose: () => void;
  /** The split as the customer has it now. */
  shares: readonly Share[];
  /** The split that the bank proposed. */
  proposed: readonly Share[];
  /** What each category has at least. */
  step: number;
  /** More than this can't be given out. */
  income: number;
  /** Told the new split: an accepted one, or at once the proposed one. */
  onChange: (shares: readonly Share[]) => void;
}

/** All shares of a budget with their amounts to type in. */
export function BudgetAmountDialog(props: BudgetAmountDialogProps) {
  const { form, visible, onClose, shares, proposed, step, income, onChange } = props;
  const window = useWindowDimensions();
  const keyboard = useKeyboardHeight();
  /** What was changed here. The back key leaves it for the next time, unless the split is another by then. */
  const [edited, setEdited] = useState({ of: shares, rows: shares });
  const [hasFault, setFault] = useState(false);
  /** The row that was changed last. */
  const [last, setLast] = useState<number>();
  const [width, setWidth] = useState(0);
  const scroll = useRef<ScrollAreaHandle>(null);

  const rows = edited.of === shares ? edited.rows : shares;
  const unit = stepOf(totalOf(proposed));
  // With large text, the amounts stand below the names.
  const isNarrow = window.width / window.fontScale < 320;
  const rowSize = (isNarrow ? 74 : 50) * window.fontScale;
  const isLimited = last !== undefined && (rows[last]?.budgetAmt ?? 0) <= step;
  const isAbove = last !== undefined && last >= rows.length - 2;
  // What is wrong takes the place of the summary, so that the amounts stay in sight.
  const isSummaryFixed = !hasFault && window.height - keyboard > 560 * window.fontScale;

  const limits = `Budget Amount cannot be below ₹${step.toFixed(2)} or above ₹${income}`;

  const change = (row: number, amount: number) =>
    setEdited({ of: shares, rows: withAmount(rows, row, amount) });

  /** Adds a unit to a row, or takes one where more than one is left. */
  function stepBy(row: number, difference: number) {
    const amount = rows[row]?.budgetAmt ?? 0;
    const before = form === 'total' ? Math.floor(amount) : amount;
    if (difference > 0 || amount > unit) change(row, before + difference);
    setLast(row);
  }

  function close() {
    setEdited({ of: shares, rows: shares });
    setFault(false);
    setLast(undefined);
    onClose();
  }

  function restore() {
    setEdited({ of: proposed, rows: proposed });
    setFault(false);
    onChange(proposed);
  }

  function update() {
    setLast(undefined);
    if (!isWithinLimits(rows, step, income)) {
      setFault(true);
      sayAloud(limits);
      scroll.current?.showFirstFault();
      return;
    }
    setFault(false);
    onChange(rows);
    onClose();
  }

  const summary = <ChangedBudget form={form} total={totalOf(rows)} proposed={totalOf(proposed)} />;
  return (
    <SpringDialog
      visible={visible}
      name="Category distribution"
      onClose={onClose}
      style={styles.card}
    >
      <View style={styles.header}>
        <Text accessibilityRole="header" text="Category distribution" style={styles.title} />
        <CloseButton style={styles.close} onPress={close} />
      </View>
      <ScrollArea ref={scroll}>
        <View style={styles.intro}>
          <Text text="How do you want to divide your budget?" style={styles.question} />
          <ActionLink text="Restore original budget values" onPress={restore} />
        </View>
        <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
          {rows.map((share, row) => (
            <AmountRow
              key={share.catName}
              share={share}
              height={rowSize}
              isNarrow={isNarrow}
              isAtFault={hasFault && share.budgetAmt !== shares[row]?.budgetAmt}
              onStep={sign => stepBy(row, sign * unit)}
              onType={amount => {
                setLast(undefined);
                change(row, amount);
              }}
              onEndTyping={() => setLast(row)}
            />
          ))}
          {isLimited && (
            <BudgetALert
              at={{ x: width - 60, y: (isAbove ? last : last + 1) * rowSize }}
              room={width}
              upTooltip={isAbove}
              incrementDecrementValue={step}
              closeTooltipOutside={() => setLast(undefined)}
            />
          )}
        </View>
        {!isSummaryFixed && summary}
      </ScrollArea>
      {isSummaryFixed && summary}
      {hasFault && <Text accessibilityRole="alert" text={limits} style={styles.fault} />}
      <Button preset="accent" text="Update" textStyle={styles.update} onPress={update} />
    </SpringDialog>
  );
}

interface AmountRowProps {
  share: Share;
  height: number;
  isNarrow: boolean;
  /** The customer has changed it, and the split can't stand. */
  isAtFault: boolean;
  onStep: (sign: 1 | -1) => void;
  onType: (amount: number) => void;
  onEndTyping: () => void;
}

function AmountRow(props: AmountRowProps) {
  const { share, height, isNarrow, isAtFault, onStep, onType, onEndTyping } = props;
  const { catName, budgetAmt, iconUrl } = share;
  const place = useFaultPlace(isAtFault);
  const { fontScale } = useWindowDimensions();
  return (
    <View style={[styles.row, { height }]}>
      <View style={[styles.category, isNarrow && styles.line]}>
        <RemotePicture url={iconUrl} style={styles.picture} />
        <Text numberOfLines={1} text={catName} style={styles.name} />
      </View>
      <StepButton name={`Less for ${catName}`} sign="minus" onPress={() => onStep(-1)} />
      <View ref={place} style={[styles.field, { width: 84 * fontScale, height: 36 * fontScale }]}>
        <Text text="₹" style={styles.rupee} />
        <TypedInput
          accessibilityLabel={`Amount for ${catName}`}
          placeholder="amount"
          placeholderTextColor={palette.mediumGreyText}
          keyboardType="number-pad"
          selectTextOnFocus
          value={String(Math.floor(budgetAmt) || '')}
          onChangeText={text => onType(Math.floor(amountOf(text)))}
          onBlur={onEndTyping}
          style={styles.amount}
        />
      </View>
      <StepButton name={`More for ${catName}`} sign="plus" onPress={() => onStep(1)} />
    </View>
  );
}

interface StepButtonProps {
  name: string;
  sign: 'minus' | 'plus';
  onPress: () => void;
}

function StepButton({ name, sign, onPress }: StepButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={name}
      hitSlop={{ top: 7, bottom: 7, left: 7, right: 7 }}
      style={styles.step}
      onPress={onPress}
    >
      <Icon name={sign} size={16} color={palette.darkRed} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, fontFamily: typography.MulishExtraBold, fontSize: 18, lineHeight: 24 },
  close: { margin: -10 },
  intro: { gap: 4, paddingBottom: 8 },
  question: { fontFamily: typography.MulishMedium, fontSize: 14, lineHeight: 20 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'flex-end',
    columnGap: 8,
    borderTopWidth: 1,
    borderTopColor: color.line,
  },
  category: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  line: { flexBasis: '100%' },
  picture: { width: 22, height: 22 },
  name: { flex: 1, fontFamily: typography.MulishSemiBold, fontSize: 13, lineHeight: 18 },
  step: { ...discLook(30), backgroundColor: palette.bgOrange },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 8,
    gap: 3,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: palette.borderOrange,
  },
  rupee: { fontFamily: typography.MulishSemiBold, fontSize: 13 },
  amount: {
    flex: 1,
    minWidth: 0,
    padding: 0,
    fontFamily: typography.MulishBold,
    fontSize: 14,
    color: color.text,
  },
  fault: {
    fontFamily: typography.MulishBold,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
    color: palette.error,
  },
  update: { fontSize: 14 },
});
