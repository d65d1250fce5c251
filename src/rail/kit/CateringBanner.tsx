import { Linking, Pressable, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { Text } from '../../common/Text';
import { useKitColors } from '../../shell/kit/look';
import { settings } from '../../shell/settings';

/** Leads to the operator's site for meals on the train: that of one ticket when a PNR is given. */
export function CateringBanner({ pnrNumber }: { pnrNumber?: string }) {
  const { primary, secondary } = useKitColors();
  const place = pnrNumber ? `/${encodeURIComponent(pnrNumber)}/outlets` : '';

  /** Not asked for first: Android says that it can't open an address when the host app doesn't list it. */
  function open() {
    const address = `${settings.railCateringSiteUrl}${place}?utm_source=QORVI_AFFILIATE`;
    Linking.openURL(address).catch(() => console.warn('No app opens the catering site'));
  }

  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel="Order food on the train"
      style={[styles.banner, { backgroundColor: secondary }]}
      onPress={open}
    >
      <View style={styles.words}>
        <Text style={styles.title}>Food on track</Text>
        <Text style={styles.text}>Fresh meals, delivered to your seat</Text>
        <Text style={[styles.order, { color: secondary }]}>Order now</Text>
      </View>
      <Svg width={118} height={110} viewBox="0 0 118 110">
        <Circle cx={62} cy={58} r={46} fill="#ffffff" opacity={0.12} />
        <Path d="M20 66h84a42 36 0 0 1-84 0z" fill="#ffffff" />
        <Path d="M28 66a34 26 0 0 1 68 0z" fill={primary} stroke="#ffffff" strokeWidth={2} />
        <Circle cx={48} cy={55} r={4} fill="#ffffff" opacity={0.85} />
        <Circle cx={62} cy={49} r={4} fill="#ffffff" opacity={0.85} />
        <Circle cx={77} cy={56} r={4} fill="#ffffff" opacity={0.85} />
        <Rect x={42} y={100} width={40} height={5} rx={2.5} fill="#ffffff" />
        <Path
          d="M48 30c-5-6 5-9 0-16M62 26c-5-6 5-9 0-16M76 30c-5-6 5-9 0-16"
          fill="none"
          stroke="#ffffff"
          strokeLinecap="round"
          strokeWidth={3}
          opacity={0.7}
        />
      </Svg>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: {
    minHeight: 150,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 12,
    overflow: 'hidden',
  },
  words: { flex: 1, gap: 6, alignItems: 'flex-start' },
  title: { fontSize: 20, fontWeight: '800', color: '#fff' },
  text: { fontSize: 13, lineHeight: 18, color: '#fff' },
  order: {
    marginTop: 4,
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: 14,
    overflow: 'hidden',
    fontSize: 13,
    fontWeight: '700',
    backgroundColor: '#fff',
  },
});
