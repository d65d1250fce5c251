import { StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { Card } from '../../shell/kit/Card';
import { text } from '../../shell/kit/look';
import { Tick } from '../../shell/kit/Tick';
import { Table } from '../kit/Table';
import { isTicked, type PassengerTicks } from './passengerTicks';

interface PassengerPickerProps {
  title: string;
  columns: Record<string, number>;
  rows: string[][];
  ticks: PassengerTicks & { toggleSelectAll: () => void };
  onPress: (position: number) => void;
}

/** Some or all of the passengers of a ticket. */
export function PassengerPicker({ title, columns, rows, ticks, onPress }: PassengerPickerProps) {
  const { passengers, selectedAll, toggleSelectAll } = ticks;
  return (
    <Card>
      <View style={styles.head}>
        <Text style={[text.heading, styles.title]}>{title}</Text>
        <View>
          <Tick label="Select All" ticked={selectedAll} onPress={toggleSelectAll} />
        </View>
      </View>
      <Table
        columns={columns}
        rows={rows}
        choice={{ isTicked: position => isTicked(passengers, position), onPress }}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
