import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { dayOf } from '../../../common/kolkata';
import { Card } from '../../../shell/kit/Card';
import { pageLook } from '../../../shell/kit/look';
import { Tick } from '../../../shell/kit/Tick';
import { rentEventNames as events } from '../../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../../core/analytics';
import { lastDays } from '../../core/dates';
import { downloadRentPdf } from '../../core/downloads';
import { tell } from '../../core/endings';
import { restartSessionExpiry } from '../../core/keeper';
import { useChain } from '../../core/useChain';
import { FieldRow } from '../../kit/FieldRow';

const lastMonth = { label: 'Last Month', days: 30 };
const lastQuarter = { label: 'Last 3 Months', days: 91 };
const lastHalf = { label: 'Last 6 Month', days: 180 };
const lastYear = { label: 'Last 1 year', days: 365 };

type Period = typeof lastMonth & { from: string };

const upToNow = (length: typeof lastMonth): Period => ({
  ...length,
  from: lastDays(length.days).from,
});

/** Saves a statement of a period on the phone. Its button stands at the foot of the screen, below the tabs. */
export function useStatement() {
  const chain = useChain();
  const [period, setPeriod] = useState(() => upToNow(lastMonth));

  function download() {
    gaRentTrackEvent(events.DOWNLOAD_PDF);
    const { from } = period;
    const to = dayOf();
    const name = `rent_payments_${from}to${to}_${Date.now() % 1000}.pdf`;
    chain.start({
      send: () => downloadRentPdf(['downloadPaymentPdf', from, to], name),
      done: () => tell('Success', 'File downloaded successfully'),
      unanswered: () => tell('Failure', 'File not downloaded. Please try after sometime'),
    });
  }

  return { period, setPeriod, download };
}

/** Asks for the period. */
export function DetailedTransactions({
  period,
  setPeriod,
}: {
  period: Period;
  setPeriod: (period: Period) => void;
}) {
  useEffect(() => {
    restartSessionExpiry();
    gaRentTrackEvent(events.STATEMENTS_DETAILED_TRANSACTIONS);
  }, []);

  const choice = (length: typeof lastMonth) => (
    <Tick
      oneOf
      label={length.label}
      ticked={length.label === period.label}
      onPress={() => setPeriod(upToNow(length))}
    />
  );

  return (
    <ScrollView contentContainerStyle={pageLook.content}>
      <Card title="For which period do you need a statement?">
        <View accessibilityRole="radiogroup" style={styles.choices}>
          <FieldRow>
            {choice(lastMonth)}
            {choice(lastQuarter)}
          </FieldRow>
          <FieldRow>
            {choice(lastHalf)}
            {choice(lastYear)}
          </FieldRow>
        </View>
      </Card>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  choices: { gap: 12 },
});
