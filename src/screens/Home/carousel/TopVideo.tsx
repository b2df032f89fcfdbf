import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Video } from '@/components/Media/Video';
import { colors } from '@/theme/theme';
import { useMount } from '@/utils/useMount';
import { useTimeout } from '@/utils/useTimeout';
import { fillsTop } from './topHeight';

export type TopVideoProps = {
  /** URL of an HLS stream. */
  address: string;
  onStart: () => void;
  onProgress: (percent: number) => void;
  onEnd: () => void;
  onFailure: () => void;
};

const TIMEOUT_MS = 6000;

/** Plays once, from the start and without sound, over the slide's picture. */
export function TopVideo({ address, onProgress, ...handlers }: TopVideoProps) {
  const window = useWindowDimensions();
  const [fit, setFit] = useState<'contain' | 'cover'>();
  const hasPicture = fit !== undefined;
  useMount(() => void handlers.onStart());
  // A stream may hang without an error.
  useTimeout(TIMEOUT_MS, !hasPicture, handlers.onFailure);

  return (
    <View style={[styles.stage, hasPicture && styles.dark]}>
      <Video
        source={address}
        isPlaying
        isMuted
        contentFit={fit ?? 'contain'}
        onFirstFrame={(size) => setFit(size && fillsTop(size, window) ? 'cover' : 'contain')}
        onProgress={(position, duration) => onProgress((100 * position) / duration)}
        onEnd={handlers.onEnd}
        onFailure={handlers.onFailure}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Without clipping, WebKit draws the video over the slide's menu.
  stage: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  dark: { backgroundColor: colors.black },
});
