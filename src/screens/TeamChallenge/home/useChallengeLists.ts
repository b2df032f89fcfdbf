import { useEffect, useEffectEvent } from 'react';
import { useLoadOnVisit } from '@/components/common/useLoadOnVisit';
import type { TeamChallengeListAnswer } from '@/records/teamChallenge';
import { list } from '@/records/values';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { usePages } from '@/state/usePages';

const toItems = ({ response }: TeamChallengeListAnswer) => list(response);

function useChallengeList(status: 'in_progress' | 'finish') {
  const found = usePages(actions.challenges.getList, toItems, {
    keyOf: ({ idachievement }) => idachievement,
  });
  return {
    items: found.items,
    /** Null while there are older items to show: the next visit tries again. */
    fault: found.items.length > 0 ? null : found.fault,
    isAsking: found.status !== 'done',
    load: () => found.load({ status }),
  };
}

/** The running and the finished challenges. Both lists stay visible while they refresh. */
export function useChallengeLists() {
  const dispatch = useAppDispatch();
  const running = useChallengeList('in_progress');
  const finished = useChallengeList('finish');
  const creations = useAppSelector((state) => state.challenges.data.creations);
  useLoadOnVisit(load);
  // Refresh as soon as a challenge has been created, before the manager returns.
  const reload = useEffectEvent(load);
  useEffect(() => {
    if (creations) reload();
  }, [creations]);

  function load() {
    // Preload the first step of a new challenge.
    void dispatch(actions.challenges.build());
    void running.load();
    void finished.load();
    void dispatch(actions.challenges.getListImage());
  }

  const isEmpty = running.items.length + finished.items.length === 0;
  return {
    running,
    finished,
    isEmpty,
    isAsking: isEmpty && (running.isAsking || finished.isAsking),
    fault: running.fault ?? finished.fault,
    load,
  };
}

export type ChallengeList = ReturnType<typeof useChallengeList>;
