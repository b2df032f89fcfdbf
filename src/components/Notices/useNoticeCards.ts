import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import type { RawInAppNotification } from '@/records/notification';
import { list } from '@/records/values';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useTimeout } from '@/utils/useTimeout';

/** More would hide the page: the list of notifications has them all. */
const MAX_CARDS = 3;
/** The page is seen first. */
const REST_MS = 1000;
const SHOWN_MS = 4500;

/**
 * What the last launch brought and the member has not seen, for a moment. `isFree`: nothing else
 * lies over the page.
 */
export function useNoticeCards(isFree: boolean) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const told = useAppSelector(({ auth }) => auth.data.notifications);
  const [seen, setSeen] = useState<readonly number[]>([]);
  const [drawn, setDrawn] = useState<readonly RawInAppNotification[]>([]);
  const [touches, setTouches] = useState(0);
  const [isOpening, setIsOpening] = useState(false);
  const news = list(told).filter(({ idnotification }) => !seen.includes(idnotification));
  const ids = news.map(({ idnotification }) => idnotification);
  // Who has opened the list of notifications has seen them there.
  const cards = drawn.filter(({ idnotification }) => isOpening || ids.includes(idnotification));
  const isShown = isFree && isFocused && cards.length > 0;
  const isDue = isFree && isFocused && cards.length === 0 && news.length > 0;

  function see(those: readonly number[]) {
    void dispatch(actions.notifications.notificationsViewed({ idnotification: those }));
    setSeen([...seen, ...those]);
  }

  // Also marks news that had no room as seen, or older ones would follow.
  const seeAll = () => see(ids);

  useTimeout(REST_MS, isDue, () => setDrawn(news.slice(0, MAX_CARDS)));
  // A touch gives more time.
  useTimeout(SHOWN_MS, isShown && !isOpening && touches, seeAll);

  return {
    // They wait under what covers them: without their room the page would lose its place.
    cards,
    /** Keeps the cards on screen longer. */
    touch: () => setTouches(touches + 1),
    archive({ idnotification }: RawInAppNotification) {
      setTouches(touches + 1);
      see([idnotification]);
    },
    /** They stay until what was tapped is open. */
    async leaveBy(opening: Promise<unknown>) {
      setIsOpening(true);
      await opening;
      setIsOpening(false);
      seeAll();
    },
  };
}
