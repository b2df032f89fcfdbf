import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { PressableFrame } from '@/components/common/PressableFrame';
import { Text } from '@/components/common/Text';
import { memberName } from '@/components/Members/memberName';
import { useIsOpening, useOpenMember } from '@/components/Members/useOpenMember';
import { useTexts } from '@/localization/useTexts';
import type { RankedMember } from '@/records/ranking';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { numberWithSpaces } from '@/utils/numbers';

const { first, others } = pictures.ranking.podium;

/** From left to right. */
const PLACES = [
  { at: 1, label: 'ranking_second', color: colors.silver, step: first, avatar: 60, fontSize: 14 },
  { at: 0, label: 'ranking_first', color: colors.gold, step: others, avatar: 80, fontSize: 18 },
  { at: 2, label: 'ranking_third', color: colors.bronze, step: first, avatar: 60, fontSize: 14 },
] as const;

/** Its height. */
const STEP = 125;

type Place = (typeof PLACES)[number];

/** The best three. A place that nobody holds yet shows its step alone. */
export function RankingPodium({ members, on }: { members: readonly RankedMember[]; on: string }) {
  return (
    <View style={styles.podium}>
      {PLACES.map((place) => (
        <Column key={place.at} place={place} member={members[place.at]} on={on} />
      ))}
    </View>
  );
}

type ColumnProps = { place: Place; member: RankedMember | undefined; on: string };

function Column({ place, member, on }: ColumnProps) {
  const { t } = useTexts();
  const openMember = useOpenMember();
  const { height } = useWindowDimensions();
  // On a small phone there must be room for those who follow.
  const scale = height < 700 ? 0.6 : 1;
  return (
    <PressableFrame
      namedByContent
      activeOpacity={0.7}
      onPress={member && (() => openMember(member))}
      style={styles.column}
    >
      {member && <Winner place={place} member={member} scale={scale} on={on} />}
      <View style={[styles.step, { height: STEP * scale }]}>
        <Image source={place.step} contentFit="contain" style={styles.picture} />
        <Text style={[styles.label, { color: place.color, fontSize: 35 * Math.max(scale, 0.8) }]}>
          {t(place.label)}
        </Text>
      </View>
    </PressableFrame>
  );
}

function Winner({
  place,
  member,
  scale,
  on,
}: ColumnProps & { member: RankedMember; scale: number }) {
  const { t } = useTexts();
  const brand = useBrand();
  const isOpening = useIsOpening(member.id);
  const code = useAppSelector(
    (state) => selectLaunch(state).levels?.find(({ id }) => id === member.level.id)?.code,
  );
  const xp = legible(
    brand((s) => s.user.generic.xp, colors.defi),
    on,
    4.5,
  );
  const fontSize = place.fontSize === 18 ? 14 : 12;
  return (
    <>
      <Avatar
        normalSize
        label=""
        size={place.avatar * Math.max(scale, 0.7)}
        source={member.avatar}
        loading={isOpening}
      />
      <Text style={[styles.name, { color: legible(colors.white, on), fontSize: place.fontSize }]}>
        {memberName(member)}
      </Text>
      {member.rank_xp ? (
        <Text style={[styles.line, { color: xp, fontSize }]}>
          {`${numberWithSpaces(member.rank_xp)} XP`}
        </Text>
      ) : null}
      {code && (
        <Text style={[styles.line, { color: legible(colors.white, on), fontSize }]}>
          {t('ranking_level', { lvl: code })}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  podium: { alignItems: 'flex-end', flexDirection: 'row', gap: 6 },
  column: { alignItems: 'center', flex: 1, gap: 2 },
  name: { fontFamily: fonts.gilroy.bold, maxWidth: '100%', textAlign: 'center' },
  line: { textAlign: 'center' },
  // On a small phone its lower part is out of sight.
  step: { alignSelf: 'stretch', justifyContent: 'center', marginTop: 6, overflow: 'hidden' },
  picture: { height: STEP, left: 0, opacity: 0.4, position: 'absolute', right: 0, top: 0 },
  label: { fontFamily: fonts.gilroy.black, textAlign: 'center' },
});
