import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useBackground } from '@/components/common/background';
import { List, type ListHandle } from '@/components/common/List';
import { PageDots } from '@/components/common/PageDots';
import { whenVisible } from '@/components/common/whenVisible';
import { MAX_WIDTH } from '@/components/layout/measures';
import { useIsTouring } from '@/components/Tour/useIsTouring';
import { useScreenReader } from '@/platform/useScreenReader';
import type { RawBanner } from '@/records/banner';
import { list } from '@/records/values';
import { useReducedMotion } from '@/utils/useReducedMotion';
import type { Block } from '../blocks/blocks';
import { autoplays, HomeTopSlide, type SlideActions } from './HomeTopSlide';
import { topHeight } from './topHeight';
import { useSlideReports } from './useSlideReports';
import { useSlideShow } from './useSlideShow';

type HomeTopCardProps = SlideActions & { block: Block<'banners'> };

/** The carousel at the top of Home, which moves on automatically. */
export function HomeTopCard({ block, ...actions }: HomeTopCardProps) {
  const window = useWindowDimensions();
  const isFocused = useIsFocused();
  const isTouring = useIsTouring();
  const isStill = useReducedMotion() || isTouring;
  const background = useBackground();
  const pages = useRef<ListHandle<RawBanner>>(null);
  const { isReading, watched } = useScreenReader();
  const [width, setWidth] = useState(Math.min(window.width, MAX_WIDTH));
  const height = topHeight(window);
  const slides = list<RawBanner>(block.data);
  const show = useSlideShow({
    count: slides.length,
    isOn: isFocused && !isStill && !isReading && slides.length > 0,
    hasVideo: (index) => {
      const slide = slides[index];
      return slide !== undefined && autoplays(slide) && Boolean(slide.video_url);
    },
    goTo: (index) => pages.current?.scrollToOffset({ offset: index * width }),
  });
  const playing = show.isPlaying ? slides[show.index] : undefined;
  const reports = useSlideReports(playing, isFocused);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    show.onMove(Math.round(nativeEvent.contentOffset.x / width));
  }

  return (
    <View {...watched} onLayout={whenVisible((size) => setWidth(size.width))}>
      <List
        ref={pages}
        horizontal
        pagingEnabled
        bounces={false}
        data={slides}
        extraData={[playing, width]}
        keyExtractor={(slide, index) => `${slide.idhome_banner} ${index}`}
        getItemLayout={(_, index) => ({ index, length: width, offset: width * index })}
        initialNumToRender={1}
        windowSize={3}
        onScroll={onScroll}
        scrollEventThrottle={28}
        showsHorizontalScrollIndicator={false}
        style={[styles.pages, { height }]}
        renderItem={({ item }) => (
          <HomeTopSlide
            {...actions}
            slide={item}
            style={{ height, width }}
            video={
              item === playing && {
                onStart: reports.started,
                onProgress: reports.progressed,
                onEnd: () => {
                  reports.finished();
                  show.onPlayed();
                },
                onFailure: show.onVideoFailed,
              }
            }
          />
        )}
      />
      {slides.length > 1 && (
        <PageDots
          count={slides.length}
          index={show.index}
          background={background}
          style={styles.dots}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ pages: { flexGrow: 0 }, dots: { marginTop: 12 } });
