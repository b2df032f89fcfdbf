/*
 * Draws one line of the ranking: a badge with the place, then a card with the member's avatar,
 * name, shop and score. The first place stands out by the selection colour, the reader's own row
 * by an outline, and one row can have both. The score arrives as finished text, so nothing is
 * calculated here.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { Card } from '@/components/common/Card';
import { legible } from '@/components/common/legible';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { GUTTER } from '@/components/layout/measures';
import { RankBadge } from '@/components/Members/RankBadge';
import { PROFILE_MODE } from '@/constants/enums';
import { fullName } from '@/records/member';
import type { RawTeamChallengeDetail } from '@/records/teamChallenge';
import { colors, fonts } from '@/theme/theme';
import { useChallengeLook } from '../frame/useChallengeLook';

type Member = RawTeamChallengeDetail['members'][number];

type ScoreRowProps = {
  /**
   * Counted from 1, since 1 is what marks the winner's row.
   */
  place: number;
  /** Undefined if the answer has no details of the member. */
  member: Member | undefined;
  isOwn: boolean;
  score: string;
};

/** Members who aren't public appear by user name. */
const nameOf = (member: Member) =>
  member.type === PROFILE_MODE.PUBLIC ? fullName(member) : member.username;

/** A place in the ranking of a challenge. */
export function ScoreRow({ place, member, isOwn, score }: ScoreRowProps) {
  const { selection } = useChallengeLook();
  const isFirst = place === 1;
  // Badge and card share the selection colour in first place. The text colour is worked out from
  // the result, as the same dark text might not be readable on both backgrounds.
  const backgroundColor = isFirst ? selection : colors.white;
  const color = legible(colors.profil, backgroundColor, 4.5);
  // The outline is an inset shadow, so it takes no space and the own row stays aligned with the
  // others. It repeats the card's shadow because a new boxShadow replaces the old one instead of
  // adding to it. Without member details the row still shows its place and score, with no name or
  // shop.
  return (
    <View style={styles.row}>
      <RankBadge ranking={place} color={isFirst ? selection : undefined} />
      <Card
        horizontal
        backgroundColor={backgroundColor}
        style={[
          styles.card,
          isOwn && { boxShadow: `${shades.cardShadow}, inset 0 0 0 2px ${colors.profil}` },
        ]}
      >
        <Avatar normalSize size={40} source={member?.picture} />
        <View style={styles.words}>
          <View style={styles.names}>
            {member && <Text style={[styles.name, { color }]}>{nameOf(member)}</Text>}
            {member?.pos ? <Text style={[styles.shop, { color }]}>{member.pos}</Text> : null}
          </View>
          <Text style={[styles.score, { color }]}>{score}</Text>
        </View>
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 4,
    paddingBottom: 10,
    paddingHorizontal: GUTTER,
  },
  card: { alignItems: 'center', flex: 1, gap: 10, minHeight: 60, padding: 10 },
  // The score wraps below the names if there is no room beside them, so that no word breaks.
  words: { alignItems: 'center', columnGap: 10, flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  names: { flexGrow: 1, flexShrink: 1 },
  name: { fontFamily: fonts.gilroy.bold, fontSize: 15, lineHeight: 19 },
  shop: { fontSize: 12, lineHeight: 16 },
  score: {
    fontFamily: fonts.gilroy.bold,
    fontSize: 13,
    lineHeight: 17,
    marginLeft: 'auto',
    textAlign: 'right',
  },
});
