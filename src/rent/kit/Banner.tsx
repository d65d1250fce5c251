import { StyleSheet, View } from 'react-native';
import { Gradient } from '../../common/Gradient';
import { Text } from '../../common/Text';
import { rentColors } from '../core/theme';
import { Scene, type SceneName } from './drawings';

/** A slide of the carousel: a few words beside a drawing. */
export function Banner({ title, line, scene }: { title: string; line: string; scene: SceneName }) {
  return (
    <View style={styles.banner}>
      <Gradient from="#FDE7D0" to="#DCE8F3" end={[1, 1]} />
      <View style={styles.words}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={2} style={styles.line}>
          {line}
        </Text>
      </View>
      <View>
        <Scene name={scene} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', height: 120, overflow: 'hidden', borderRadius: 12 },
  words: { flex: 1, justifyContent: 'center', gap: 4, paddingLeft: 16 },
  title: { fontSize: 16, fontWeight: '700', color: rentColors.action },
  line: { fontSize: 12, lineHeight: 16, color: rentColors.ink },
});
