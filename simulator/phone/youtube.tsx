import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { YoutubeIframeProps } from 'react-native-youtube-iframe';
import { recordCall } from '../host/bridge';

/** The phone's video player. No video can be reached from here: a still picture stands for it. */
export default function YoutubePlayer(props: YoutubeIframeProps) {
  const { height, videoId, viewContainerStyle, onChangeState } = props;
  const [isPlaying, setPlaying] = useState(false);

  function play() {
    recordCall('YoutubePlayer', 'play', videoId);
    if (!isPlaying) onChangeState?.('unstarted' as never);
    onChangeState?.((isPlaying ? 'paused' : 'playing') as never);
    setPlaying(!isPlaying);
  }

  return (
    <View style={[{ height }, styles.picture, viewContainerStyle]}>
      <Pressable accessibilityRole="button" accessibilityLabel="Play video" onPress={play}>
        <Svg width={68} height={48} viewBox="0 0 68 48">
          <Path
            d="M10 0h48a10 10 0 0 1 10 10v28a10 10 0 0 1-10 10H10A10 10 0 0 1 0 38V10A10 10 0 0 1 10 0z"
            fill="#d32f2f"
          />
          <Path
            d={isPlaying ? 'M26 14h6v20h-6zM36 14h6v20h-6z' : 'M27 13l20 11-20 11z'}
            fill="#ffffff"
          />
        </Svg>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#2b2b33' },
});
