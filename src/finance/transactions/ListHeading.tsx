import { StyleSheet, View } from 'react-native';
import type { TransactionKind } from '../core/stores/AllTransactionList';
import { Button, Dropdown, smallCaps, Text, typography } from '../kit';
import type { TransactionSort } from './routes';

const sorts = [
  { label: 'DATE', value: 'date' },
  { label: 'MERCHANT (A-Z)', value: 'merchant_atoz' },
  { label: 'MERCHANT (Z-A)', value: 'merchant_ztoa' },
];

interface ListHeadingProps {
  type: TransactionKind;
  sort: TransactionSort;
  isManaging: boolean;
  onSort: (sort: TransactionSort) => void;
  onManage: () => void;
}

/** Stands above the transactions: what they are, their order, and the way to tick some. */
export function ListHeading({ type, sort, isManaging, onSort, onManage }: ListHeadingProps) {
  const byMerchant = type === 'expense' && sort !== 'date';
  return (
    <View style={styles.heading}>
      <View>
        <Text accessibilityRole="header" text="All transactions" style={styles.title} />
        <Text
          preset="fieldLabel"
          text={byMerchant ? 'Showing as per your merchant based spending' : subtitles[type]}
        />
      </View>
      <View style={styles.controls}>
        <Dropdown
          title="Sort by"
          label="Sort by"
          type={`${type}SortBy`}
          data={sorts}
          defaultValue={sort}
          parentCallback={value => onSort(value as TransactionSort)}
        />
        <Button
          preset="link"
          text={isManaging ? 'Done' : 'Manage'}
          textStyle={smallCaps}
          onPress={onManage}
        />
      </View>
    </View>
  );
}

const subtitles: Record<TransactionKind, string> = {
  income: 'Showing as per your inflows history',
  expense: 'Showing as per your outflows history',
  investment: 'Showing as per your investment history',
};

const styles = StyleSheet.create({
  heading: { gap: 10, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 12 },
  title: { fontFamily: typography.MulishBold, fontSize: 17, lineHeight: 23 },
  controls: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
});
