import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { AppStyles } from '../../shell/appStyles';

export type Step = 0 | 1 | 2;

const steps: Step[] = [0, 1, 2];

/** How far the customer has come with his registration. */
export function RegistrationStepIndicator({ step }: { step: Step }) {
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={`Step ${step + 1} of ${steps.length}`}
      style={[AppStyles.styles.StepIndicator, styles.row]}
    >
      {steps.map(one => (
        <Fragment key={one}>
          {one > 0 && <View style={styles.line} />}
          <View style={[styles.marker, one < step && styles.done, one === step && styles.current]}>
            <Text style={styles.number}>{one + 1}</Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', width: '80%' },
  line: { flex: 1, height: 2, backgroundColor: '#ccc' },
  marker: {
    width: 30,
    height: 30,
    borderWidth: 3,
    borderRadius: 17,
    borderColor: '#ccc',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#aaaaaa',
  },
  done: { backgroundColor: '#29c137' },
  current: { width: 33, height: 33, backgroundColor: '#003355' },
  number: { fontSize: 13, fontWeight: '700', color: '#ffffff' },
});
