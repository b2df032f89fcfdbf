import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { useBackground } from '@/components/common/background';
import { BOLD_LETTER, fittingFontSize } from '@/components/common/fittingFontSize';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { PressableFrame } from '@/components/common/PressableFrame';
import { Text } from '@/components/common/Text';
import { useIsSmall } from '@/components/layout/useIsSmall';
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

const side = { step: first, avatar: 60, name: 14, line: 12 };

/** The podium's places from left to right. */
const PLACES = [
  { ...side, at: 1, label: 'ranking_second', color: colors.silver },
  {
    at: 0,
    label: 'ranking_first',
    color: colors.gold,
    step: others,
    avatar: 80,
    name: 18,
    line: 14,
  },
  { ...side, at: 2, label: 'ranking_third', color: colors.bronze },
] as const;

/** Heights of a step, and of the text above the winner's. */
const STEP = 125;
const WORDS = 72;

const GAP = 6;

/** The best three. A place that is still free only shows its step. */
export function RankingPodium({ members }: { members: readonly RankedMember[] }) {
  // Smaller on small phones, to leave room for the rows below.
  const scale = useIsSmall() ? 0.65 : 1;
  return (
    // Reserves the height of a winner, so that nothing moves when they appear.
    <View style={[styles.podium, { minHeight: WORDS + (80 + STEP) * scale }]}>
      {PLACES.map((place) => (
        <Column key={place.at} place={place} member={members[place.at]} scale={scale} />
      ))}
    </View>
  );
}

type ColumnProps = {
  place: (typeof PLACES)[number];
  member: RankedMember | undefined;
  scale: number;
};

function Column({ place, member, scale }: ColumnProps) {
  const { t } = useTexts();
  const openMember = useOpenMember();
  const color = legible(place.color, useBackground());
  const isOpening = useIsOpening(member?.id);
  return (
    <PressableFrame
      namedByContent
      activeOpacity={0.7}
      onPress={member && (() => openMember(member))}
      style={styles.column}
    >
      {member && (
        <>
          <Avatar
            normalSize
            label=""
            size={place.avatar * scale}
            source={member.avatar}
            loading={isOpening}
          />
          <Winner place={place} member={member} />
        </>
      )}
      <View style={[styles.step, { height: STEP * scale }]}>
        <Image source={place.step} contentFit="contain" style={styles.picture} />
        <Text style={[styles.label, { color, fontSize: 35 * scale }]}>{t(place.label)}</Text>
      </View>
    </PressableFrame>
  );
}

type WinnerProps = Pick<ColumnProps, 'place'> & { member: RankedMember };

function Winner({ place, member }: WinnerProps) {
  const { t } = useTexts();
  const brand = useBrand();
  const code = useAppSelector(
    (state) => selectLaunch(state).levels?.find(({ id }) => id === member.level.id)?.code,
  );
  const background = useBackground();
  const textColor = legible(colors.white, background, 4.5);
  // The company chose this colour for white cards: make it legible here.
  const xp = legible(
    brand((s) => s.user.generic.xp, colors.defi),
    background,
    4.5,
  );
  const name = memberName(member);
  const room = (useWindowDimensions().width - 2 * GAP) / 3;
  const fontSize = fittingFontSize(name, place.name, room, BOLD_LETTER);
  const line = [styles.line, { color: textColor, fontSize: place.line }];
  return (
    <>
      <Text style={[styles.name, { color: textColor, fontSize }]}>{name}</Text>
      {member.rank_xp ? (
        <Text style={[line, { color: xp }]}>{`${numberWithSpaces(member.rank_xp)} XP`}</Text>
      ) : null}
      {code && <Text style={line}>{t('ranking_level', { lvl: code })}</Text>}
    </>
  );
}

const styles = StyleSheet.create({
  podium: { alignItems: 'flex-end', flexDirection: 'row', gap: GAP },
  column: { alignItems: 'center', flex: 1, gap: 2 },
  name: { fontFamily: fonts.gilroy.bold, lineHeight: 22, maxWidth: '100%', textAlign: 'center' },
  line: { lineHeight: 18, textAlign: 'center' },
  // On small phones the picture's lower part is cut off.
  step: { alignSelf: 'stretch', justifyContent: 'center', marginTop: 6, overflow: 'hidden' },
  picture: { height: STEP, left: 0, opacity: 0.4, position: 'absolute', right: 0, top: 0 },
  label: { fontFamily: fonts.gilroy.black, textAlign: 'center' },
});
