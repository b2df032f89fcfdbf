import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { Fade } from '@/components/common/Fade';
import { List, type ListHandle } from '@/components/common/List';
import { PageDots } from '@/components/common/PageDots';
import { WIDEST } from '@/components/layout/measures';
import type { VideoHandle } from '@/components/Media/Video';
import { colors } from '@/theme/theme';
import { distance } from './collapse';
import { headerHeight, LIP, LYING, PICTURE_STRIP, stripHeight } from './geometry';
import { PicturePage } from './PicturePage';
import { stuck } from './stuck';
import { useGentleHeight } from './useGentleHeight';
import { useIsBeyond } from './useIsBeyond';
import { useVideoControls } from './useVideoControls';
import { SilentMark, VideoControls } from './VideoControls';
import { VideoPage, type VideoReports } from './VideoPage';

export interface SliderHandle {
  /** Shows the video in full screen, with its sound. */
  watch: () => void;
}

export type LearningDetailsSliderProps = VideoReports & {
  /** Address of the lesson's video. */
  video: string | undefined;
  /** The picture that the tapped card showed. */
  picture: string | undefined;
  images: readonly string[];
  views?: number | undefined;
  score?: number | null | undefined;
  onStatistics?: () => void;
  /** Opened for the video: it begins in full screen. */
  startsFull?: boolean;
  /** How far the page is scrolled. */
  offset: Animated.Value;
  ref: Ref<SliderHandle>;
};

type Page = 'video' | string;

/**
 * Video and pictures of a lesson, from edge to edge over its page. As the member reads on, the video
 * stays at the top in small.
 */
export function LearningDetailsSlider({ ref, ...props }: LearningDetailsSliderProps) {
  const { video, picture, images, offset } = props;
  const window = useWindowDimensions();
  const pager = useRef<ListHandle<Page>>(null);
  const player = useRef<Pick<VideoHandle, 'enterFullScreen'>>(null);
  const controls = useVideoControls(props.startsFull ?? false);
  const isCollapsed = useIsBeyond(offset, 40);
  const [ratio, setRatio] = useState(LYING);
  const [index, setIndex] = useState(0);
  // Under the eyes of who has read on, the page keeps its place.
  const [shape, setShape] = useState(LYING);
  if (shape !== ratio && !isCollapsed) setShape(ratio);

  const width = Math.min(window.width, WIDEST);
  const height = headerHeight(window, shape);
  const strip = video ? stripHeight(window, shape) : PICTURE_STRIP;
  const place = { height, offset, strip, width };
  const gentle = useGentleHeight(height);

  const pages: Page[] = [...(video ? ['video' as const] : []), ...images];
  const isVideoSeen = video !== undefined && index === 0;

  // A video that comes late takes the first place: who has gone on stays with the same picture.
  const hadVideo = useRef(video !== undefined);
  useLayoutEffect(() => {
    if (hadVideo.current || !video) return;
    hadVideo.current = true;
    if (index === 0) return;
    pager.current?.scrollToOffset({ animated: false, offset: (index + 1) * width });
  }, [video, index, width]);

  useImperativeHandle(ref, () => ({
    watch() {
      pager.current?.scrollToOffset({ animated: false, offset: 0 });
      player.current?.enterFullScreen();
    },
  }));

  function onMove({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    setIndex(Math.round(nativeEvent.contentOffset.x / width));
  }

  return (
    <Animated.View style={[styles.header, stuck(offset, distance(place))]}>
      <Animated.View style={[styles.stage, { height: gentle, width }]}>
        <List
          ref={pager}
          horizontal
          pagingEnabled
          bounces={false}
          data={pages}
          extraData={[props, controls, ratio, isVideoSeen, width]}
          // By their place: browsers stay with a page that they know, wherever it moves.
          keyExtractor={(_, at) => String(at)}
          getItemLayout={(_, at) => ({ index: at, length: width, offset: width * at })}
          initialNumToRender={1}
          windowSize={3}
          onScroll={onMove}
          scrollEventThrottle={20}
          showsHorizontalScrollIndicator={false}
          renderItem={({ item, index: at }) =>
            item === 'video' && video ? (
              <VideoPage
                ref={player}
                source={video}
                poster={picture}
                isSeen={isVideoSeen}
                controls={controls}
                startsFull={props.startsFull ?? false}
                place={place}
                ratio={ratio}
                onRatio={setRatio}
                onProgress={props.onProgress}
                onEnd={props.onEnd}
              />
            ) : (
              <PicturePage source={item} before={at === 0 ? picture : undefined} place={place} />
            )
          }
        />
        <View style={styles.over}>
          <Fade isShown={!isCollapsed} style={styles.dusk} />
          <VideoControls
            isShown={controls.areShown || !isVideoSeen}
            isCovered={isCollapsed}
            onReached={controls.show}
            views={video ? props.views : undefined}
            score={props.score}
            onStatistics={props.onStatistics}
            onFullScreen={isVideoSeen ? () => player.current?.enterFullScreen() : undefined}
          />
          {isVideoSeen && controls.isMuted && !controls.isPaused && <SilentMark />}
          <Fade isShown={!isCollapsed} style={styles.dots}>
            {(pages.length > 1 || video) && (
              <PageDots count={pages.length} index={index} ground={colors.black} />
            )}
          </Fade>
        </View>
        <View style={styles.lip} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', backgroundColor: colors.black, zIndex: 1 },
  stage: { overflow: 'hidden' },
  over: { bottom: LIP, left: 0, pointerEvents: 'box-none', position: 'absolute', right: 0, top: 0 },
  dusk: {
    backgroundImage: 'linear-gradient(to bottom, transparent, rgba(0, 0, 0, 0.6))',
    bottom: -LIP,
    height: 110,
    left: 0,
    pointerEvents: 'none',
    position: 'absolute',
    right: 0,
  },
  dots: { alignSelf: 'center', bottom: 14, position: 'absolute' },
  lip: {
    backgroundColor: colors.white,
    borderTopLeftRadius: LIP,
    borderTopRightRadius: LIP,
    bottom: 0,
    height: LIP,
    left: 0,
    position: 'absolute',
    right: 0,
  },
});
