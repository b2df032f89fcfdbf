import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppLayout } from '@/components/layout/AppLayout';
import { WIDEST } from '@/components/layout/measures';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/params';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useParams } from '@/navigation/useParams';
import { useProduct } from '@/state/products/useProduct';
import { useWatched } from '@/state/products/useWatched';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { LearningVideoProgress, PROGRESS } from './LearningVideoProgress';
import { usePlayback } from './usePlayback';
import { useShownVideo } from './useShownVideo';
import { useVideoReports } from './useVideoReports';
import { VideoNews } from './VideoNews';
import { VideoSheet, VideoSheetBones } from './VideoSheet';
import { VideoStage } from './VideoStage';

const { HOME, LEARNING } = ROUTES.APP;

/** A video to watch chapter by chapter. */
export default function LearningVideo() {
  const params = useParams(LEARNING.VIDEO);
  // Another video begins afresh.
  return <VideoPage key={Object.values(params).join()} {...params} />;
}

/** Half of the screen; where that is flat, as much as shows the picture large and whole. */
function useStageHeight() {
  const { width, height } = useWindowDimensions();
  const picture = (Math.min(width, WIDEST) * 9) / 16;
  return Math.max(height / 2, Math.min(picture, height - PROGRESS));
}

type VideoPageProps = ParamsOf<typeof LEARNING.VIDEO> & {
  /** Without likes, views and description. */
  isBrief?: boolean;
};

export function VideoPage({ isBrief = false, ...params }: VideoPageProps) {
  const { idlesson, idproduct, idvideo } = params;
  const { t } = useTexts();
  const { bottom } = useSafeAreaInsets();
  const height = useStageHeight();
  const showsViews = useBrand()((s) => s.learning.videoview.enabled, false);
  const product = useProduct(idproduct);
  const { lesson, video, url, fault, load } = useShownVideo(params);
  const reports = useVideoReports(idlesson, video?.id);
  const { page, player, clock, ...playback } = usePlayback(reports);
  const { watched } = useWatched(idlesson);
  useOnFocus(watched);

  const { quiz } = lesson ?? {};
  const duration = clock.duration || video?.duration || 0;
  // Of an address nothing is known that could stand under its video.
  const hasSheet = Boolean(idlesson || idvideo) && !fault;
  const place = hasSheet ? { height } : styles.whole;

  function openQuiz() {
    playback.pause();
    go(LEARNING.QUIZ.RULES, { idlesson, idproduct, idquizz: quiz?.id });
  }

  return (
    <AppLayout
      isBare
      backgroundColor={colors.black}
      footColor={hasSheet ? colors.white : undefined}
      onClose={() => (params.isVideoFromNotification ? go(HOME.HOME) : back())}
      semiButtonConfig={quiz ? { label: t('learning_video_button'), action: openQuiz } : undefined}
    >
      <ScrollView
        ref={page}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <View style={[styles.dark, !hasSheet && { flexGrow: 1, paddingBottom: bottom }]}>
          {url ? (
            <>
              <VideoStage
                {...playback.video}
                ref={player}
                source={url}
                poster={lesson?.illustration}
                views={showsViews && !isBrief ? video?.view : undefined}
                onPress={playback.press}
                style={place}
              />
              <LearningVideoProgress
                chapters={video?.sections ?? []}
                duration={duration}
                progress={clock.position}
                goToChapter={playback.goToChapter}
                onFullScreen={playback.enterFullScreen}
              />
            </>
          ) : (
            <View style={[place, hasSheet && { height: height + PROGRESS }]}>
              <VideoNews fault={fault} onRetry={load} />
            </View>
          )}
        </View>
        {video ? (
          <VideoSheet
            video={video}
            name={product?.name ?? lesson?.name ?? video.title}
            brand={product?.brand.name || lesson?.brand?.name}
            duration={duration}
            goToChapter={playback.goToChapter}
            onLike={load}
            isBrief={isBrief}
          />
        ) : (
          hasSheet && <VideoSheetBones />
        )}
      </ScrollView>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  dark: { backgroundColor: colors.black },
  whole: { flexGrow: 1 },
});
