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
    /** Why there is nothing to show; what is held stays, and is asked for again at the next return. */
    fault: found.items.length > 0 ? null : found.fault,
    isAsking: found.status !== 'done',
    load: () => found.load({ status }),
  };
}

/** The challenges that run and those that are over. They stay while they are asked for anew. */
export function useChallengeLists() {
  const dispatch = useAppDispatch();
  const running = useChallengeList('in_progress');
  const finished = useChallengeList('finish');
  const creations = useAppSelector((state) => state.challenges.data.creations);
  useLoadOnVisit(load);
  // Also while its maker still reads that all went well: then it is there on their return.
  const learn = useEffectEvent(load);
  useEffect(() => {
    if (creations) learn();
  }, [creations]);

  function load() {
    // What a new challenge begins with: there when the manager opens the steps.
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
