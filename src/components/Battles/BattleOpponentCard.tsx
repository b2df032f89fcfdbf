import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { Image } from '@/components/common/Image';
import { Title } from '@/components/common/Title';
import { memberName } from '@/components/Members/memberName';
import { PortraitCard } from '@/components/Members/PortraitCard';
import { ROUTES } from '@/constants/routes';
import { useTexts } from '@/localization/useTexts';
import { go } from '@/navigation/navigate';
import type { Opponent } from '@/records/opponent';
import type { Pos, RawPos } from '@/records/pos';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { pictures } from '@/theme/pictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { numberWithSpaces } from '@/utils/numbers';

type BattleOpponentCardProps = {
  /** A member or a shop. */
  item: Opponent | Pos;
  /** The opposing shop of a battle that is under way. */
  pos_opponent?: RawPos | null;
  style?: StyleProp<ViewStyle>;
};

/** An opponent before a battle, and how the earlier ones against them went. */
export function BattleOpponentCard({ item, pos_opponent, style }: BattleOpponentCardProps) {
  const { t } = useTexts();
  const brand = useBrand();
  const levels = useAppSelector((state) => selectLaunch(state).levels);
  const isMember = 'username' in item;
  const level = isMember ? levels?.find(({ id }) => id === item.level.id) : undefined;
  const { battle, ranking } = item.stats;
  const name = isMember ? memberName(item) : item.name;
  const called = isMember ? item.firstname || item.username : (pos_opponent?.pos ?? item.name);
  return (
    <View style={style}>
      <PortraitCard
        picture={
          <Avatar
            normalSize
            size={122}
            source={
              isMember ? item.avatar : brand((s) => s.general.pos.illustration, pictures.shop)
            }
            backgroundColor={brand((s) => s.general.pos.others, colors.challenge)}
          />
        }
        name={name}
        nameColor={brand(
          (s) => s.battle.color.username || s.profile.color.info_1,
          colors.challenge,
        )}
        place={isMember ? item.store.name : item.city}
        city={isMember ? item.store.city : undefined}
        level={level}
        levelColor={brand((s) => s.battle.color.level || s.profile.color.info_2, colors.defi)}
        onLevelDetails={level && (() => go(ROUTES.APP.PROFILE.LEVEL, { level }))}
        note={
          !isMember && item.members_length > 0
            ? t('profile_members_count', { count: item.members_length })
            : undefined
        }
        figures={[
          [numberWithSpaces(item.xp || 0), 'XP'],
          ...(level?.code ? [[t('home_level'), level.code]] : []),
          [t('ranking_label'), ranking.inStore || '-'],
        ]}
        battles={{
          text: t('profile_battles_count', { count: battle.total || 0 }),
          win: battle.win ?? '-',
          lost: battle.lost ?? '-',
        }}
      />
      <Title
        fontSize={16}
        color={brand((s) => s.battle.color.texte, colors.black)}
        label={t(isMember ? 'battle_review' : 'battle_review_plural', { name: called })}
        style={styles.review}
      />
      <View style={styles.versus}>
        {/* What they lost, the member won. */}
        <Versus count={battle.versus.lost} picture={pictures.battles.crown} />
        <Versus count={battle.versus.win} picture={pictures.battles.flag} />
      </View>
    </View>
  );
}

function Versus({ count, picture }: { count: number | undefined; picture: number }) {
  return (
    <View style={styles.disc}>
      <Title level={0} color={colors.grey} label={String(count || '-')} />
      <Image source={picture} contentFit="contain" style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  review: { marginTop: 20 },
  versus: { flexDirection: 'row', gap: 20, justifyContent: 'center', marginTop: 20 },
  disc: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: 40,
    flexDirection: 'row',
    gap: 6,
    height: 80,
    justifyContent: 'center',
    minWidth: 80,
    paddingHorizontal: 12,
  },
  picture: { height: 30, width: 30 },
});
