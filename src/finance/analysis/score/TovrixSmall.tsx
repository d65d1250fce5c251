import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { useStores } from '../../core/stores/StoreContext';
import { Chevron, palette, Text, typography } from '../../kit';
import { Ring } from '../../kit/charts/Ring';
import { shownScore } from './scoreBands';

/** The score as a pill, while the offers have its place. */
export const TovrixSmall = observer(function TovrixSmall() {
  const score = shownScore(useStores().curatedStore.tovrix.tovrixvalue);
  const turns = Math.min(100, Math.max(0, score)) / 100;
  return (
    <View style={styles.pill}>
      <Svg width={20} height={20}>
        <Ring
          centre={10}
          radius={7.5}
          width={5}
          turns={turns}
          colors={[palette.graph.orangeTovrix, palette.black]}
          track={palette.white}
        />
      </Svg>
      <Text style={styles.text}>
        {`Tovrix ${score}`}
        <Text text="/100" style={styles.whole} />
      </Text>
      <Chevron ink={palette.white} />
    </View>
  );
});

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderRadius: 20,
    backgroundColor: 'rgba(150, 45, 0, 0.55)',
  },
  text: { fontFamily: typography.MulishBold, fontSize: 13, color: palette.white },
  whole: { fontSize: 13, color: palette.white },
});
