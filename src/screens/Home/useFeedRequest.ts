import { useEffect, useRef, useState } from 'react';
import { useOnFocus } from '@/navigation/useOnFocus';
import type { FeedAnswer } from '@/records/feed';
import { selectLaunch } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import type { Ending } from '@/state/framework/operation';
import { useAppDispatch, useAppSelector } from '@/state/store';

/**
 * Asks for the feed when Home is first shown and when the member's language changes; `refresh`
 * also asks for the catalogue and the launch data. It ends with the feed's answer or without one.
 */
export function useFeedRequest() {
  const dispatch = useAppDispatch();
  const lang = useAppSelector((state) => selectLaunch(state).lang);
  const [ending, setEnding] = useState<Ending<FeedAnswer>>();
  const [isRefreshing, setIsRefreshing] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the blocks are written in its language
  useEffect(() => {
    dispatch(actions.feeds.getFeeds()).then(setEnding);
  }, [dispatch, lang]);

  const isOld = useRef(false);
  useOnFocus(() => {
    if (isOld.current) void dispatch(actions.feeds.getFeeds());
    isOld.current = false;
  });

  async function refresh() {
    setIsRefreshing(true);
    dispatch(actions.products.getCategories());
    dispatch(actions.auth.launch());
    setEnding(await dispatch(actions.feeds.getFeeds()));
    setIsRefreshing(false);
  }

  return {
    refresh,
    /** Has the feed asked for again once the member is back: a quiz or a review changes its rows. */
    expire() {
      isOld.current = true;
    },
    isRefreshing,
    isLoading: isRefreshing || !ending,
    fault: ending?.status === 'failed' ? ending : undefined,
  };
}
