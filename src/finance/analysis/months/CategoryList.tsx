/*
 * Lists the sources or uses of a month's money from rows that the caller has prepared. A press
 * goes through open, which tells the parent, reports it if there is a budget, and only then opens
 * the transactions. A row whose offer has a title also gets a strip below it, with a link of its
 * own that goes to the host app rather than to the transactions.
 */
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { kindNames } from '../../core/analytics';
import { mainBridge } from '../../core/hostBridge';
import { ActionLink, Chevron, color, palette, Text, Tile, typography } from '../../kit';
import { useReport } from '../useReport';
import type { CategoryRow } from './categoryRows';
import { type MonthOfKind, useOpenCategory } from './useOpenCategory';

interface CategoryListProps extends MonthOfKind {
  rows: readonly CategoryRow[];
  /** Told before the transactions open. */
  catCliked?: () => void;
}

/** Where a month's money came from or went; each row leads to its transactions. */
export const CategoryList = observer(function CategoryList(props: CategoryListProps) {
  const { rows, type, month, year, monthData, catCliked } = props;
  // Type and month are bound here, so a press has to add no more than the category.
  const openCategory = useOpenCategory({ type, month, year, monthData });
  const { hasBudget, report } = useReport('CategoryList');

  // The report carries the name that the customer sees, while the transactions are filtered by
  // tnxCategory; the two need not be the same.
  function open({ name, tnxCategory }: CategoryRow) {
    catCliked?.();
    // Without a budget this list sends nothing itself. A parent that wants the press counted then
    // has to do so in catCliked.
    if (hasBudget) {
      report([kindNames[type], 'Category', `${name}_Click`], { withSegment: false });
    }
    openCategory(tnxCategory);
  }

  // The name stands in as key for a row without an id, so such names must not repeat. The dividing
  // line sits on top of each row but the first.
  return (
    <View>
      {rows.map((row, index) => (
        <View key={row.id ?? row.name} style={index > 0 && styles.next}>
          <Row row={row} onPress={() => open(row)} />
          {row.offer?.title && <OfferStrip offer={row.offer} />}
        </View>
      ))}
    </View>
  );
});

function Row({ row, onPress }: { row: CategoryRow; onPress: () => void }) {
  // The row's colour is renamed because color is already the kit's set of colours in this module.
  const { name, iconUrl, color: ground, about, amount } = row;
  // A picture on a coloured ground keeps the size that Tile gives it; without a ground it fills
  // the whole 40.
  return (
    <Pressable accessibilityRole="button" style={styles.row} onPress={onPress}>
      <Tile
        url={iconUrl}
        name={name}
        color={ground}
        size={40}
        pictureSize={ground ? undefined : 40}
      />
      <View style={styles.words}>
        <Text text={name} style={styles.name} />
        <Text text={about} style={styles.about} />
      </View>
      <Text text={amount} style={styles.amount} />
      <Chevron size={7} ink={palette.orange} />
    </Pressable>
  );
}

/** What the bank offers to those who spend here. */
function OfferStrip({ offer }: { offer: NonNullable<CategoryRow['offer']> }) {
  // The desc is both the words of the link and part of its report, so other words also mean
  // another label.
  const { title, desc = '', button } = offer;
  const { report } = useReport('CategoryList');

  function open() {
    report(['Expenses', 'Category', `${desc}_click`], { withSegment: false });
    // Without a bridge to the host the press is still reported, but nothing opens.
    mainBridge()?.openPlentoraDeeplink(button?.url ?? '');
  }

  return (
    <View style={styles.offer}>
      <Text text={title} style={styles.offerTitle} />
      <ActionLink text={desc} onPress={open} />
    </View>
  );
}

const styles = StyleSheet.create({
  next: { borderTopWidth: 1, borderTopColor: '#f5ede6' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60, paddingVertical: 10 },
  words: { flex: 1, gap: 1 },
  name: { fontFamily: typography.MulishBold, fontSize: 14, lineHeight: 19 },
  about: {
    fontFamily: typography.MulishMedium,
    fontSize: 12,
    lineHeight: 17,
    color: color.dim,
  },
  amount: { fontFamily: typography.MulishExtraBold, fontSize: 15, lineHeight: 20 },
  offer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    marginBottom: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: palette.borderOrange,
    backgroundColor: palette.orange3,
  },
  offerTitle: {
    flexShrink: 1,
    fontFamily: typography.MulishBold,
    fontSize: 12,
    lineHeight: 17,
    color: palette.blue,
  },
});
