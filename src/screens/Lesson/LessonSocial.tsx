import { useState } from 'react';
import { LearningNetworkButton } from '@/components/Learning/LearningNetworkButton';
import { LikeButton } from '@/components/Learning/LikeButton';
import { ROUTES } from '@/constants/routes';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import type { LessonDetail } from '@/records/lessonPage';
import { actions } from '@/state/domains';
import { useLessonMarks } from '@/state/products/lessonMarks';
import { useAppDispatch } from '@/state/store';
import { useBrand } from '@/theme/useBrand';
import { SocialRow } from './parts/SocialRow';
import { useAfterBeat } from './useAfterBeat';
import type { useLessonReports } from './useLessonReports';
import { useMark } from './useMark';

const { COMMENTS, QUIZ } = ROUTES.APP.LEARNING;

type LessonSocialProps = {
  lesson: LessonDetail;
  idproduct: number | undefined;
  /** How many reviews the product has; null while nobody has asked. */
  reviews: number | null | undefined;
  reports: ReturnType<typeof useLessonReports>;
};

/** Likes, pins, reviews and shares of a lesson, as far as the company wants them. */
export function LessonSocial({ lesson, idproduct, reviews, reports }: LessonSocialProps) {
  const { t } = useTexts();
  const brand = useBrand();
  const dispatch = useAppDispatch();
  const afterBeat = useAfterBeat();
  const { isPinned } = useLessonMarks();
  const [fault, tell] = useState<TextKey>();
  const { id: idlesson, lesson_is_like, lesson_likes } = lesson;

  const like = useMark({
    isSet: lesson_is_like,
    add: actions.products.addLessonsLike,
    remove: actions.products.deleteLessonsLike,
    onChange: () => void dispatch(actions.products.getLesson({ idlesson })),
    tell,
  });
  const pin = useMark({
    isSet: isPinned(idlesson),
    add: actions.products.addLessonsTodos,
    remove: actions.products.deleteLessonsTodos,
    onChange() {
      void dispatch(actions.auth.launch({ clean_lastUpdate: true }));
      void dispatch(actions.feeds.getFeeds());
    },
    tell,
  });

  return (
    <SocialRow fault={fault}>
      {brand((s) => s.learning.learning_like_switch, false) && (
        <LikeButton
          likes={lesson_likes + Number(like.isOn) - Number(lesson_is_like)}
          isLiked={like.isOn}
          loading={like.isWaiting}
          onPress={() => like.toggle({ idlesson })}
        />
      )}
      {brand((s) => s.learning.learning_pin_switch, false) && (
        <LearningNetworkButton
          icon="paperclip"
          title={t(pin.isOn ? 'learning_pined' : 'learning_pin')}
          isOn={pin.isOn}
          loading={pin.isWaiting}
          onPress={() => pin.toggle({ idlesson })}
        />
      )}
      {idproduct && brand((s) => s.learning.learning_comment_switch, false) && (
        <LearningNetworkButton
          icon="message-circle"
          title={[reviews, t('learning_details_link_evaluation')].join(' ').trim()}
          onPress={afterBeat(() => {
            reports.section('comment');
            go(COMMENTS, { idproduct });
          })}
        />
      )}
      {brand((s) => s.learning.learning_share_switch, false) && (
        <LearningNetworkButton
          icon="send"
          title={t('learning_share_todo')}
          onPress={afterBeat(() => {
            reports.share();
            go(QUIZ.SHARE, { idlesson });
          })}
        />
      )}
    </SocialRow>
  );
}
