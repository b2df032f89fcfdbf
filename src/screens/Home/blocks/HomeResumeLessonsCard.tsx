import { useState } from 'react';
import { Dialog } from '@/components/common/Dialog';
import { HtmlText } from '@/components/common/HtmlText';
import { SectionHeader } from '@/components/molecules/SectionHeader';
import { TileRow } from '@/components/molecules/TileRow';
import { useTexts } from '@/localization/useTexts';
import type { RawFeedLesson } from '@/records/feed';
import { list } from '@/records/values';
import { fanalytics } from '@/services/analytics';
import { escapeMarkdown } from '@/utils/text';
import { type Block, pictureOf, productOf } from './blocks';
import { HomeDotCard } from './HomeDotCard';
import { HomeModalPopup } from './HomeModalPopup';
import { LESSON_TILE } from './lessonTile';

/** Lessons seen, done or hidden on this device. */
export interface LessonHistory {
  isHidden: (idlesson: number) => boolean;
  isLessonViewed: (idlesson: number) => boolean;
  isVideoViewed: (idlesson: number) => boolean;
  isQuizDone: (idlesson: number) => boolean;
  hide: (idlesson: number) => void;
}

type HomeResumeLessonsCardProps = {
  block: Block<'resume_lesson'>;
  lessonHistory: LessonHistory;
  onPress: (lesson: RawFeedLesson) => void;
  showVideo: (lesson: RawFeedLesson) => void;
  showQuiz: (lesson: RawFeedLesson) => void;
};

/** Name, brand and picture of a lesson, for its tile and its menu. */
function wordsOf(lesson: RawFeedLesson) {
  const product = productOf(lesson);
  return { name: product?.name ?? '', brand: product?.brand || '-', picture: pictureOf(lesson) };
}

/** Lessons that were begun; the member can take them out of this row. */
export function HomeResumeLessonsCard({
  block,
  lessonHistory,
  ...open
}: HomeResumeLessonsCardProps) {
  const { t } = useTexts();
  /** Kept while the menu or the dialog closes, so that it doesn't go blank. */
  const [chosen, setChosen] = useState<RawFeedLesson>();
  const [shown, setShown] = useState<'steps' | 'removal'>();
  const lessons = list(block.data?.lessons).filter(
    ({ idlesson }) => !lessonHistory.isHidden(idlesson),
  );

  function remove({ idlesson, products }: RawFeedLesson) {
    setShown(undefined);
    lessonHistory.hide(idlesson);
    fanalytics.logEvent('lesson_deleteHome_event', {
      screen: 'home_view',
      id_lesson: String(idlesson ?? ''),
      id_product: String(list(products)[0]?.idproduct ?? ''),
    });
  }

  return (
    <>
      <SectionHeader title={block.title ?? ''} />
      <TileRow
        {...LESSON_TILE}
        data={lessons}
        keyOf={(lesson) => lesson.idlesson}
        renderTile={(lesson) => (
          <HomeDotCard
            {...wordsOf(lesson)}
            onPress={() => open.onPress(lesson)}
            onPressMenu={() => {
              setChosen(lesson);
              setShown('steps');
            }}
          />
        )}
      />
      {chosen && (
        <>
          <HomeModalPopup
            {...wordsOf(chosen)}
            isVisible={shown === 'steps'}
            onClose={() => setShown(undefined)}
            isLessonViewed={lessonHistory.isLessonViewed(chosen.idlesson)}
            isVideoViewed={lessonHistory.isVideoViewed(chosen.idlesson)}
            isQuizDone={lessonHistory.isQuizDone(chosen.idlesson)}
            onPress={() => open.onPress(chosen)}
            showVideo={() => open.showVideo(chosen)}
            showQuiz={() => open.showQuiz(chosen)}
            onRemove={() => setShown('removal')}
          />
          <Dialog
            isVisible={shown === 'removal'}
            title={t('home_resume_popup_title')}
            confirm={t('home_resume_popup_remove')}
            cancel={t('home_resume_popup_cancel')}
            onConfirm={() => remove(chosen)}
            onCancel={() => setShown(undefined)}
          >
            <HtmlText format="markdown">
              {t('home_resume_popup_body', {
                product_name: escapeMarkdown(wordsOf(chosen).name),
              })}
            </HtmlText>
          </Dialog>
        </>
      )}
    </>
  );
}
