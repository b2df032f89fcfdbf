import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shades } from '@/components/common/shades';

export type TopVideoProps = {
  /** Of an HLS stream. */
  address: string;
  onStart: () => void;
  onProgress: (percent: number) => void;
  onEnd: () => void;
  onFailure: () => void;
};

const PATIENCE_MS = 6000;

/** Plays once, from the start and without sound, over the slide's picture. */
export function TopVideo({ address, ...told }: TopVideoProps) {
  const player = useVideoPlayer({ uri: address, contentType: 'hls' }, (created) => {
    created.muted = true;
    created.timeUpdateEventInterval = 0.25;
  });
  const [hasPicture, setHasPicture] = useState(false);

  const start = useEffectEvent(told.onStart);
  const fail = useEffectEvent(told.onFailure);
  const progress = useEffectEvent(told.onProgress);
  const end = useEffectEvent(told.onEnd);

  useEffect(() => {
    const subscriptions = [
      player.addListener('timeUpdate', ({ currentTime }) => {
        // Until then the slide's picture stays: a player without a frame is black.
        if (currentTime > 0) setHasPicture(true);
        if (player.duration > 0) progress((100 * currentTime) / player.duration);
      }),
      player.addListener('playToEnd', () => end()),
      player.addListener('statusChange', ({ status }) => {
        if (status === 'readyToPlay') player.play();
        if (status === 'error') fail();
      }),
    ];
    start();
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [player]);

  useEffect(() => {
    if (hasPicture) return;
    // A stream may also neither start nor fail.
    const timer = setTimeout(() => fail(), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [hasPicture]);

  return (
    <View style={[styles.stage, hasPicture && styles.dark]}>
      <VideoView
        player={player}
        nativeControls={false}
        contentFit="cover"
        playsInline
        style={[styles.video, !hasPicture && styles.hidden]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  dark: { backgroundColor: shades.backdrop },
  video: { height: '100%', width: '100%' },
  hidden: { opacity: 0 },
});
