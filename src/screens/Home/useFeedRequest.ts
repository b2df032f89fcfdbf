import { useState } from 'react';
import { useBackOnline } from '@/components/common/useBackOnline';
import { useOnFocus } from '@/navigation/useOnFocus';
import type { FeedAnswer } from '@/records/feed';
import { selectLaunch } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import type { Ending } from '@/state/framework/operation';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useToday } from '@/utils/useToday';

/**
 * Requests the feed whenever Home is focused, as quizzes, battles and reviews change it, and when
 * the language or the day changes. `refresh` also requests the catalogue and the launch data.
 */
export function useFeedRequest() {
  const dispatch = useAppDispatch();
  const lang = useAppSelector((state) => selectLaunch(state).lang);
  const today = useToday();
  const [ending, setEnding] = useState<Ending<FeedAnswer>>();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const fault = ending?.status === 'failed' ? ending : undefined;

  async function ask() {
    setEnding(await dispatch(actions.feeds.getFeeds()));
  }

  useOnFocus(() => void ask(), lang, today);
  useBackOnline(() => fault && ask());

  async function refresh() {
    setIsRefreshing(true);
    dispatch(actions.products.getCategories());
    dispatch(actions.auth.launch());
    await ask();
    setIsRefreshing(false);
  }

  return { refresh, isRefreshing, isLoading: isRefreshing || !ending, fault };
}
