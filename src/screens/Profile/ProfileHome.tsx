import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/components/layout/AppLayout';
import { back } from '@/navigation/navigate';
import { useOnFocus } from '@/navigation/useOnFocus';
import { userGenerator } from '@/records/member';
import type { SignedInMember } from '@/state/auth/data';
import { profileSelector, selectLaunch } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { flashes } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { LinkedAccounts } from './accounts/LinkedAccounts';
import { useAccounts } from './accounts/useAccounts';
import { ProfileButtons } from './ProfileButtons';
import { ProfileHeader } from './ProfileHeader';

function Profile({ member }: { member: SignedInMember }) {
  const dispatch = useAppDispatch();
  const brand = useBrand();
  const accounts = useAccounts(member);
  const profile = useAppSelector(profileSelector);
  const levels = useAppSelector((state) => selectLaunch(state).levels);
  const connectedUsers = useAppSelector(({ auth }) => auth.data.connectedUsers);
  const shown = profile ?? userGenerator(member);
  const backgroundColor = brand((s) => s.profile.backgroundColor.general, colors.profil);

  useOnFocus(() => {
    accounts.remember();
    dispatch(actions.auth.getProfile({ idmember: member.idmember }));
  });

  return (
    <AppLayout
      backgroundColor={backgroundColor}
      backgroundImage={flashes.light}
      onClose={() => back()}
    >
      <ProfileHeader member={shown} level={levels?.find(({ id }) => id === shown.level.id)} />
      {brand((s) => s.general.enseigne_multicompte_switch, false) && (
        <LinkedAccounts
          gateways={profile?.gateways ?? []}
          isSignedOut={({ idmember }) =>
            connectedUsers.some((link) => link.user_id === idmember && !link.connected)
          }
          isRemoving={accounts.isRemoving}
          backgroundColor={backgroundColor}
          onAdd={accounts.add}
          onOpen={accounts.open}
          onSignIn={accounts.signIn}
          onRemove={accounts.remove}
        />
      )}
      <View style={styles.panel}>
        <ProfileButtons onLogout={accounts.logOut} onChangeAccount={accounts.change} />
      </View>
    </AppLayout>
  );
}

/** The member's own page: who they are, their other accounts, and the way out. */
export default function ProfileHome() {
  const member = useAppSelector(({ auth }) => auth.data.currentMember);
  return member && <Profile member={member} />;
}

const styles = StyleSheet.create({
  panel: {
    backgroundColor: colors.white,
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    flexGrow: 1,
    marginTop: 20,
    paddingBottom: 30,
  },
});
