import { ROUTES } from '@/constants/routes';
import { useParams } from '@/navigation/useParams';
import { ChallengeRanking } from './ranking/ChallengeRanking';

/** A challenge with its ranking, opened from the list of them or from a banner of Home. */
export default function ToolboxChallengeRanking() {
  const params = useParams(ROUTES.APP.TOOLBOX.CHALLENGE_MANAGER.RANKING);
  // Another challenge begins afresh: nothing of the former one stays.
  return <ChallengeRanking key={params.item.idachievement} {...params} />;
}
