/*
 * Draws the way into a challenge's content according to its scope: lesson cards for trainings, one
 * wide chip for a quiz, or a group of chips for brands or categories. The member's own ranking
 * entry decides the colour, and a press opens the matching page through the shared open function.
 * Colours tell the progress of the whole challenge, not of a single lesson or chip.
 */
import { StyleSheet, View } from 'react-native';
import { useAnswerColors } from '@/components/Quiz/useAnswerColors';
import { useTexts } from '@/localization/useTexts';
import { toBrand, toPlainCategory } from '@/navigation/open/catalogue';
import { openPage } from '@/navigation/open/lesson';
import { useOpen } from '@/navigation/open/useOpen';
import type { ChallengeScope, RawTeamChallengeDetail } from '@/records/teamChallenge';
import { list } from '@/records/values';
import { useChallengeLook } from '../frame/useChallengeLook';
import { ScopeChip } from './ScopeChip';
import { ScopeLesson } from './ScopeLesson';
import { toChallengeQuiz } from './toChallengeQuiz';

type ScopeBlockProps = {
  scope: ChallengeScope;
  challenge: RawTeamChallengeDetail;
  /** The member's own result. */
  own: RawTeamChallengeDetail['ranking'][number] | undefined;
  /** The challenge's picture. */
  picture: string | null;
};

/** Links to the lessons or quiz of a challenge, in another colour once done. */
export function ScopeBlock({ scope, challenge, own, picture }: ScopeBlockProps) {
  const { t } = useTexts();
  const { selection } = useChallengeLook();
  const open = useOpen('challenge_team_generator_view_ranking');
  const done = useAnswerColors()('right').backgroundColor;
  // A member without a ranking entry is never done. With an entry, 3 of 3 lessons counts as done
  // and 2 of 3 doesn't.
  const isDone = own !== undefined && own.lessons_complete === own.lessons_available;
  // A quiz has no lesson count to compare, so any time spent on it marks it as played. A missing
  // entry or time counts as 0.
  const hasPlayed = (own?.quizz_time_sum ?? 0) > 0;
  // Used twice: to find the brand name of each lesson, and as the chips of the brands scope.
  const brands = list(challenge.brands);

  // At most the first product of a lesson is passed on: products of "12" and "15" become a single
  // idproduct of 12. A lesson whose brand isn't in the list is shown without a brand name.
  if (scope === 'trainings') {
    return (
      <View style={styles.lessons}>
        {list(challenge.lessons).map(({ idlesson, idbrand, title, picture: image, products }) => (
          <ScopeLesson
            key={idlesson}
            title={title}
            picture={image}
            brand={brands.find((entry) => entry.idbrand === idbrand)?.brand}
            background={isDone ? done : undefined}
            onPress={() =>
              open(openPage, {
                idlesson,
                products: list(products)
                  .slice(0, 1)
                  // The server sends some ids as strings.
                  .map((id) => ({ idproduct: Number(id) })),
              })
            }
          />
        ))}
      </View>
    );
  }

  if (scope === 'quiz') {
    // Only the first quiz is offered. Without one the block stays empty.
    const [quiz] = list(challenge.quizzes);
    if (!quiz) return null;
    return (
      <ScopeChip
        isWide
        label={t('teamchallenge_step4_megaQuizInfo', { nb_question: quiz.count_question ?? 0 })}
        background={hasPlayed ? done : selection}
        onPress={() => open(toChallengeQuiz, quiz.idquizz, picture)}
      />
    );
  }

  // Any scope other than trainings, quiz and brands ends up with the category chips.
  const background = isDone ? done : selection;
  return (
    <View style={styles.chips}>
      {scope === 'brands'
        ? brands.map(({ idbrand, brand }) => (
            <ScopeChip
              key={idbrand}
              label={brand}
              background={background}
              onPress={() => open(toBrand, idbrand)}
            />
          ))
        : list(challenge.categories_stores).map(({ idcategory_store, category }) => (
            <ScopeChip
              key={idcategory_store}
              label={category}
              background={background}
              onPress={() => open(toPlainCategory, idcategory_store)}
            />
          ))}
    </View>
  );
}

const styles = StyleSheet.create({
  lessons: { gap: 12 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, justifyContent: 'center' },
});
