import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import { List, type ListHandle } from '@/components/common/List';
import { tabStop } from '@/components/common/tabStop';
import type { VideoHandle } from '@/components/Media/Video';
import { colors } from '@/theme/theme';
import { collapseDistance } from './collapse';
import { SHEET_RADIUS } from './geometry';
import { PageIndicators } from './PageIndicators';
import { PicturePage } from './PicturePage';
import { sticky } from './sticky';
import { useHeaderLayout } from './useHeaderLayout';
import { useVideoControls } from './useVideoControls';
import { VideoControls } from './VideoControls';
import { VideoElsewhere } from './VideoElsewhere';
import { VideoPage, type VideoReports } from './VideoPage';

export type LearningDetailsSliderProps = VideoReports & {
  idlesson?: number | undefined;
  /** Name of what the pictures show. */
  name: string;
  /** Address of the lesson's video. */
  video: string | undefined;
  /** The picture that the tapped card showed. */
  picture: string | undefined;
  images: readonly string[];
  views?: number | undefined;
  score?: number | null | undefined;
  onStatistics?: () => void;
  /** Further `Action`s beside the picture. */
  actions?: ReactNode;
  /** Draws something else in place of the player; the video then plays on its own page. */
  theVideo?: (isSeen: boolean) => ReactNode;
  hasGrowingDots?: boolean;
  /** Starts the video in full screen. */
  startsFull?: boolean;
  /** Starts the video with sound. */
  hasSound?: boolean;
  /** How far the page is scrolled. */
  offset: Animated.Value;
};

type Page = 'video' | string;

/** Shows a placeholder in the company's colour. */
const NO_PICTURE = '';

/**
 * The header of a lesson page: its video and pictures. When the page is scrolled, the video shrinks
 * and stays at the top.
 */
export function LearningDetailsSlider(props: LearningDetailsSliderProps) {
  const { video, picture, images, offset, theVideo } = props;
  const pager = useRef<ListHandle<Page>>(null);
  const player = useRef<Pick<VideoHandle, 'enterFullScreen'>>(null);
  const { startsFull = false, hasSound = false } = props;
  const controls = useVideoControls({
    hasVideo: video !== undefined,
    isAskedFor: startsFull,
    hasSound,
  });
  const layout = useHeaderLayout(offset, props);
  const { header, isCollapsed, ratio } = layout;
  const { width } = header;
  const [index, setIndex] = useState(0);

  const pages: Page[] = video ? ['video', ...images] : images.length ? [...images] : [NO_PICTURE];
  const isVideoSeen = video !== undefined && index === 0;

  // A video that loads late becomes the first page: stay on the picture that the member has
  // reached.
  const hadVideo = useRef(video !== undefined);
  useLayoutEffect(() => {
    if (hadVideo.current || !video) return;
    hadVideo.current = true;
    if (index === 0) return;
    pager.current?.scrollToOffset({ animated: false, offset: (index + 1) * width });
  }, [video, index, width]);

  function onMove({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const seen = Math.round(nativeEvent.contentOffset.x / width);
    if (seen !== index) controls.show();
    setIndex(seen);
  }

  return (
    <Animated.View style={[styles.header, sticky(offset, collapseDistance(header))]}>
      <Animated.View style={[styles.stage, { height: layout.gentleHeight, width }]}>
        <List
          ref={pager}
          {...tabStop(props.name)}
          horizontal
          pagingEnabled
          bounces={false}
          data={pages}
          extraData={[props, controls, ratio, isVideoSeen, width]}
          // Use the index: browsers would scroll along with a known page that moves.
          keyExtractor={(_, at) => String(at)}
          getItemLayout={(_, at) => ({ index: at, length: width, offset: width * at })}
          initialNumToRender={1}
          windowSize={3}
          onScroll={onMove}
          scrollEventThrottle={20}
          showsHorizontalScrollIndicator={false}
          renderItem={({ item, index: at }) =>
            item === 'video' && video && theVideo ? (
              <VideoElsewhere ref={player} source={video} header={header}>
                {theVideo(isVideoSeen)}
              </VideoElsewhere>
            ) : item === 'video' && video ? (
              <VideoPage
                ref={player}
                source={video}
                poster={picture}
                isSeen={isVideoSeen}
                controls={controls}
                startsFull={startsFull}
                header={header}
                ratio={ratio}
                onRatio={layout.setRatio}
                onProgress={props.onProgress}
                onEnd={props.onEnd}
              />
            ) : (
              <PicturePage source={item} before={at === 0 ? picture : undefined} header={header} />
            )
          }
        />
        <View style={styles.over}>
          <PageIndicators
            count={pages.length > 1 || video ? pages.length : 0}
            index={index}
            isMuted={isVideoSeen && !theVideo && !controls.isPaused ? controls.isMuted : undefined}
            areControlsShown={controls.areShown}
            isCollapsed={isCollapsed}
            hasGrowingDots={props.hasGrowingDots ?? false}
          />
          <VideoControls
            isShown={controls.areShown || !isVideoSeen}
            isCovered={isCollapsed}
            onReached={controls.show}
            views={video ? props.views : undefined}
            score={props.score}
            onStatistics={props.onStatistics}
            onFullScreen={isVideoSeen ? () => player.current?.enterFullScreen() : undefined}
          >
            {props.actions}
          </VideoControls>
        </View>
      </Animated.View>
      <View style={styles.lip} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', backgroundColor: colors.black, zIndex: 1 },
  stage: { overflow: 'hidden' },
  over: {
    bottom: SHEET_RADIUS,
    left: 0,
    pointerEvents: 'box-none',
    position: 'absolute',
    right: 0,
    top: 0,
  },
  lip: {
    backgroundColor: colors.white,
    borderTopLeftRadius: SHEET_RADIUS,
    borderTopRightRadius: SHEET_RADIUS,
    bottom: 0,
    height: SHEET_RADIUS,
    left: 0,
    position: 'absolute',
    right: 0,
  },
});
