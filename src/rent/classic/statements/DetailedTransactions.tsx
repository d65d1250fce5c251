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
import { GradientButton } from '../../kit/GradientButton';

const lastMonth = { label: 'Last Month', days: 30 };
const lastQuarter = { label: 'Last 3 Months', days: 91 };
const lastHalf = { label: 'Last 6 Month', days: 180 };
const lastYear = { label: 'Last 1 year', days: 365 };

/** Saves a statement of a period on the phone. */
export function DetailedTransactions() {
  const chain = useChain();
  const [period, setPeriod] = useState(() => ({ ...lastMonth, from: lastDays(30).from }));

  useEffect(() => {
    restartSessionExpiry();
    gaRentTrackEvent(events.STATEMENTS_DETAILED_TRANSACTIONS);
  }, []);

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

  const choice = ({ label, days }: typeof lastMonth) => (
    <Tick
      oneOf
      label={label}
      ticked={label === period.label}
      onPress={() => setPeriod({ label, days, from: lastDays(days).from })}
    />
  );

  return (
    <View style={styles.tab}>
      <ScrollView style={styles.tab} contentContainerStyle={pageLook.content}>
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
      <View style={pageLook.footer}>
        <GradientButton title="Download pdf" onPress={download} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  choices: { gap: 12 },
});
