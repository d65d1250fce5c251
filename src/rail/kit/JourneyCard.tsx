import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { Card } from '../../shell/kit/Card';
import { Fact } from '../../shell/kit/Fact';
import { TextDivider } from '../../shell/kit/Lines';
import { colors, text, useKitColors } from '../../shell/kit/look';
import { formatDateStr } from '../core/journeyTimes';
import type { Amount } from '../core/records';
import { Route } from './Route';

/** A booked journey. */
export interface Journey {
  /** "DD-MM-YYYY" */
  date: string;
  train?: string;
  from: string;
  to: string;
  fare?: Amount;
  departure: string;
  arrival: string;
  fromCode: string;
  toCode: string;
  clazz: string;
}

interface JourneyCardProps {
  /** Absent when only the ticket itself is known. */
  journey?: Journey;
  travellers?: Amount;
  pnr?: string;
  status: string;
  /** Leaves out the times and the class. */
  brief?: boolean;
  children?: ReactNode;
}

/** A booking with its day as a block at the left. */
export function JourneyCard(props: JourneyCardProps) {
  const { journey, pnr, status, children } = props;
  return (
    <Card>
      {journey && <Details {...props} journey={journey} />}
      <View style={styles.spread}>
        <Text style={text.body}>
          PNR No{'  :  '}
          <Text style={text.strong}>{pnr}</Text>
        </Text>
        <Text style={text.body}>
          Status{'  :  '}
          <Text style={[styles.status, status === 'CAN' && styles.cancelled]}>{status}</Text>
        </Text>
      </View>
      {children}
    </Card>
  );
}

function Details({ journey, travellers, brief }: JourneyCardProps & { journey: Journey }) {
  const { primary, onPrimary } = useKitColors();
  return (
    <>
      <View style={styles.head}>
        <View style={[styles.day, { backgroundColor: primary }]}>
          <Text style={[styles.dayNumber, { color: onPrimary }]}>
            {formatDateStr(journey.date, 'DD')}
          </Text>
          <Text style={[styles.month, { color: onPrimary }]}>
            {formatDateStr(journey.date, 'MMM')}
          </Text>
        </View>
        <View style={styles.route}>
          {journey.train && <Text style={text.strong}>{journey.train}</Text>}
          <Route from={journey.from} to={journey.to} />
          <View style={styles.spread}>
            <Text style={text.label}>{`Fare : ₹ ${journey.fare ?? ''}`}</Text>
            <Text style={text.label}>{`${travellers ?? ''} travellers`}</Text>
          </View>
        </View>
      </View>
      {!brief && (
        <>
          <TextDivider />
          <View style={styles.spread}>
            <Fact
              stacked
              name={journey.fromCode}
              value={journey.departure}
              style={styles.centred}
            />
            <Fact stacked name="Class" value={journey.clazz} style={styles.centred} />
            <Fact stacked name={journey.toCode} value={journey.arrival} style={styles.centred} />
          </View>
        </>
      )}
      <TextDivider />
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: 12 },
  day: {
    width: 56,
    minHeight: 64,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dayNumber: { fontSize: 20, fontWeight: '800' },
  month: { fontSize: 12, fontWeight: '600' },
  route: { flex: 1, gap: 4 },
  spread: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    flexWrap: 'wrap',
    columnGap: 12,
  },
  centred: { textAlign: 'center' },
  status: { fontWeight: '700', color: colors.good },
  cancelled: { color: colors.bad },
});
