import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/common/Pressable';
import type { RawBanner } from '@/records/banner';
import { BannerPicture } from './BannerPicture';
import { SlideVideo } from './SlideVideo';
import { TopMenu } from './TopMenu';
import type { TopVideoProps } from './TopVideo';

export interface SlideActions {
  onPressBanner: (banner: RawBanner) => void;
  /** Of a slide that shows a lesson. */
  onPressLesson: (banner: RawBanner) => void;
  onPressVideo: (banner: RawBanner) => void;
  onPressQuiz: (banner: RawBanner) => void;
}

type HomeTopSlideProps = SlideActions & {
  slide: RawBanner;
  /** Offers the lesson's page, video and quiz. */
  hasMenu: boolean;
  /** Given while the slide plays its video. */
  video: Omit<TopVideoProps, 'address'> | false;
  style: StyleProp<ViewStyle>;
};

export function HomeTopSlide({ slide, hasMenu, video, style, ...actions }: HomeTopSlideProps) {
  const isLesson = slide.autoplay === 'yes' && slide.type === 'lesson';
  return (
    <View style={style}>
      <Pressable
        label={slide.title}
        onPress={() => (isLesson ? actions.onPressLesson(slide) : actions.onPressBanner(slide))}
        activeOpacity={0.9}
        style={StyleSheet.absoluteFill}
      >
        <BannerPicture
          source={slide.pictures_top}
          title={slide.title}
          style={StyleSheet.absoluteFill}
        />
        {video && slide.video_url && <SlideVideo {...video} address={slide.video_url} />}
      </Pressable>
      {hasMenu && (
        <TopMenu
          onPressInfo={() => actions.onPressLesson(slide)}
          onPressVideo={() => actions.onPressVideo(slide)}
          onPressQuiz={() => actions.onPressQuiz(slide)}
        />
      )}
    </View>
  );
}
