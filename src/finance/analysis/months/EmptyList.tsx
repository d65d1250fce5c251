import { StyleSheet, View } from 'react-native';
import { EmptyNote } from './EmptyNote';
import { MonthPicker, type MonthPickerProps } from './MonthPicker';

/** Takes the place of a page of which the bank has nothing for the month. */
export function EmptyList(props: MonthPickerProps) {
  return (
    <View>
      <View style={styles.picker}>
        <MonthPicker {...props} />
      </View>
      <EmptyNote text="No transactions done for this category" />
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { alignItems: 'flex-end', paddingHorizontal: 16, paddingTop: 12 },
});
