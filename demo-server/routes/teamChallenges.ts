import { rawChallengeBuild } from '../answers/challengeBuild.ts';
import { rawTeamChallenge, rawTeamChallengeDetail } from '../answers/teamChallenge.ts';
import { integer, integers, nonEmpty, oneOf, optional, orEmpty, text } from '../http/fields.ts';
import { pageFields, pageOf } from '../http/paging.ts';
import { Refusal } from '../http/refusal.ts';
import { memberRoute, type Route } from '../http/route.ts';
import { CHALLENGE_PICTURES } from '../world/challengePictures.ts';
import { goalOf } from '../world/goals.ts';
import { challengeFault, startTeamChallenge } from '../world/newTeamChallenge.ts';
import { challengesOf, isRunning, type TeamChallenge } from '../world/teamChallenges.ts';
import type { Company } from '../world/types.ts';

const ids = optional(integers);
const scope = { idcategory_store: ids, idbrand: ids, idlesson: ids, idmember: ids };

/** The earlier challenge pages show all challenges in one list, so each names its state. */
const withState = (company: Company) => (challenge: TeamChallenge) => ({
  ...rawTeamChallenge(company, challenge),
  code: goalOf(challenge.idgoal)?.code ?? '',
  completed: isRunning(challenge) ? 'no' : 'yes',
});

export const teamChallengeRoutes: Route[] = [
  memberRoute(
    '/ChallengesTeam/getList',
    { ...pageFields, status: optional(oneOf('in_progress', 'finish')) },
    ({ status, ...wanted }, { company, member }) => {
      const { offset, limit } = pageOf(wanted);
      const all = challengesOf(company, member).sort((one, other) => other.until - one.until);
      if (!status) return { response: { achievements: all.map(withState(company)) } };
      const found = all.filter((entry) => isRunning(entry) === (status === 'in_progress'));
      const shown = found.slice(offset, offset + limit);
      return { response: shown.map((challenge) => rawTeamChallenge(company, challenge)) };
    },
  ),
  // Open to all members: Home also announces challenges to those who don't take part.
  memberRoute(
    '/ChallengesTeam/get',
    { idachievement: integer },
    ({ idachievement }, { company }) => {
      const challenge = company.teamChallenges.find(
        (entry) => entry.idachievement === idachievement,
      );
      if (!challenge) throw new Refusal('KO-ACHIEVEMENT-UNKNOWN');
      return { response: rawTeamChallengeDetail(company, challenge) };
    },
  ),
  memberRoute(
    '/ChallengesTeam/build',
    { ...scope, idachievement: optional(orEmpty(integer)), members: oneOf('yes') },
    ({ idachievement, idcategory_store, idbrand }, { company, member }) => {
      const chosen = { categories: idcategory_store, brands: idbrand };
      const goal = goalOf(idachievement);
      return { response: rawChallengeBuild(company, member, goal, chosen) };
    },
  ),
  memberRoute('/ChallengesImages/getList', pageFields, (wanted) => {
    const { offset, limit } = pageOf(wanted);
    return { response: CHALLENGE_PICTURES.slice(offset, offset + limit) };
  }),
  memberRoute(
    '/ChallengesTeam/create',
    {
      ...scope,
      idachievement: integer,
      title: nonEmpty,
      description: text,
      duration: integer,
      // The earlier challenge pages offer no pictures.
      idachievement_picture: optional(integer),
      idquizz_question: ids,
    },
    (body, { world, company, member }) => {
      const { idachievement_picture: idpicture = CHALLENGE_PICTURES[0]?.idachievement_image } =
        body;
      const picture = CHALLENGE_PICTURES.find(
        ({ idachievement_image }) => idachievement_image === idpicture,
      );
      const wanted = {
        idgoal: body.idachievement,
        title: body.title,
        description: body.description,
        days: body.duration,
        picture: picture?.picture ?? '',
        idmembers: body.idmember ?? [],
        categories: body.idcategory_store ?? [],
        brands: body.idbrand ?? [],
        lessons: body.idlesson ?? [],
        idquestions: body.idquizz_question ?? [],
      };
      const fault = challengeFault(company, member, wanted);
      if (fault) throw new Refusal(fault);
      const challenge = startTeamChallenge(world, company, member, wanted);
      return { response: rawTeamChallenge(company, challenge) };
    },
  ),
];
