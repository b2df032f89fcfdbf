import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shades } from '@/components/common/shades';
import { Video } from '@/components/Media/Video';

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
export function TopVideo({ address, onProgress, onEnd, ...told }: TopVideoProps) {
  const [hasPicture, setHasPicture] = useState(false);
  const start = useEffectEvent(told.onStart);
  const fail = useEffectEvent(told.onFailure);

  useEffect(() => start(), []);

  useEffect(() => {
    if (hasPicture) return;
    // A stream may also neither start nor fail.
    const timer = setTimeout(() => fail(), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [hasPicture]);

  return (
    <View style={[styles.stage, hasPicture && styles.dark]}>
      <Video
        source={address}
        isPlaying
        isMuted
        onFirstFrame={() => setHasPicture(true)}
        onProgress={(position, duration) => onProgress((100 * position) / duration)}
        onEnd={onEnd}
        onFailure={told.onFailure}
        style={styles.video}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  dark: { backgroundColor: shades.backdrop },
  video: { height: '100%', width: '100%' },
});
