import { useRef } from 'react';
import { useNotice } from '@/components/common/useNotice';
import { faultText } from '@/localization/failureText';
import type { ManagerLike } from '@/records/keyPoints';
import type { TeamMember } from '@/records/managerStats';
import { fanalytics } from '@/services/analytics';
import { actions } from '@/state/domains';
import type { Request } from '@/state/framework/createAction';
import { useAppDispatch } from '@/state/store';
import { VIEW } from '../reports';

/** Thanks a colleague, or takes it back. The promise ends with the server's answer. */
export function useThanks() {
  const dispatch = useAppDispatch();
  const notice = useNotice();

  /** The latest request for each colleague, and the end of the queue. */
  const latest = useRef(new Map<number, Request<unknown>>());
  const queue = useRef<Promise<unknown>>(Promise.resolve());

  async function send(request: Request<unknown>) {
    const ending = await dispatch(request);
    if (ending.status === 'ignored') return;
    if (ending.status === 'answered') void dispatch(actions.members.getManagerStat());
    else notice(faultText(ending));
  }

  /** Sends one request at a time, so that the server receives the latest one last. */
  function enqueue(idmember: number, request: Request<unknown>) {
    latest.current.set(idmember, request);
    const turn = queue.current.then(() =>
      latest.current.get(idmember) === request ? send(request) : undefined,
    );
    queue.current = turn;
    return turn;
  }

  return {
    thank({ idmember }: TeamMember, type: ManagerLike) {
      fanalytics.logEvent('like_event', { screen: VIEW, likeType: type });
      return enqueue(idmember, actions.members.addManagerLike({ idmember, type }));
    },
    takeBack: ({ idmember }: TeamMember) =>
      enqueue(idmember, actions.members.removeManagerLike({ idmember })),
  };
}

export type Thanks = ReturnType<typeof useThanks>;
