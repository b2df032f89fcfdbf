import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from '@/components/common/Image';
import { useCountUp } from '@/components/common/useCountUp';
import { ProgressAvatar } from '@/components/molecules/ProgressAvatar';
import { useTexts } from '@/localization/useTexts';
import type { Level } from '@/records/level';
import { type LevelPoints, levelPercent } from '@/records/levelPercent';
import { type Profile, profileGenerator } from '@/records/profile';
import type { StoreSettings } from '@/records/settings/storeSettings';
import { colors } from '@/theme/theme';
import { type Brand, brandOf, useBrand } from '@/theme/useBrand';
import { numberWithSpaces } from '@/utils/numbers';
import { PortraitCard } from './PortraitCard';

type UserCardProps = {
  member: Profile;
  level: Level | null | undefined;
  /** The member's points, and those needed for the next level. */
  points?: LevelPoints | null | undefined;
  /** The picture with which the manager praises the member. */
  like?: string | null | undefined;
  onLevelDetails?: (() => void) | undefined;
  style?: StyleProp<ViewStyle>;
};

/** The member at the top of a profile. */
export const UserCard = (props: UserCardProps) => <BrandedCard {...props} brand={useBrand()} />;

const nobody: Profile = { ...profileGenerator(null), username: '' };

/** `UserCard` in the colours of another company; without a member, all numbers are 0. */
export const StatCard = ({ settings, member = nobody, ...props }: StatCardProps) => (
  <BrandedCard {...props} member={member} brand={brandOf(settings)} />
);

type StatCardProps = Omit<UserCardProps, 'member' | 'like'> & {
  member?: Profile;
  settings: StoreSettings;
};

function BrandedCard({ member, level, points, like, brand, ...props }: BrandedCardProps) {
  const { t } = useTexts();
  const { avatar, firstname, lastname, fullname, username, store, stats } = member;
  const { total, win, lost } = stats.battle;
  // `points` are newer than the statistics, as more of the server's answers contain them.
  const xp = useCountUp(points?.xp || stats.total.xp || 0, 0);
  const percent = useCountUp(levelPercent(points), 0);
  return (
    <PortraitCard
      picture={
        avatar ? (
          <View>
            <ProgressAvatar
              normalSize
              size={120}
              source={avatar}
              percent={percent}
              borderWidth={6}
              color={brand((s) => s.user.current.avatar.ring, colors.defi)}
              shadowColor={colors.tags}
              containerStyle={styles.disc}
            />
            {like && <Image source={like} contentFit="contain" style={styles.like} />}
          </View>
        ) : undefined
      }
      name={firstname && lastname ? fullname : username}
      nameColor={brand((s) => s.profile.color.info_1 || s.battle.color.username, colors.challenge)}
      place={store.name}
      city={store.city}
      level={level}
      levelColor={brand((s) => s.profile.color.info_2 || s.battle.color.level, colors.defi)}
      onLevelDetails={props.onLevelDetails}
      figures={[
        { key: 'xp', value: numberWithSpaces(Math.round(xp)), label: 'XP' },
        { key: 'level', value: level?.code || 'N/A', label: t('home_level') },
        { key: 'rank', value: stats.rank.inStore || 0, label: t('ranking_label') },
      ]}
      battles={{
        text: t('battle_stats_counter', { count: total || 0 }),
        win: win || 0,
        lost: lost || 0,
      }}
      style={props.style}
    />
  );
}

type BrandedCardProps = UserCardProps & { brand: Brand };

const styles = StyleSheet.create({
  disc: { backgroundColor: colors.white, borderRadius: 70 },
  like: { bottom: -5, height: 40, position: 'absolute', right: -5, width: 40 },
});
