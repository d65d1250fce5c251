import { StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { Card } from '../../shell/kit/Card';
import { Fact } from '../../shell/kit/Fact';
import { colors, text } from '../../shell/kit/look';
import { useRentState } from '../core/store';
import { rentColors } from '../core/theme';

/** What matters most about a property, at the top of its page. */
export function PropertySummaryCard({
  topLeftTitle,
  topRightTitle,
  textColor = rentColors.action,
  bottomLeftTitle1,
  bottomLeftTitle2,
  bottomRightTitle,
  amount,
}: {
  topLeftTitle: string;
  topRightTitle: string;
  /** Of the title at the top right. */
  textColor?: string;
  bottomLeftTitle1: string;
  bottomLeftTitle2: string;
  bottomRightTitle: string;
  amount: string;
}) {
  const isTenant = useRentState(state => state.isTenant);
  return (
    <Card style={styles.card}>
      <View style={styles.half}>
        <Text style={text.muted}>{topLeftTitle}</Text>
        <Text style={[text.heading, styles.right, { color: textColor }]}>{topRightTitle}</Text>
      </View>
      <View style={[styles.half, styles.lower]}>
        <Fact stacked name={bottomLeftTitle1} value={bottomLeftTitle2} />
        <View style={styles.right}>
          <Text style={[text.label, styles.right]}>{bottomRightTitle}</Text>
          <Text style={[text.title, styles.right, isTenant && styles.toPay]}>{`₹ ${amount}`}</Text>
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 0, padding: 0 },
  // An amount stays in one piece, if need be below what stands beside it.
  half: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 16,
    rowGap: 8,
    padding: 16,
  },
  lower: { borderTopWidth: 1, borderTopColor: colors.line },
  right: { flexGrow: 1, flexShrink: 1, textAlign: 'right' },
  toPay: { color: rentColors.due },
});
