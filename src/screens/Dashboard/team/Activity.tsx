import { StyleSheet, View } from 'react-native';
import { EmptyState } from '@/components/common/EmptyState';
import { GUTTER, TILE_GAP } from '@/components/layout/measures';
import { SectionHeader } from '@/components/molecules/SectionHeader';
import { PROFILE_MODE } from '@/constants/enums';
import { useTexts } from '@/localization/useTexts';
import type { TeamMember } from '@/records/managerStats';
import { pictures } from '@/theme/pictures';
import { ActivityCard } from './ActivityCard';

/** How far a colleague has come in each group of the catalogue. */
export function Activity({ member }: { member: TeamMember | undefined }) {
  const { t } = useTexts();
  if (!member) {
    return <EmptyState picture={pictures.shop} text={t('DBManager_user_nobody')} />;
  }
  if (member.type !== PROFILE_MODE.PUBLIC) {
    return (
      <EmptyState
        picture={pictures.profile[member.type]}
        text={t('DBManager_user_activityAnonymous')}
      />
    );
  }
  if (!member.activity.length) {
    return <EmptyState picture={pictures.wheel_lesson} text={t('DBManager_user_activityNo')} />;
  }
  return (
    <>
      <SectionHeader title={t('DBManager_teamActivity_title')} />
      <View style={styles.cards}>
        {member.activity.map((group) => (
          <ActivityCard key={group.name} {...group} />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ cards: { gap: TILE_GAP, paddingHorizontal: GUTTER } });
