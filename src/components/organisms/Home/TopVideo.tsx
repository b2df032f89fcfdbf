import { useEvent } from 'expo';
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

/** Plays once, from the start and without sound, over the slide's picture. */
export default function TopVideo({ address, ...told }: TopVideoProps) {
  const player = useVideoPlayer({ uri: address, contentType: 'hls' }, (created) => {
    created.muted = true;
    created.timeUpdateEventInterval = 0.25;
  });
  const [hasPicture, setHasPicture] = useState(false);
  const { status } = useEvent(player, 'statusChange', { status: player.status });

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
    ];
    player.play();
    start();
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [player]);

  useEffect(() => {
    if (status === 'error') fail();
  }, [status]);

  return (
    <View style={[styles.stage, hasPicture && styles.dark]}>
      <VideoView
        player={player}
        nativeControls={false}
        contentFit="contain"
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
