import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import type { RawInAppNotification } from '@/records/notification';
import { list } from '@/records/values';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useTimeout } from '@/utils/useTimeout';

/** More cards would hide the page; the list of notifications has all of them. */
const MAX_CARDS = 3;
/** Delay before the cards appear, so that the page is seen first. */
const DELAY_MS = 1000;
const SHOWN_MS = 4500;

/**
 * New notifications of the last launch, shown for a moment. `isFree`: nothing else covers the page.
 */
export function useNoticeCards(isFree: boolean) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const notifications = useAppSelector(({ auth }) => auth.data.notifications);
  const [seen, setSeen] = useState<readonly number[]>([]);
  const [drawn, setDrawn] = useState<readonly RawInAppNotification[]>([]);
  const [touches, setTouches] = useState(0);
  const [isOpening, setIsOpening] = useState(false);
  const news = list(notifications).filter(({ idnotification }) => !seen.includes(idnotification));
  const ids = news.map(({ idnotification }) => idnotification);
  // Drop cards that the member has meanwhile seen in the list of notifications.
  const cards = drawn.filter(({ idnotification }) => isOpening || ids.includes(idnotification));
  const isShown = isFree && isFocused && cards.length > 0;
  const isDue = isFree && isFocused && cards.length === 0 && news.length > 0;

  function see(those: readonly number[]) {
    void dispatch(actions.notifications.notificationsViewed({ idnotification: those }));
    setSeen([...seen, ...those]);
  }

  // Also marks news that had no room as seen, or older ones would follow.
  const seeAll = () => see(ids);

  useTimeout(DELAY_MS, isDue, () => setDrawn(news.slice(0, MAX_CARDS)));
  // A touch gives more time.
  useTimeout(SHOWN_MS, isShown && !isOpening && touches, seeAll);

  return {
    // Return the cards even while they are covered: if their space went, the page would move.
    cards,
    /** Keeps the cards on screen longer. */
    touch: () => setTouches(touches + 1),
    archive({ idnotification }: RawInAppNotification) {
      setTouches(touches + 1);
      see([idnotification]);
    },
    /** Keeps the cards until the tapped one's page is open, then removes all. */
    async leaveBy(opening: Promise<unknown>) {
      setIsOpening(true);
      await opening;
      setIsOpening(false);
      seeAll();
    },
  };
}
