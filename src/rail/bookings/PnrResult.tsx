import { StyleSheet, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { Text } from '../../common/Text';
import { Card } from '../../shell/kit/Card';
import { Fact } from '../../shell/kit/Fact';
import { colors, text, useKitColors } from '../../shell/kit/look';
import { CateringBanner } from '../kit/CateringBanner';
import { Route } from '../kit/Route';
import { Table } from '../kit/Table';
import {
  formatJourneyDay,
  getPNROverallBookingStatus,
  getPNROverallStatus,
  type PnrStatus,
} from './pnrStatus';

/** A ticket with its journey and how each of its travellers stands. */
export function PnrResult({ pnrNo, status }: { pnrNo: string; status: PnrStatus }) {
  const { passengerList = [] } = status;
  const { primary } = useKitColors();
  return (
    <>
      <Card>
        <View style={styles.row}>
          <Icon name="train" color={primary} />
          <Text style={[text.heading, styles.grow]}>{status.trainName}</Text>
          <Text style={text.label}>{status.trainNumber}</Text>
        </View>
        <Route from={status.sourceStation} to={status.destinationStation} style={text.strong} />
        <Text style={text.body}>
          {`${formatJourneyDay(status.dateOfJourney)}   ${status.journeyClass}`}
        </Text>
        <View style={styles.row}>
          <Overall name="Booking Status : " status={getPNROverallBookingStatus(passengerList)} />
          {status.passengerList && (
            <Overall name="Current Status : " status={getPNROverallStatus(passengerList)} />
          )}
        </View>
      </Card>
      <Card>
        <Table
          columns={{ Sno: 1, Age: 1, 'Booking Status': 3, 'Current Status': 3 }}
          rows={passengerList.map(passenger => [
            passenger.passengerSerialNumber,
            passenger.passengerAge,
            passenger.bookingStatus,
            passenger.currentStatus,
          ])}
        />
      </Card>
      <CateringBanner pnrNumber={pnrNo} />
      <Card style={styles.pnr}>
        <Text style={text.title}>{status.pnrNumber}</Text>
        <Text style={text.body}>{status.chartStatus}</Text>
      </Card>
    </>
  );
}

function Overall({ name, status = '' }: { name: string; status?: string }) {
  return (
    <View style={[styles.overall, { backgroundColor: shadeOf(status) }]}>
      <Fact stacked name={name} value={status} />
    </View>
  );
}

function shadeOf(status: string): string {
  if (status.includes('WL')) return colors.warnShade;
  return /^(CNF|RAC)/.test(status) ? colors.goodShade : colors.shade;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grow: { flex: 1 },
  overall: { flex: 1, padding: 10, borderRadius: 8 },
  pnr: { alignItems: 'center', gap: 4 },
});
