import { ROUTES } from '@/constants/routes';
import { useParams } from '@/navigation/useParams';
import { ChallengeRanking } from './ranking/ChallengeRanking';

/** A challenge with its ranking, opened from the list of challenges or a banner on Home. */
export default function ToolboxChallengeRanking() {
  const params = useParams(ROUTES.APP.TOOLBOX.CHALLENGE_MANAGER.RANKING);
  // The `key` resets the state for another challenge.
  return <ChallengeRanking key={params.item.idachievement} {...params} />;
}
