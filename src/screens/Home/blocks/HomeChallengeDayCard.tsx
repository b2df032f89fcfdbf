import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { GUTTER, MAX_WIDTH } from '@/components/layout/measures';
import { useIsNarrow } from '@/components/layout/useIsNarrow';
import { useTexts } from '@/localization/useTexts';
import type { FeedData } from '@/records/feed';
import { isYes } from '@/records/values';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import type { Block } from './blocks';
import { HomeCard } from './HomeCard';
import { useDayCountdown } from './useDayCountdown';

type Won = NonNullable<FeedData['challenge_wheel']['achievement']>;

/** The server sends an empty record, or none, until the wheel has been turned today. */
function wonToday({ data }: Block<'challenge_wheel'>): Won | null {
  const won = data?.achievement;
  return won && Object.keys(won).length > 0 ? won : null;
}

function Countdown({ won, color }: { won: Won; color: string }) {
  const clock = useDayCountdown();
  const { xp, code } = won.reward ?? {};
  const reward = code !== 'wallet_multiplicator' && xp > 0 ? ` ${xp}XP` : '';
  return (
    <View style={styles.compact}>
      <Image source={pictures.wheelOfFortune} contentFit="contain" style={styles.smallWheel} />
      <View style={styles.words}>
        <Text style={[styles.clock, { color }]}>{clock}</Text>
        <Text
          numberOfLines={2}
          style={[styles.challenge, { color }]}
        >{`${won.title ?? ''}${reward}`}</Text>
      </View>
    </View>
  );
}

function Invitation({ won, color }: { won: Won | null; color: string }) {
  const { t } = useTexts();
  const isNarrow = useIsNarrow();
  const card = Math.min(useWindowDimensions().width, MAX_WIDTH) - 2 * GUTTER;
  const heading = `${t('home_challenge_title')}\n${t('home_bonus_description')}`;
  return (
    <View style={styles.full}>
      <View style={styles.words}>
        <Title
          label={won ? t('home_bonus_of_day_wait_titre') : heading}
          fontSize={isNarrow ? 18 : won ? 20 : 23}
          room={card - BESIDE_WORDS - (isNarrow ? SMALL : LARGE)}
          color={color}
          textAlign="left"
        />
        <Text style={[styles.text, { color }]}>
          {won ? won.title : t('home_bonus_of_day_description')}
        </Text>
        <View style={styles.link}>
          <Text numberOfLines={2} style={[styles.linkText, { color }]}>
            {t(won ? 'home_bonus_of_day_wait_bt' : 'home_bonus_of_day_link')}
          </Text>
          {!won && <Icon name="arrow-right" size={16} color={color} />}
        </View>
      </View>
      <View style={styles.wheel}>
        <Image
          source={pictures.wheelOfFortune}
          contentFit="contain"
          style={isNarrow ? styles.smallWheel : styles.largeWheel}
        />
        {!isNarrow && <Image source={pictures.coins} contentFit="contain" style={styles.coins} />}
      </View>
    </View>
  );
}

type HomeChallengeDayCardProps = {
  block: Block<'challenge_wheel'>;
  onPress: () => unknown;
  onClose: (() => void) | undefined;
};

/**
 * Invites the member to turn the wheel of the day, then shows its challenge with the time left, and
 * at last that it is completed.
 */
export function HomeChallengeDayCard({ block, onPress, onClose }: HomeChallengeDayCardProps) {
  const backgroundColor = useBrand()((s) => s.home.defis_jour.backgroundColor, colors.defi);
  const color = legible(colors.black, backgroundColor, 4.5);
  const won = wonToday(block);
  const isDone = isYes(won?.completed);
  const frame = { backgroundColor, onClose };
  if (won && (!isDone || won.code === 'members_rewards')) {
    return (
      <HomeCard {...frame} height={65}>
        <Countdown won={won} color={color} />
      </HomeCard>
    );
  }
  return (
    <HomeCard {...frame} namedByContent waits onPress={isDone ? undefined : onPress} height={200}>
      <Invitation won={won} color={color} />
    </HomeCard>
  );
}

/** Sizes of the wheel's picture. */
const [SMALL, LARGE] = [64, 110];
/** Width of the card's padding and of the gap beside the wheel. */
const BESIDE_WORDS = 50;

const styles = StyleSheet.create({
  compact: { alignItems: 'center', flexDirection: 'row', gap: 12, padding: 10 },
  smallWheel: { height: SMALL, width: SMALL },
  clock: { fontFamily: fonts.montserrat, fontSize: 22, lineHeight: 27 },
  challenge: { fontFamily: fonts.gilroy.bold, fontSize: 14, lineHeight: 18 },
  full: { alignItems: 'center', flexDirection: 'row', flexGrow: 1, gap: 10, padding: 20 },
  words: { flex: 1, gap: 10 },
  text: { fontSize: 14, lineHeight: 20 },
  link: { alignItems: 'center', flexDirection: 'row', gap: 5 },
  linkText: { flexShrink: 1, fontFamily: fonts.gilroy.bold, fontSize: 14 },
  wheel: { alignItems: 'center' },
  largeWheel: { height: LARGE, width: LARGE },
  coins: { height: 50, marginTop: -22, width: 74 },
});
