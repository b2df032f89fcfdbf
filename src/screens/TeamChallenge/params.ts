import type { RawBanner } from '@/records/banner';
import type { RawTeamChallenge, RawTeamChallengeDetail } from '@/records/teamChallenge';

declare module '@/navigation/params' {
  interface RouteParams {
    /** `item` is a banner when `fromHome` is set. `finish`: the challenge is over. */
    challenge_team_generator_view_ranking:
      | { item: RawTeamChallenge; fromHome?: false; finish?: boolean }
      | { item: RawBanner; fromHome: true; finish?: boolean };
    /** A challenge from the earlier list, with its details from the server. */
    challenge_generator_details: { item: RawTeamChallenge; detail: RawTeamChallengeDetail };
  }
}
