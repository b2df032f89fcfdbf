import { StyleSheet, View } from 'react-native';
import { IconLink } from '@/components/common/IconLink';
import { PaginationButton } from '@/components/common/PaginationButton';
import { GUTTER } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import type { User } from '@/records/member';
import { colors } from '@/theme/theme';
import { SectionTitle } from '../cards/SectionTitle';
import { ProfileMemberCard } from './ProfileMemberCard';

/** Colleagues shown at first, and added by each press. */
export const STEP = 4;

type ProfileMembersProps = {
  title: string;
  members: readonly User[];
  /** The member whose profile it is, left out of the list. */
  without: number;
  /** Number of colleagues shown. The page keeps it, so that changing tabs doesn't reset it. */
  limit: number;
  setLimit: (limit: number) => void;
  onOpen?: (member: User) => unknown;
  /** Leads to the requests to add or take out a colleague. */
  onManage?: (() => void) | undefined;
};

/** The members of a shop. */
export function ProfileMembers({ members, without, limit, ...props }: ProfileMembersProps) {
  const { title, setLimit, onOpen, onManage } = props;
  const { t } = useTexts();
  const colleagues = members.filter(({ id }) => id !== without);
  if (colleagues.length === 0 && !onManage) return null;
  return (
    <View>
      <SectionTitle>{title}</SectionTitle>
      <View style={styles.rows}>
        {colleagues.slice(0, limit).map((member) => (
          <ProfileMemberCard key={member.id} member={member} onPress={onOpen} />
        ))}
        {colleagues.length > limit && <PaginationButton onPress={() => setLimit(limit + STEP)} />}
        {onManage && (
          <IconLink
            label={t('profile_members_add_delete')}
            iconName="arrow-right"
            color={colors.grey}
            onPress={onManage}
            textStyle={styles.manage}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 20, marginHorizontal: GUTTER, marginTop: 10 },
  manage: { fontSize: 14 },
});
