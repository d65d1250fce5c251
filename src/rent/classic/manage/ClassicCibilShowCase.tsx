import { StyleSheet, View } from 'react-native';
import { Text } from '../../../common/Text';
import { text } from '../../../shell/kit/look';
import { Dialog } from '../../../shell/kit/Sheet';
import type { LandlordTenant } from '../../core/party';
import { scoreBand } from '../../kit/creditScore';
import { GradientButton } from '../../kit/GradientButton';
import { ScoreGauge } from '../../kit/ScoreGauge';
import { Legend } from '../Legend';

/** The bands of a score as the classic screens show them, lowest first. */
const bands = [
  { word: 'Average', color: '#B75342' },
  { word: 'Fair', color: '#F0C354' },
  { word: 'Good', color: '#59C149' },
  { word: 'Excellent', color: '#2B6434' },
];

/** The credit score of a tenant, once he shares it. */
export function ClassicCibilShowCase({
  party,
  close,
}: {
  party?: LandlordTenant;
  close: () => void;
}) {
  return (
    <Dialog
      title="Cibil Score"
      visible={party !== undefined}
      onClose={close}
      footer={<GradientButton title="Ok" onPress={close} />}
    >
      <View style={styles.score}>
        <Text style={text.muted}>Cibil score of the Tenant</Text>
        <Text style={text.heading}>{party?.name}</Text>
        <ScoreGauge colors={bands.map(({ color }) => color)} band={scoreBand(party?.cbilScore)} />
        <Legend entries={bands} />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  score: { alignItems: 'center', gap: 4 },
});
