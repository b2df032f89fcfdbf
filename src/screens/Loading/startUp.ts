import type { Failure } from '@/services/failure';
import type { AuthState } from '@/state/auth/auth';
import { actions } from '@/state/domains';
import type { Ending } from '@/state/framework/operation';
import type { RootState } from '@/state/rootReducer';

/** Seconds after which a loader gives up or offers a way out. */
export const START_TIMEOUT = 11;

/** The requests that bring the signed-in app up to date, in the order in which they go out. */
export function startUpRequests({ auth }: RootState, launch = actions.auth.launch()) {
  const member = auth.data.currentMember;
  return [
    actions.auth.checkAppVersion(),
    actions.products.getCategories(),
    actions.battle.getBattles({ type: 'all' }),
    launch,
    ...(member
      ? [
          actions.auth.getProfile({ idmember: member.idmember }),
          actions.auth.getCurrentPos({ idstore_pos: member.idstore_pos }),
        ]
      : []),
    actions.notifications.getNotifications(),
  ];
}

/** "APP": the launch data are of no use; "KO-AUTH": the member's token is not valid any more. */
export function refusalOf({ errors }: AuthState): 'APP' | 'KO-AUTH' | null {
  const code = errors.launch?.code;
  return code === 'APP' || code === 'KO-AUTH' ? code : null;
}

export const isSessionOver = (ending: Ending<unknown>) =>
  ending.status === 'failed' && ending.failure.code === 'KO-AUTH';

/** Requests refused for their token, which may be another account's. */
export function tokenRefusals(state: RootState): Failure[] {
  return Object.values(state).flatMap(({ errors }) =>
    Object.entries<Failure | null | undefined>(errors).flatMap(([name, error]) =>
      name !== 'launch' && error?.code === 'KO-AUTH' ? [error] : [],
    ),
  );
}

/** Whether the member's launch data, company and profile are saved, even from an earlier start. */
export function hasSavedData({ data }: AuthState, idmember: number | undefined): boolean {
  const { launch, currentMember, profile } = data;
  return (
    idmember !== undefined &&
    currentMember?.idmember === idmember &&
    launch.store !== null &&
    launch.member?.profile?.idmember === idmember &&
    profile?.response.member.idmember === idmember
  );
}
