import { useEffect, useState } from 'react';
import { selectLaunch } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useRequest } from '@/state/useRequest';

/**
 * Asks for the feed when Home is first shown and when the member's language changes; `refresh`
 * also asks for the catalogue and the launch data. It ends with the feed's answer or without one.
 */
export function useFeedRequest() {
  const dispatch = useAppDispatch();
  const lang = useAppSelector((state) => selectLaunch(state).lang);
  const [isTried, setIsTried] = useState(false);
  const feed = useRequest(actions.feeds.getFeeds);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the blocks are written in its language
  useEffect(() => {
    dispatch(actions.feeds.getFeeds()).then(() => setIsTried(true));
  }, [dispatch, lang]);

  function refresh() {
    dispatch(actions.products.getCategories());
    dispatch(actions.auth.launch());
    void feed.send();
  }

  return { refresh, isRefreshing: feed.isWaiting, isLoading: !isTried || feed.isWaiting };
}
