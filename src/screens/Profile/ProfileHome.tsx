import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyState } from '@/components/common/EmptyState';
import { FailureState } from '@/components/common/FailureState';
import { SkeletonRows } from '@/components/common/SkeletonRows';
import type { Section } from '@/components/Learning/useSections';
import { AppLayout } from '@/components/layout/AppLayout';
import { GUTTER } from '@/components/layout/measures';
import { memberName } from '@/components/Members/memberName';
import { useManagerLike } from '@/components/Members/useManagerLike';
import { PROFILE_MODE } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back, go } from '@/navigation/navigate';
import { toMember } from '@/navigation/open/others';
import { useOpen } from '@/navigation/open/useOpen';
import { useOnFocus } from '@/navigation/useOnFocus';
import type { User } from '@/records/member';
import { fanalytics } from '@/services/analytics';
import type { SignedInMember } from '@/state/auth/data';
import { useAppSelector } from '@/state/store';
import { ProfileAccounts } from './accounts/ProfileAccounts';
import { useAccounts } from './accounts/useAccounts';
import { ProfileButtons } from './cards/ProfileButtons';
import { ProfileFigures } from './cards/ProfileFigures';
import { ProfileHeader } from './cards/ProfileHeader';
import { ProfilePanel } from './cards/ProfilePanel';
import { ProfileTabs } from './cards/ProfileTabs';
import { ProfileMembers, STEP } from './colleagues/ProfileMembers';
import { ProfileLessons } from './lessons/ProfileLessons';
import { useProfilePage } from './profilePage';
import { Trophies } from './trophies/Trophies';
import { useOwnProfile } from './useOwnProfile';

const { SETTINGS, MANAGE } = ROUTES.APP.PROFILE;

type Tab = 'profil' | 'pos';

const report = (id_section: string) =>
  fanalytics.logEvent('profil_event', { screen: 'profil_view', id_section });

const reportTab = (tab: Tab) => report(tab === 'pos' ? 'my_pos' : 'my_profile');

function OwnProfile({ member }: { member: SignedInMember }) {
  const { t } = useTexts();
  const { page } = useProfilePage();
  const open = useOpen('profil_view');
  const accounts = useAccounts(member);
  const { profile, pos, fault, askForShop, isAsking } = useOwnProfile(member);
  const [tab, setTab] = useState<Tab>('profil');
  const [section, setSection] = useState<Section>('products');
  const [limit, setLimit] = useState(STEP);
  const isPos = tab === 'pos';
  const stats = isPos ? pos?.stats : profile.stats;

  useOnFocus(() => {
    accounts.remember();
    reportTab(tab);
  });

  function choose(chosen: Tab) {
    setTab(chosen);
    reportTab(chosen);
  }

  function openAndReport(route: typeof SETTINGS | typeof MANAGE, id_section: string) {
    go(route);
    report(id_section);
  }

  function openColleague({ id, store }: User) {
    fanalytics.logEvent('profil_pos_event', { screen: 'profil_view', id_user: String(id) });
    return open(toMember, { idmember: id, idstore_pos: store.id });
  }

  return (
    <AppLayout
      name="onboarding_bubbles_profile_title"
      {...page}
      tool={{
        label: t('profile_settings_title'),
        iconName: 'settings',
        onPress: () => openAndReport(SETTINGS, 'edit'),
      }}
      onClose={() => back()}
    >
      <ProfileTabs
        tabs={[
          { key: 'profil', label: t('profile_categories_profil') },
          { key: 'pos', label: t('profile_categories_pos') },
        ]}
        tab={tab}
        setTab={choose}
      />
      <ProfileHeader
        member={profile}
        isPos={isPos}
        pos={pos}
        points={profile.key_points}
        like={useManagerLike()}
      />
      <ProfileAccounts accounts={accounts} />
      <ProfilePanel>
        {stats && <ProfileFigures key={tab} stats={stats} isPos={isPos} />}
        {!stats && fault && <FailureState fault={fault} onRetry={askForShop} isTrying={isAsking} />}
        {!stats &&
          !fault &&
          (isAsking ? (
            <SkeletonRows style={styles.rows} />
          ) : (
            <EmptyState text={t('common_no_result')} />
          ))}
        {!isPos && (
          <ProfileLessons medals={profile.medals} section={section} setSection={setSection} />
        )}
        {isPos && pos && (
          <ProfileMembers
            title={t('profile_label_members')}
            members={pos.members}
            without={profile.id}
            limit={limit}
            setLimit={setLimit}
            onOpen={openColleague}
            onManage={
              profile.type === PROFILE_MODE.ANONYMOUS
                ? undefined
                : () => openAndReport(MANAGE, 'add_delete_user')
            }
          />
        )}
        {stats && (
          <Trophies
            won={stats.total.trophies}
            isPos={isPos}
            name={memberName(profile)}
            target={{ isPos }}
            onOpen={() => report(isPos ? 'see_trophies_pos' : 'see_trophies')}
          />
        )}
        <ProfileButtons onLogout={accounts.logOut} onChangeAccount={accounts.change} />
      </ProfilePanel>
    </AppLayout>
  );
}

/** The member's own profile and their shop's, with buttons to log out or change account. */
export default function ProfileHome() {
  const member = useAppSelector(({ auth }) => auth.data.currentMember);
  return member && <OwnProfile member={member} />;
}

const styles = StyleSheet.create({ rows: { paddingHorizontal: GUTTER } });
