import { useOnFocus } from '@/navigation/useOnFocus';
import { profileGenerator, type RawProfile } from '@/records/profile';
import type { SignedInMember } from '@/state/auth/data';
import { currentPosSelector, profileSelector } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useRequest } from '@/state/useRequest';

/** The signed-in member's profile until the full one has loaded. */
function withoutFigures(member: SignedInMember) {
  const known = { member: member as RawProfile['member'], stats: null, medals: null };
  return profileGenerator({ response: known, member_key_points: null });
}

/** The saved profile of the member and their shop, refreshed at each visit. */
export function useOwnProfile(member: SignedInMember) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(profileSelector);
  const pos = useAppSelector(currentPosSelector);
  const shop = useRequest(actions.auth.getCurrentPos);
  const { idmember, idstore_pos } = member;
  const askForShop = () => shop.send({ idstore_pos });

  useOnFocus(() => {
    void dispatch(actions.auth.getProfile({ idmember }));
    void askForShop();
  });

  return {
    profile: profile ?? withoutFigures(member),
    pos,
    /** Why the shop couldn't be loaded. */
    fault: shop.fault,
    askForShop,
    isAsking: shop.isWaiting,
  };
}
