import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { Card } from '@/components/common/Card';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useIsNarrow } from '@/components/layout/useIsNarrow';
import { useTexts } from '@/localization/useTexts';
import { isShop } from '@/records/pos';
import type { RankingEntry } from '@/records/ranking';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { colors, fonts } from '@/theme/theme';
import { numberWithSpaces } from '@/utils/numbers';
import { MonthsWon } from './MonthsWon';
import { memberName } from './memberName';
import { RankBadge } from './RankBadge';
import { type RankingColors, useRankingColors } from './rankingColors';
import { ShopPicture } from './ShopCard';
import { useIsOpening } from './useOpenMember';

export type RankingCardProps = {
  entry: RankingEntry;
  /** The fixed row of the member or their shop, with the rank at its end. */
  isCurrent?: boolean;
  /** The member's own row within the list. */
  isOwn?: boolean;
  /** The ranking counts referred colleagues, not points. */
  isOfSponsors?: boolean | undefined;
  onPress?: (() => void) | undefined;
};

/** A row of a ranking: rank, name and points. */
export function RankingCard({ entry, isCurrent = false, isOwn, ...props }: RankingCardProps) {
  const { isOfSponsors, onPress } = props;
  // Members recognise their own row; leave the room to the name.
  const hidesPicture = useIsNarrow() && isCurrent;
  const look = useRankingColors(entry.ranking, isCurrent);
  const badge = entry.ranking > 0 && <RankBadge ranking={entry.ranking} color={look.badge} />;
  return (
    <View style={styles.row}>
      {!isCurrent && badge}
      <Card
        horizontal
        namedByContent
        onPress={onPress}
        backgroundColor={look.background}
        style={[
          styles.card,
          !isCurrent && styles.wrapping,
          isOwn && { boxShadow: `${shades.cardShadow}, inset 0 0 0 2px ${look.edge}` },
        ]}
      >
        {!hidesPicture && <Picture entry={entry} />}
        <Names entry={entry} look={look} isCurrent={isCurrent} isOfSponsors={isOfSponsors} />
        {!isOfSponsors && <Points entry={entry} look={look} />}
        {isCurrent && badge}
      </Card>
    </View>
  );
}

type PartProps = { entry: RankingEntry; look: RankingColors };

function Picture({ entry }: { entry: RankingEntry }) {
  const isOpening = useIsOpening(isShop(entry) ? undefined : entry.id);
  if (isShop(entry)) return <ShopPicture size={PICTURE} />;
  return <Avatar normalSize size={PICTURE} source={entry.avatar} loading={isOpening} label="" />;
}

type NamesProps = PartProps & Pick<RankingCardProps, 'isCurrent' | 'isOfSponsors'>;

function Names({ entry, look, isCurrent, isOfSponsors }: NamesProps) {
  const isOfShop = isShop(entry);
  return (
    <View style={styles.names}>
      {/* Two lines at most: this fixed row must not hide the others. */}
      <Text numberOfLines={isCurrent ? 2 : undefined} style={[styles.name, { color: look.title }]}>
        {isOfShop ? entry.name : memberName(entry)}
      </Text>
      {isOfShop ? (
        <View style={styles.stars}>
          <MonthsWon
            count={entry.stars}
            size={13}
            color={entry.ranking === 1 ? look.title : colors.defi}
          />
        </View>
      ) : isOfSponsors ? (
        <SponsorCount entry={entry} look={look} />
      ) : (
        <Text numberOfLines={2} fit={false} style={[styles.more, { color: look.subtitle }]}>
          {entry.store.name}
        </Text>
      )}
    </View>
  );
}

function Points({ entry, look }: PartProps) {
  const { t } = useTexts();
  const level = isShop(entry) ? undefined : entry.level.id;
  const code = useAppSelector(
    (state) => selectLaunch(state).levels?.find(({ id }) => id === level)?.code,
  );
  const figure = { fontSize: 12, level: 0, textAlign: 'right' } as const;
  return (
    <View style={styles.points}>
      {entry.rank_xp !== null && (
        <Title {...figure} color={look.xp} label={`${numberWithSpaces(entry.rank_xp)} XP`} />
      )}
      {isShop(entry) && (
        <Text style={[styles.more, { color: look.subtitle }]}>
          {t('battle_shop_membre', { count: entry.members_length || 0 })}
        </Text>
      )}
      {code && (
        <Title {...figure} color={look.level} label={`${t('battle_players_level')} ${code}`} />
      )}
    </View>
  );
}

function SponsorCount({ entry, look }: PartProps) {
  const { t } = useTexts();
  if (isShop(entry) || entry.xp === null) return null;
  const { sponsor } = entry;
  const word = t(sponsor > 1 ? 'sponsor_rank_referrer_plr' : 'sponsor_rank_referrer_sng');
  return <Text style={[styles.brought, { color: look.xp }]}>{`${sponsor} ${word}`}</Text>;
}

const PICTURE = 36;

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 4, marginVertical: 4 },
  card: { alignItems: 'center', flex: 1, gap: 8, paddingHorizontal: 10, paddingVertical: 8 },
  // With enlarged text the points wrap below the name, so that its words stay whole.
  wrapping: { flexWrap: 'wrap' },
  names: { flexBasis: 60, flexGrow: 1, flexShrink: 1, gap: 1 },
  name: { fontFamily: fonts.gilroy.bold, fontSize: 15, lineHeight: 18 },
  stars: { alignItems: 'flex-start' },
  more: { fontSize: 12, lineHeight: 15 },
  points: { alignItems: 'flex-end' },
  brought: { fontFamily: fonts.gilroy.bold, fontSize: 13, lineHeight: 17 },
});
