/*
 * Shows one challenge: its goal, dates and scope above a list of ranked members. The route's item
 * supplies what can be drawn at once, and a request made on each visit brings the details and the
 * ranking. Both come from the same answer: usePages keeps the ranking as rows, while the rest is
 * read from the answer itself. Until it arrives, placeholders and the list's footer stand in for
 * the missing parts.
 */
import { StyleSheet } from 'react-native';
import { Bone, Pulse } from '@/components/common/Pulse';
import { RequestState } from '@/components/common/RequestState';
import { Text } from '@/components/common/Text';
import { useLoadOnVisit } from '@/components/common/useLoadOnVisit';
import { ChallengeDates } from '@/components/molecules/ChallengeDates';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/params';
import { scopeOf, type TeamChallengeAnswer } from '@/records/teamChallenge';
import { list } from '@/records/values';
import { currentMemberSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppSelector } from '@/state/store';
import { usePages } from '@/state/usePages';
import { pictures } from '@/theme/pictures';
import { ChallengeFrame } from '../frame/ChallengeFrame';
import { Section } from '../parts/Section';
import { ScopeBlock } from './ScopeBlock';
import { ScoreRow } from './ScoreRow';
import { useScore } from './useScore';

type ChallengeRankingProps = ParamsOf<'challenge_team_generator_view_ranking'>;

const toRows = ({ response }: TeamChallengeAnswer) => list(response.ranking);

/** The goal and scope of a challenge, with its ranking. */
export function ChallengeRanking({ item, fromHome, finish }: ChallengeRankingProps) {
  const { t } = useTexts();
  const me = useAppSelector(currentMemberSelector)?.id;
  const found = usePages(actions.challenges.get, toRows, { keyOf: ({ idmember }) => idmember });
  // Only the achievement's id is sent, so this works for both kinds of item, a challenge or a
  // banner from home. The footer's retry uses the same function.
  const load = () => found.load({ idachievement: item.idachievement as number });
  // Refresh after a lesson or the quiz, which changes the ranking.
  useLoadOnVisit(load);

  // Undefined until the first answer, so everything derived from it below must cope with that.
  const challenge = found.answer?.response;
  const scope = scopeOf(challenge?.settings);
  // A hook, so it has to run on every render, even while the scope is still unknown.
  const write = useScore(scope);
  const isAuthor = item.create_member?.idmember === me;
  // The author sees the item's own title as the goal, which is there from the first render. Other
  // members see the template from the answer, so only they can get the placeholder and the minimum
  // text height.
  const goal = isAuthor
    ? { title: t('teamchallenge_step4_sectiongoal'), description: item.title }
    : challenge?.achievement_template;
  // Ranking entries carry only the id that links them to a member, so names and pictures are
  // looked up here. An entry without a match gives undefined, which ScoreRow accepts.
  const members = new Map(list(challenge?.members).map((member) => [member.idmember, member]));

  // The footer counts as asking only while there is no challenge yet, so a refresh on a later
  // visit leaves the shown content alone. The last Section has no children because it is the
  // heading of the rows that the list draws below it.
  return (
    <ChallengeFrame
      title={t('teamchallenge_rank_title')}
      onClose={() => back()}
      list={{
        data: found.items,
        keyExtractor: ({ idmember }) => String(idmember),
        // The place is the position in the list: index 0 becomes place 1. The order of the rows
        // therefore decides the ranking, and members with equal scores still get different places.
        renderItem: ({ item: entry, index }) => (
          <ScoreRow
            place={index + 1}
            member={members.get(entry.idmember)}
            isOwn={entry.idmember === me}
            score={write(entry)}
          />
        ),
        ListFooterComponent: (
          <RequestState
            isAsking={found.status !== 'done' && !challenge}
            fault={found.fault}
            retry={load}
            refusal="common_gone"
            empty={
              found.items.length === 0 && {
                picture: pictures.wheel_ranking,
                text: t('teamchallenge_rank_empty'),
              }
            }
          />
        ),
      }}
    >
      {goal ? (
        <Section title={goal.title} style={styles.goal}>
          <Text style={[styles.text, !isAuthor && styles.late]}>{goal.description}</Text>
        </Section>
      ) : (
        // Placeholder, so that the dates below don't move.
        !challenge &&
        !found.fault && (
          <Pulse style={styles.goal}>
            <Bone width="60%" height={20} />
            <Bone height={TEXT} />
          </Pulse>
        )
      )}
      <ChallengeDates challenge={fromHome ? { ...item.achievement } : item} style={styles.dates} />
      {challenge && scope && (
        <ScopeBlock
          scope={scope}
          challenge={challenge}
          own={found.items.find(({ idmember }) => idmember === me)}
          picture={item.picture ?? null}
        />
      )}
      {challenge && (
        <Section
          title={t(
            finish
              ? 'teamchallenge_rank_sectionrankingclosed'
              : 'teamchallenge_rank_sectionranking',
          )}
          style={styles.ranking}
        />
      )}
    </ChallengeFrame>
  );
}

/** Height of a description of two lines. */
const TEXT = 44;

const styles = StyleSheet.create({
  goal: { gap: 6, marginBottom: 8 },
  text: { lineHeight: TEXT / 2 },
  // A text that loads late is as high as its placeholder.
  late: { minHeight: TEXT },
  dates: { marginBottom: 16 },
  ranking: { marginBottom: 12, marginTop: 28 },
});
