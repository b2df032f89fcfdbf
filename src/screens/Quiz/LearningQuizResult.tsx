import { StyleSheet, View } from 'react-native';
import { LANDING_MS } from '@/components/Celebration/MedalScene';
import { WonXp } from '@/components/Celebration/WonXp';
import { Button } from '@/components/common/Button';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { AppLayout } from '@/components/layout/AppLayout';
import { GUTTER } from '@/components/layout/measures';
import { PageSheet } from '@/components/layout/PageSheet';
import { useAnswerColors } from '@/components/Quiz/useAnswerColors';
import { PROFILE_MODE } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go, leave } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import { list } from '@/records/values';
import { fanalytics } from '@/services/analytics';
import { profileSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useLesson } from '@/state/products/useProduct';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { flashes } from '@/theme/firstPictures';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { useHasElapsed } from '@/utils/useHasElapsed';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { medalOf } from './medalOf';
import { ResultConfetti, ResultHeader } from './result/ResultHeader';
import { ScoreRing } from './result/ScoreRing';
import { useCompletion } from './result/useCompletion';
import { wonMedal } from './result/wonMedal';

const { QUIZ, VIDEO } = ROUTES.APP.LEARNING;
const screen = 'quiz_result_view';
/** Lowest score that counts as a victory. */
const ENOUGH = 8;

/** Result of a quiz, with buttons for the next steps. */
export default function LearningQuizResult() {
  const params = useParams(QUIZ.RESULT);
  const { page, answer, isChallenge = false, idlesson, idproduct, idcollection } = params;
  const { score, questions_correct_count: right, questions_count: count } = answer.response;
  const { t } = useTexts();
  const brand = useBrand();
  const dispatch = useAppDispatch();
  const colorsOf = useAnswerColors();
  const isStill = useReducedMotion();
  const lesson = useLesson(idlesson);
  const isAnonymous = useAppSelector(
    (state) => profileSelector(state)?.type === PROFILE_MODE.ANONYMOUS,
  );
  const isWon = score >= ENOUGH;
  const won = isWon ? wonMedal(params) : undefined;
  const medal = won?.name;
  const disc = colorsOf(isWon ? 'right' : 'wrong').backgroundColor;
  const hasLanded = useHasElapsed(isWon && !isStill ? LANDING_MS : 0);
  useCompletion(params);

  function close() {
    void dispatch(actions.products.getCategories());
    if (idproduct) void dispatch(actions.products.getProduct({ idproducts: idproduct }));
    if (isChallenge || idcollection) back();
    else leave(QUIZ.RESULT, QUIZ.RULES, VIDEO);
  }

  function share() {
    if (!idlesson) return;
    go(QUIZ.SHARE, { idlesson, idproduct });
    fanalytics.logEvent('learning_lesson_share_go_event', { screen, id_lesson: String(idlesson) });
  }

  function watch() {
    go(VIDEO, { idlesson, idproduct });
    const ids = { id_lesson: String(idlesson), id_video: String(lesson?.video?.id) };
    fanalytics.logEvent('lesson_video_view', { screen, ...ids });
  }

  const isShared = !isChallenge && !!idlesson && brand((s) => s.learning.share.enabled, false);
  const canShare = isShared && !isAnonymous;
  const shareLabel = t('learning_quiz_result_button_share');

  function mainAction() {
    if (isChallenge) return { label: t('teamchallenge_quiz_rankButton'), action: () => back() };
    // The previous page has the rules and the start button.
    if (!isWon) return { label: t('learning_quiz_result_button_reply_quiz'), action: () => back() };
    return canShare ? { label: shareLabel, action: share } : undefined;
  }
  const action = mainAction();

  const confetti = medal && <ResultConfetti isStill={isStill} />;
  return (
    <AppLayout
      backgroundColor={brand((s) => s.learning.backgroundColor.general, colors.challenge)}
      backgroundImage={flashes.light}
      bottomColor={colors.white}
      onClose={close}
      // Hidden during the medal scene, so that a double tap on the quiz's last button can't press
      // it.
      semiButtonConfig={action && { ...action, isHidden: !hasLanded }}
    >
      <View style={styles.page}>
        {/* With reduced motion the confetti stays: draw it behind the text. */}
        {isStill && confetti}
        <ResultHeader isWon={isWon} medal={medal} isChallenge={isChallenge} isStill={isStill} />
        <PageSheet style={[styles.sheet, medal && styles.underXp]}>
          {won && (
            <WonXp
              xp={hasLanded ? won.xp : 0}
              write={(figure) => `+${figure}XP`}
              backgroundColor={medalOf(won.name).color}
              color={colors.black}
              isStill={isStill}
            />
          )}
          <Title label={t('learning_quiz_result_title')} />
          <ScoreRing
            score={hasLanded ? score : 0}
            label={`${right} / ${count}`}
            colors={{
              backgroundColor: disc,
              color: legible(isWon ? colors.black : colors.white, disc, 3),
            }}
            medals={isChallenge ? [] : list(page.medals)}
            isStill={isStill || !hasLanded}
          />
          {!isWon && !isChallenge && lesson?.video && (
            <Button
              kind="secondary"
              label={t('learning_quiz_result_button_reply_video')}
              onPress={watch}
            />
          )}
          {isShared && (
            <Text style={styles.text}>{t('learning_quiz_result_share_description')}</Text>
          )}
          {!isWon && canShare && <Button kind="secondary" label={shareLabel} onPress={share} />}
        </PageSheet>
        {!isStill && confetti}
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 22, overflow: 'hidden' },
  sheet: {
    alignItems: 'center',
    gap: 10,
    paddingBottom: 24,
    paddingHorizontal: GUTTER,
    paddingTop: 20,
  },
  // The points won overlap the sheet's top edge.
  underXp: { marginTop: 12, paddingTop: 30 },
  text: { fontFamily: fonts.gilroy.light, maxWidth: 330, textAlign: 'center' },
});
