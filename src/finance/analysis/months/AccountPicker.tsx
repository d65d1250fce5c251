/*
 * Lets the customer switch the analysis from one account to another. The accounts arrive with the
 * entry for all of them in front; AccountPicker splits that off and goes by the number of the
 * rest. None gives nothing, a single one gives a fixed pill, and two or more give a dropdown that
 * holds no choice here but gets it from the parent.
 */
import type { SnapshotOut } from 'mobx-state-tree';
import { StyleSheet, View } from 'react-native';
import type { AccountEntryModel } from '../../core/stores/AllAccount';
import { Dropdown, Icon, type PickerItem, palette, Text, typography } from '../../kit';
import type { IconName } from '../../kit/icons';
import { allAccounts } from './analysisTabs';

interface AccountPickerProps {
  /** All accounts together come first, without a number. */
  accounts: readonly SnapshotOut<typeof AccountEntryModel>[];
  /**
   * Has to equal the value of an item: allAccounts or a full account number, not the four digits
   * that show.
   */
  chosen: string;
  onChoose: (accountNumber: string) => void;
}

/** Chooses the account of the analysis; the only one that a customer has just shows. */
export function AccountPicker({ accounts, chosen, onChoose }: AccountPickerProps) {
  const [all, ...own] = accounts;
  if (own.length === 0) return null;
  // With one account of their own, all accounts together would show the same, so there is nothing
  // to choose.
  if (!all || own.length < 2) return <OnlyAccount accountNumber={own[0]?.accountNumber} />;

  // The number 1234567890 shows as **7890 under its type, while the value keeps all its digits.
  // The first item has a constant as its value, not a number.
  const items: PickerItem[] = [
    { label: all.accountType ?? '', value: allAccounts, icon: 'rupeeThumb' },
    ...own.map(({ accountType = '', accountNumber = '' }) => ({
      label: `${accountType}\n**${accountNumber.slice(-4)}`,
      labelSHort: accountNumber.slice(-4),
      value: accountNumber,
      icon: icons[accountType] ?? 'rupeeThumb',
    })),
  ];
  return (
    <Dropdown
      title="Account"
      type="Account"
      data={items}
      defaultValue={chosen}
      parentCallback={onChoose}
    />
  );
}

function OnlyAccount({ accountNumber = '' }) {
  return (
    <View style={styles.pill}>
      <Icon icon="rupeeThumb" style={styles.icon} />
      <Text text={accountNumber.slice(-4)} style={styles.number} />
    </View>
  );
}

/**
 * The keys must match accountType letter for letter; another type falls back on rupeeThumb.
 */
const icons: Record<string, IconName> = {
  'Savings Account': 'savings',
  'Credit Card': 'card',
  'Dunsela Wallet': 'wallet',
};

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 32,
    paddingHorizontal: 14,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.borderOrange,
    backgroundColor: palette.bgOrange,
  },
  icon: { width: 18, height: 18 },
  number: { fontFamily: typography.MulishBold, fontSize: 12, color: palette.darkRed },
});
