import { observer } from 'mobx-react-lite';
import { getSnapshot, type SnapshotOut } from 'mobx-state-tree';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { groupIndian } from '../../common/amounts';
import { allAccounts } from '../analysis/months/analysisTabs';
import { EmptyNote } from '../analysis/months/EmptyNote';
import { listRupees } from '../core/amounts';
import { mainBridge } from '../core/hostBridge';
import type { PlentoraScreenProps } from '../core/navigation/routes';
import { useStores } from '../core/stores/StoreContext';
import { failureText } from '../core/stores/secureLoad';
import type { TransactionModel } from '../core/stores/UpcomingTransactionStore';
import { useLoad, useRound } from '../core/stores/useLoad';
import {
  BackNav,
  Button,
  cardLook,
  color,
  palette,
  Screen,
  sheetLook,
  Text,
  Tile,
  typography,
  Waiting,
} from '../kit';

/** The payments that the customer will probably make soon. */
export const UpcomingTransactionScreen = observer(function UpcomingTransactionScreen({
  route: { params },
}: PlentoraScreenProps<'upcomingTransaction'>) {
  const { accountNumber } = params;
  const { UpcomingTransactionStore: store } = useStores();
  const [round, loadAgain] = useRound();
  const load = useLoad(() => store.getUpcomingTransactionList(params.noOfTxns), [round]);
  const summary = store.accountySummary.find(one => one.accountNumber === accountNumber);
  const payments = getSnapshot(store.upcomingTransactions);
  const isOfAll = accountNumber === allAccounts;
  const shown = payments.filter(payment => isOfAll || payment.accountNumber === accountNumber);
  // The figures that the screen was opened with serve until the bank says that nothing is due.
  const isNoneDue = load?.ended === 'done' && shown.length === 0;
  const { noOfTxns = 0, totalAmount = '0' } = isNoneDue ? {} : params;
  const count = summary?.numOfUpcomingTxn || noOfTxns;
  const total = summary?.totalAmount;
  const failure = failureText(load);

  return (
    <Screen wallpaper="budget" backgroundColor={palette.offWhite}>
      <BackNav url="plentora" style={styles.back} />
      <View style={styles.header}>
        <View style={styles.figures}>
          <Text
            accessibilityRole="header"
            text={`${count} Upcoming transactions`}
            style={styles.title}
          />
          <Text
            text={`₹${total ? groupIndian(total, { decimals: 0 }) : totalAmount}`}
            style={styles.total}
          />
        </View>
        {count > 0 && (
          <Text
            preset="fieldLabel"
            text="You are likely to make these payments based on your previous spending patterns"
            style={styles.sentence}
          />
        )}
      </View>
      <ScrollView style={styles.sheet} contentContainerStyle={styles.cards}>
        {shown.map((payment, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the bank gives payments no name of their own
          <PaymentCard key={index} payment={payment} />
        ))}
        {shown.length === 0 &&
          (!load || failure ? (
            <Waiting error={failure} onRetry={loadAgain} style={styles.waiting} />
          ) : (
            <EmptyNote text={`No payments due${isOfAll ? '' : ' from this account'}`} />
          ))}
      </ScrollView>
    </Screen>
  );
});

function PaymentCard({ payment }: { payment: SnapshotOut<typeof TransactionModel> }) {
  const { billName = '', merchantName, iconUrl, dueDate, aproxAmount, button } = payment;
  return (
    <View style={styles.card}>
      <Text text={billName} style={styles.caption} />
      <View style={styles.merchant}>
        <Tile url={iconUrl} name={billName.toUpperCase()} size={36} pictureSize={36} />
        <Text text={merchantName} style={styles.name} />
        {button?.text ? (
          <Button
            text={button.text}
            textStyle={styles.action}
            onPress={() => mainBridge()?.openPlentoraDeeplink(button.url ?? '')}
          />
        ) : null}
      </View>
      <View style={styles.facts}>
        <Fact name="Amount" value={aproxAmount && `~${listRupees(aproxAmount)}`}>
          <Text text=" (approx)" style={styles.approx} />
        </Fact>
        <Fact name="Due date" value={dueDate} />
      </View>
    </View>
  );
}

interface FactProps {
  name: string;
  value?: string;
  children?: ReactNode;
}

function Fact({ name, value, children }: FactProps) {
  if (!value) return null;
  return (
    <View style={styles.fact}>
      <Text style={styles.factName}>
        {name}
        {children}
      </Text>
      <Text text={value} style={styles.factValue} />
    </View>
  );
}

const styles = StyleSheet.create({
  back: { marginVertical: 4 },
  header: { gap: 4, paddingHorizontal: 16, paddingBottom: 16 },
  figures: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: 16,
  },
  title: {
    flexShrink: 1,
    fontFamily: typography.MulishExtraBold,
    fontSize: 18,
    lineHeight: 24,
    color: palette.white,
  },
  sentence: { color: palette.white },
  total: {
    fontFamily: typography.MulishExtraBold,
    fontSize: 22,
    lineHeight: 26,
    color: palette.white,
  },
  sheet: { ...sheetLook, flex: 1, padding: 0 },
  cards: { gap: 12, padding: 16 },
  card: { ...cardLook, gap: 10 },
  caption: {
    fontFamily: typography.MulishBold,
    fontSize: 11,
    lineHeight: 15,
    letterSpacing: 0.5,
    textTransform: 'uppercase',
    color: color.dim,
  },
  merchant: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, fontFamily: typography.MulishBold, fontSize: 15, lineHeight: 20 },
  action: { color: palette.darkRed },
  facts: {
    flexDirection: 'row',
    gap: 16,
    paddingTop: 10,
    borderTopWidth: 1,
    borderTopColor: '#f5ede6',
  },
  fact: { flex: 1, gap: 1 },
  factName: {
    fontFamily: typography.MulishSemiBold,
    fontSize: 12,
    lineHeight: 17,
    color: color.dim,
  },
  approx: { fontSize: 10 },
  factValue: { fontFamily: typography.MulishExtraBold, fontSize: 15, lineHeight: 20 },
  waiting: { minHeight: 360 },
});
