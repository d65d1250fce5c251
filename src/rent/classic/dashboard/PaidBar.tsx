import { useRef, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Overlay } from '../../../common/Overlay';
import { Text } from '../../../common/Text';
import { text } from '../../../shell/kit/look';
import type { PropertyRentFigures } from '../../core/dashboardReply';
import { amountText } from '../../core/money';
import { Drawing } from '../../kit/drawings';
import { barShares } from './barShares';

export const paidColor = '#ff7600';
export const unpaidColor = '#8f0000';

/** What the two parts are called, as in the legend. */
export type PartNames = readonly [paid: string, unpaid: string];

interface BarProps {
  rProperty: PropertyRentFigures;
  names: PartNames;
}

/** A property with what was paid and what is still to be paid in a month. */
export function PropertyBar({ rProperty, names }: BarProps) {
  return (
    <View style={styles.property}>
      <View style={styles.name}>
        <Drawing name="homes" size={22} />
        <Text style={[text.body, styles.words]}>{rProperty.propertyName}</Text>
      </View>
      <View style={styles.right}>
        <PaidBar rProperty={rProperty} names={names} />
      </View>
    </View>
  );
}

export function PropertyTotal(props: BarProps) {
  return (
    <View style={styles.total}>
      <Text style={text.strong}>Total</Text>
      <PaidBar {...props} />
    </View>
  );
}

/** Paid against unpaid; a tap on either part shows its amount. */
function PaidBar({ rProperty, names: [paid, unpaid] }: BarProps) {
  const { propertyName, paidAmount, unpaidAmount } = rProperty;
  const [paidShare, unpaidShare] = barShares(rProperty);
  return (
    <View style={styles.bar}>
      <Part
        name={`${paid}, ${propertyName}`}
        amount={paidAmount}
        share={paidShare}
        color={paidColor}
      />
      <Part
        name={`${unpaid}, ${propertyName}`}
        amount={unpaidAmount}
        share={unpaidShare}
        color={unpaidColor}
      />
    </View>
  );
}

const tipWidth = 100;
const arrow = 7;

function Part({
  name,
  amount,
  share,
  color,
}: {
  name: string;
  amount: number;
  share: number;
  color: string;
}) {
  const { width, fontScale } = useWindowDimensions();
  const part = useRef<View>(null);
  const [tip, setTip] = useState<{ top: number; left: number; arrowLeft: number }>();
  const tipHeight = 30 * fontScale;
  if (share <= 0) return null;

  function show() {
    part.current?.measureInWindow((x, y, partWidth) => {
      const middle = x + partWidth / 2;
      const left = Math.min(Math.max(middle - tipWidth / 2, 5), width - tipWidth - 5);
      setTip({ top: y - tipHeight - arrow, left, arrowLeft: middle - left - arrow });
    });
  }

  const hide = () => setTip(undefined);
  return (
    <>
      <Pressable
        ref={part}
        accessibilityRole="button"
        accessibilityLabel={name}
        hitSlop={{ top: 12, bottom: 12 }}
        style={{ flexGrow: share, flexBasis: 0, backgroundColor: color }}
        onPress={show}
      />
      <Overlay
        visible={tip !== undefined}
        name={name}
        backdropColor="transparent"
        style={[styles.tip, tip && { top: tip.top, left: tip.left }]}
        onBackdropPress={hide}
        onBackPress={hide}
      >
        <View style={[styles.amount, { height: tipHeight }]}>
          <Text numberOfLines={1} adjustsFontSizeToFit style={text.strong}>
            {amountText(amount)}
          </Text>
        </View>
        <View style={[styles.arrow, { marginLeft: tip?.arrowLeft, borderTopColor: color }]} />
      </Overlay>
    </>
  );
}

const styles = StyleSheet.create({
  property: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 32 },
  name: { flex: 2, flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flex: 1 },
  right: { flex: 3 },
  total: { gap: 6 },
  bar: { flexDirection: 'row', height: 20, overflow: 'hidden', borderRadius: 4 },
  tip: {
    position: 'absolute',
    width: tipWidth,
    borderRadius: 0,
    backgroundColor: 'transparent',
  },
  amount: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: '#000',
    borderRadius: 4,
    backgroundColor: '#fff',
  },
  arrow: {
    width: 0,
    borderTopWidth: arrow,
    borderLeftWidth: arrow,
    borderRightWidth: arrow,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
