import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import YoutubePlayer from 'react-native-youtube-iframe';
import { settings } from '../../core/settings';
import { useStores } from '../../core/stores/StoreContext';
import { Text, typography } from '../../kit';
import { useReport } from '../useReport';
import { videoIdOf } from './videoId';

/** The customer starts it with the player's own controls. */
export function FaqVideo({ style }: { style?: StyleProp<ViewStyle> }) {
  const { videoUrl } = useStores().curatedStore.faq.knowMore ?? {};
  const { report } = useReport('Dashboard');

  function reportStart(state: string) {
    if (state !== 'unstarted') return;
    report(['Tovrix', 'FAQs_for_tovrix_video_play_click', videoUrl || undefined]);
  }

  return (
    <View style={[styles.block, style]}>
      <Text text="Watch video to know more " style={styles.title} />
      {/* Its page comes with the program; otherwise the package would load one from its maker's site. */}
      <YoutubePlayer
        useLocalHTML
        baseUrlOverride={settings.gatewayBaseUrl}
        height={Platform.OS === 'ios' ? 165 : 175}
        videoId={videoIdOf(videoUrl)}
        viewContainerStyle={styles.player}
        onChangeState={reportStart}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  title: { fontFamily: typography.MulishSemiBold, fontSize: 14, lineHeight: 20 },
  player: { overflow: 'hidden', borderRadius: 12 },
});
