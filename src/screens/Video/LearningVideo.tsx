/*
 * Shows a video with its header, its chapters and a button to the lesson's quiz. LearningVideo
 * reads the route and hands its parameters to VideoPage, which other pages reuse with flags.
 * There, useShownVideo finds what to show, usePlayback drives the player and the scroll view
 * through two refs, and the header and the sheet share the resulting playback state.
 */
import { type ComponentRef, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AppLayout } from '@/components/layout/AppLayout';
import type { VideoHandle } from '@/components/Media/Video';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/params';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useParams } from '@/navigation/useParams';
import { useMarkWatched } from '@/state/products/useMarkWatched';
import { useProduct } from '@/state/products/useProduct';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { usePlayback } from './usePlayback';
import { useShownVideo } from './useShownVideo';
import { useVideoReports } from './useVideoReports';
import { VideoHeader } from './VideoHeader';
import { VideoSheet, VideoSheetSkeleton } from './VideoSheet';

const { LEARNING } = ROUTES.APP;

/** A video to watch chapter by chapter. */
export default function LearningVideo() {
  const params = useParams(LEARNING.VIDEO);
  // The key resets the page for another video.
  return <VideoPage key={Object.values(params).join()} {...params} />;
}

type VideoPageProps = ParamsOf<typeof LEARNING.VIDEO> & {
  /** Shows the video without likes, views and description. */
  isBrief?: boolean;
  /**
   * When false, the header is told to do without a player; the rest of the page stays the same.
   */
  hasPlayer?: boolean;
};

export function VideoPage({ isBrief = false, hasPlayer = true, ...params }: VideoPageProps) {
  const { idlesson, idproduct, idvideo } = params;
  const { t } = useTexts();
  // Companies can only hide the views of lessons.
  const showsViews = useBrand()((s) => s.learning.videoview.enabled, false) || !idlesson;
  const product = useProduct(idproduct);
  // Until loading is over, lesson, video and url may be missing, so the code below has to cope
  // without them. The header's retry and a like both call load again.
  const { lesson, video, url, fault, load } = useShownVideo(params);
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const player = useRef<VideoHandle>(null);
  // The reports carry the id of the lesson's own video on a brief page, and that of the video
  // shown otherwise.
  const playback = usePlayback(
    player,
    page,
    useVideoReports(idlesson, (isBrief ? lesson?.video : video)?.id, isBrief),
  );
  const watched = useMarkWatched(idlesson);
  // Nothing is marked as watched without a url. The url is also passed as second argument, since
  // it may arrive after the page got the focus.
  useOnFocus(() => url && watched(), url);

  const { quiz } = lesson ?? {};
  // Uses || because a length of 0 means not known yet: with 0 from the player and 300 in the
  // record, the result is 300.
  const duration = playback.duration || video?.duration || 0;
  // A video opened by its URL has no texts to show below it.
  const isAlone = !(idlesson || idvideo) || fault !== undefined;

  // Pauses first, so that the video doesn't play on behind the quiz.
  function openQuiz() {
    playback.pause();
    go(LEARNING.QUIZ.RULES, { idlesson, idproduct, idquizz: quiz?.id });
  }

  // Below the header comes the sheet once there is a video, its skeleton while one is still
  // expected, or nothing if the video stands alone.
  return (
    <AppLayout
      isEdgeToEdge
      backgroundColor={colors.black}
      bottomColor={isAlone ? undefined : colors.white}
      onClose={() => back()}
      semiButtonConfig={quiz ? { label: t('learning_video_button'), action: openQuiz } : undefined}
    >
      <ScrollView
        ref={page}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <VideoHeader
          ref={player}
          hasPlayer={hasPlayer}
          url={url}
          poster={lesson?.illustration}
          video={video}
          views={showsViews && !isBrief ? video?.view : undefined}
          duration={duration}
          playback={playback}
          fault={fault}
          onRetry={load}
          isAlone={isAlone}
        />
        {video && (
          <VideoSheet
            video={video}
            name={product?.name ?? lesson?.name ?? video.title}
            brand={product?.brand.name || lesson?.brand?.name}
            duration={duration}
            goToChapter={playback.goToChapter}
            onLike={load}
            isBrief={isBrief}
          />
        )}
        {!video && !isAlone && <VideoSheetSkeleton />}
      </ScrollView>
    </AppLayout>
  );
}

/**
 * Lets short content fill the screen, while longer content still scrolls.
 */
const styles = StyleSheet.create({ page: { flexGrow: 1 } });
