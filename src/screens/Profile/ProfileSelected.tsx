import { useState } from 'react';
import { EmptyState } from '@/components/common/EmptyState';
import { AppLayout } from '@/components/layout/AppLayout';
import { memberName } from '@/components/Members/memberName';
import { PROFILE_MODE } from '@/constants/enums';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { back } from '@/navigation/navigate';
import { useParams } from '@/navigation/useParams';
import type { Profile } from '@/records/profile';
import { memberSelector } from '@/state/members/selectors';
import { posSelector } from '@/state/poss/selectors';
import { useAppSelector } from '@/state/store';
import { ProfileFigures } from './cards/ProfileFigures';
import { ProfileHeader } from './cards/ProfileHeader';
import { ProfilePanel } from './cards/ProfilePanel';
import { ProfileTabs } from './cards/ProfileTabs';
import { ProfileMembers, STEP } from './colleagues/ProfileMembers';
import { ProfileUnauthorized } from './ProfileUnauthorized';
import { useProfilePage } from './profilePage';
import { Trophies } from './trophies/Trophies';

function PublicProfile({ member, idstore_pos }: { member: Profile; idstore_pos: number }) {
  const { t } = useTexts();
  const [tab, setTab] = useState<'profil' | 'pos'>('profil');
  const [limit, setLimit] = useState(STEP);
  const held = useAppSelector(posSelector);
  // The state may still hold another colleague's shop.
  const pos = held?.id === idstore_pos ? held : null;
  const isPos = tab === 'pos';
  const stats = isPos ? pos?.stats : member.stats;
  return (
    <>
      <ProfileTabs
        tabs={[
          { key: 'profil', label: t('profile_categories_selected_profil') },
          { key: 'pos', label: t('profile_categories_selected_pos') },
        ]}
        tab={tab}
        setTab={setTab}
      />
      <ProfileHeader member={member} isPos={isPos} pos={pos} />
      <ProfilePanel>
        {stats ? (
          <ProfileFigures key={tab} stats={stats} isPos={isPos} />
        ) : (
          <EmptyState text={t('common_no_result')} />
        )}
        {isPos && pos && (
          <ProfileMembers
            title={t('profile_members_count', { count: pos.members.length })}
            members={pos.members}
            without={member.id}
            limit={limit}
            setLimit={setLimit}
          />
        )}
        {stats && (
          <Trophies
            isSelected
            won={stats.total.trophies}
            isPos={isPos}
            name={member.firstname || memberName(member)}
            target={{
              winnedTrophies: stats.total.trophies,
              name: member.firstname || memberName(member),
              isSelected: true,
              isPos,
            }}
          />
        )}
      </ProfilePanel>
    </>
  );
}

/** The profile of a colleague and their shop, or only the user name if it isn't public. */
export default function ProfileSelected() {
  const { t } = useTexts();
  const { page } = useProfilePage();
  const { idmember, idstore_pos } = useParams(ROUTES.APP.PROFILE.SELECTED);
  const held = useAppSelector(memberSelector);
  const member = held?.id === idmember ? held : null;
  const isPublic = member?.type === PROFILE_MODE.PUBLIC;
  return (
    <AppLayout
      name="onboarding_bubbles_profile_title"
      {...page}
      isFlex={!isPublic}
      onClose={isPublic ? () => back() : undefined}
      onBack={isPublic ? undefined : () => back()}
    >
      {isPublic && <PublicProfile key={idmember} member={member} idstore_pos={idstore_pos} />}
      {member && !isPublic && <ProfileUnauthorized name={member.username} />}
      {!member && <EmptyState text={t('common_gone')} />}
    </AppLayout>
  );
}
