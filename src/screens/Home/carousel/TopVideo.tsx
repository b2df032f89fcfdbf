import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Video } from '@/components/Media/Video';
import { colors } from '@/theme/theme';
import { useAfter } from '@/utils/useAfter';
import { useMount } from '@/utils/useMount';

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
export function TopVideo({ address, onProgress, ...told }: TopVideoProps) {
  const [hasPicture, setHasPicture] = useState(false);
  useMount(() => void told.onStart());
  // A stream may also neither start nor fail.
  useAfter(PATIENCE_MS, !hasPicture, told.onFailure);

  return (
    <View style={[styles.stage, hasPicture && styles.dark]}>
      <Video
        source={address}
        isPlaying
        isMuted
        contentFit="contain"
        onFirstFrame={() => setHasPicture(true)}
        onProgress={(position, duration) => onProgress((100 * position) / duration)}
        onEnd={told.onEnd}
        onFailure={told.onFailure}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  dark: { backgroundColor: colors.black },
});
