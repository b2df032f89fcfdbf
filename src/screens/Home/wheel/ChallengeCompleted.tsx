import { StyleSheet, View } from 'react-native';
import { AutoSizeTitle } from '@/components/common/AutoSizeTitle';
import { Image } from '@/components/common/Image';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import type { RawPrize } from '@/records/feed';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';
import { pointsOf } from './pointsOf';
import { WheelCoins } from './WheelCoins';

type ChallengeCompletedProps = { won: RawPrize | undefined; color: string };

/** The completed challenge of the day, and the points won. */
export function ChallengeCompleted({ won, color }: ChallengeCompletedProps) {
  const { t } = useTexts();
  const points = won && pointsOf(won);
  return (
    <View style={styles.page}>
      <WheelCoins />
      <Title
        label={t('home_wheel_completed_title')}
        fontSize={40}
        color={color}
        level={1}
        adjustsFontSizeToFit
        style={styles.title}
      />
      <Text style={[styles.text, { color }]}>{t('home_wheel_completed_description')}</Text>
      <View style={styles.box}>
        <Image source={pictures.wheel_tooltip} style={styles.picture} />
        {won?.title && <AutoSizeTitle label={won.title} />}
      </View>
      {points && (
        <>
          <Text style={[styles.text, { color }]}>
            {t('home_wheel_completed_rewards', { xp: won.reward.xp })}
          </Text>
          <Text style={styles.points}>{`+ ${points}`}</Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', flexGrow: 1, gap: 20, justifyContent: 'center', padding: 30 },
  // Room for the last letter, which overhangs its line.
  title: { maxWidth: '100%', paddingHorizontal: 6 },
  text: { lineHeight: 23, maxWidth: 320, textAlign: 'center' },
  box: {
    alignItems: 'center',
    backgroundColor: shades.milk,
    borderRadius: 20,
    gap: 12,
    maxWidth: '100%',
    padding: 24,
    width: 280,
  },
  picture: { height: 96, width: 96 },
  points: {
    backgroundColor: colors.challenge,
    borderRadius: 14,
    color: colors.white,
    fontFamily: fonts.montserrat,
    fontSize: 22,
    paddingHorizontal: 20,
    paddingVertical: 10,
  },
});
