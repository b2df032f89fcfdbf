import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/common/Pressable';
import { BannerPicture } from '@/components/molecules/BannerPicture';
import type { RawBanner } from '@/records/banner';
import { isYes } from '@/records/values';
import { TopMenu } from './TopMenu';
import { TopVideo, type TopVideoProps } from './TopVideo';

/** Whether the slide plays its lesson's video once scrolling has stopped. */
export const autoplays = ({ type, autoplay }: RawBanner) => type === 'lesson' && isYes(autoplay);

export interface SlideActions {
  onPressBanner: (banner: RawBanner) => void;
  /** Replaces `onPressBanner` on slides that show a lesson. */
  onPressLesson: (banner: RawBanner) => void;
  onPressVideo: (banner: RawBanner) => void;
  onPressQuiz: (banner: RawBanner) => void;
}

type HomeTopSlideProps = SlideActions & {
  slide: RawBanner;
  /** Props of the player while the slide plays its video, otherwise false. */
  video: Omit<TopVideoProps, 'address'> | false;
  style: StyleProp<ViewStyle>;
};

export function HomeTopSlide({ slide, video, style, ...actions }: HomeTopSlideProps) {
  const isLesson = autoplays(slide);
  return (
    <View style={style}>
      <Pressable
        label={slide.title}
        waits
        onPress={() => (isLesson ? actions.onPressLesson(slide) : actions.onPressBanner(slide))}
        activeOpacity={0.9}
        fillsFrame
        style={StyleSheet.absoluteFill}
      >
        <BannerPicture
          source={slide.pictures_top}
          title={slide.title}
          style={StyleSheet.absoluteFill}
        />
        {video && slide.video_url && <TopVideo {...video} address={slide.video_url} />}
      </Pressable>
      {isLesson && isYes(slide.display_autoplay) && (
        <TopMenu
          onPressInfo={() => actions.onPressLesson(slide)}
          onPressVideo={() => actions.onPressVideo(slide)}
          onPressQuiz={() => actions.onPressQuiz(slide)}
        />
      )}
    </View>
  );
}
