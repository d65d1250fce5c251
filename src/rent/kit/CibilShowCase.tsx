import { StyleSheet, View } from 'react-native';
import { Gradient } from '../../common/Gradient';
import { Text } from '../../common/Text';
import { Button, IconButton } from '../../shell/kit/Button';
import { rentColors } from '../core/theme';
import { scoreBand, scoreBands } from './creditScore';
import { ScoreGauge } from './ScoreGauge';

/** A tenant's credit score as one of four words. The screen shows it on a bottom sheet. */
export function CibilShowCase({
  cibilScore,
  tenantName,
  close,
}: {
  cibilScore?: number | string | null;
  tenantName: string;
  close: () => void;
}) {
  const band = scoreBand(cibilScore);
  return (
    <View style={styles.sheet}>
      <View style={styles.titleRow}>
        <Text accessibilityRole="header" style={styles.title}>
          Cibil Score
        </Text>
        <IconButton icon="close" name="Close" onPress={close} />
      </View>
      <View style={styles.card}>
        <Gradient from="#D6DBE6" to="#B4BFD7" />
        <View>
          <ScoreGauge colors={scoreBands.map(({ color }) => color)} band={band} />
        </View>
        <View style={styles.texts}>
          {tenantName ? <Text style={styles.text}>{`${tenantName}'s `}</Text> : null}
          <Text style={styles.text}>CIBIL Score is</Text>
          <Text style={styles.word}>
            {band === undefined ? 'Not available' : scoreBands[band]?.word}
          </Text>
        </View>
      </View>
      <View>
        <Button title="Okay" onPress={close} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    alignSelf: 'center',
    justifyContent: 'space-between',
    width: '96%',
    height: 310,
    padding: 18,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: '#fff',
  },
  titleRow: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  title: { fontSize: 20, fontWeight: '600', color: rentColors.action },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    height: 148,
    paddingHorizontal: 14,
    overflow: 'hidden',
    borderRadius: 14,
  },
  texts: { flex: 1, gap: 4 },
  text: { fontSize: 15, color: rentColors.action },
  word: { fontSize: 18, fontWeight: '700', color: '#5BBF2D' },
});
