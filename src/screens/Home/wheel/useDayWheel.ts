import { useState } from 'react';
import { failureText } from '@/localization/failureText';
import type { TextKey } from '@/localization/texts/types';
import type { RawChallengeDay } from '@/records/challengeDay';
import type { RawPrize } from '@/records/feed';
import { list } from '@/records/values';
import { fanalytics } from '@/services/analytics';
import { actions } from '@/state/domains';
import { useAppDispatch } from '@/state/store';
import { useTurning } from './useTurning';

type Played = { won?: RawPrize; fault?: TextKey };

/**
 * Requests today's turn. If it was already used, the server refuses: then ask for the prize won.
 */
function usePlay() {
  const dispatch = useAppDispatch();
  return async (): Promise<Played> => {
    const played = await dispatch(actions.challenges.playChallengeDay());
    // Home must no longer invite the member to turn the wheel.
    void dispatch(actions.feeds.getFeeds());
    if (played.status === 'failed') return { fault: failureText(played.failure) };
    const answer =
      played.status === 'refused' ? await dispatch(actions.challenges.getChallengeDay()) : played;
    const won = answer.status === 'answered' && answer.data.response.achievement;
    return won ? { won } : { fault: 'common_error' };
  };
}

/** The wheel of the day: turns until the server has answered, then stops at the prize. */
export function useDayWheel({ achievement, achievements }: RawChallengeDay) {
  const prizes = list(achievements);
  const play = usePlay();
  const [isTurning, setIsTurning] = useState(false);
  const [isWaiting, setIsWaiting] = useState(false);
  const [{ won, fault }, setPlayed] = useState<Played>(achievement ? { won: achievement } : {});
  const placeOf = (prize: RawPrize | undefined) =>
    Math.max(
      0,
      prizes.findIndex(({ idachievement }) => idachievement === prize?.idachievement),
    );
  const angleOf = (prize: RawPrize | undefined) => (-placeOf(prize) * 360) / prizes.length;
  const { angle, turn } = useTurning(angleOf(won));

  async function spin() {
    if (isTurning || won) return;
    fanalytics.logEvent('fortunewheel_event', {
      screen: 'fortunewheel_view',
      id_menu: 'fortunewheel_view',
    });
    setIsTurning(true);
    setIsWaiting(true);
    setPlayed({});
    const played = play().finally(() => setIsWaiting(false));
    await turn(played.then((ending) => angleOf(ending.won)));
    setPlayed(await played);
    setIsTurning(false);
  }

  return { prizes, angle, won, fault, isWaiting, spin };
}
