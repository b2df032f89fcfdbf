import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/common/Pressable';
import type { VideoHandle } from '@/components/Media/Video';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import { type CollapsingHeader, keepCentered } from './collapse';

type VideoElsewhereProps = {
  source: string;
  header: CollapsingHeader;
  /** Content shown instead of the video. */
  children: ReactNode;
  ref: Ref<Pick<VideoHandle, 'enterFullScreen'>>;
};

/** Placeholder that opens a video on its own page. */
export function VideoElsewhere({ ref, source, header, children }: VideoElsewhereProps) {
  const { t } = useTexts();
  const enterFullScreen = () => go(ROUTES.APP.LEARNING.VIDEO_PLAYER, { videoUrl: source });
  useImperativeHandle(ref, () => ({ enterFullScreen }));
  return (
    <View style={{ height: header.height, width: header.width }}>
      <Animated.View
        style={[StyleSheet.absoluteFill, { transform: [{ translateY: keepCentered(header) }] }]}
      >
        {children}
      </Animated.View>
      <Pressable
        label={t('common_play')}
        onPress={enterFullScreen}
        activeOpacity={1}
        fillsFrame
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}
