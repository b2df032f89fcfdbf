import { useNotice } from '@/components/common/useNotice';
import { faultText } from '@/localization/failureText';
import { vibrate } from '@/platform/vibrate';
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

  async function send(request: Request<unknown>) {
    const ending = await dispatch(request);
    if (ending.status === 'left') return;
    if (ending.status === 'answered') {
      vibrate('success');
      void dispatch(actions.members.getManagerStat());
    } else notice(faultText(ending));
  }

  return {
    thank({ idmember }: TeamMember, type: ManagerLike) {
      fanalytics.logEvent('like_event', { screen: VIEW, likeType: type });
      return send(actions.members.addManagerLike({ idmember, type }));
    },
    takeBack: ({ idmember }: TeamMember) => send(actions.members.removeManagerLike({ idmember })),
  };
}

export type Thanks = ReturnType<typeof useThanks>;
