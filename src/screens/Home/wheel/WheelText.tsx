import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import type { RawPrize } from '@/records/feed';
import { textOf } from '@/records/values';
import { fonts } from '@/theme/theme';
import { pointsOf } from './pointsOf';

type WheelTextProps = { won: RawPrize | undefined; color: string };

/** Tells the member to turn the wheel, then to meet its challenge. A present needs neither. */
export function WheelText({ won, color }: WheelTextProps) {
  const { t } = useTexts();
  const isGift = won?.code === 'members_rewards';
  const heading = isGift ? 'home_wheel_completed_title' : 'home_wheel_instruction_title';

  function gift({ reward, title }: RawPrize, points: string | undefined) {
    const words = t('home_wheel_completed_rewards', { xp: reward?.xp ?? 0 });
    // A company's text may name the points itself.
    return points && words.includes(String(reward.xp))
      ? words
      : `${words} ${points ?? textOf(title)}`;
  }

  const next = isGift ? gift(won, pointsOf(won)) : t('home_wheel_instruction_description');
  return (
    <View style={styles.words}>
      {won && <Text style={[styles.heading, { color }]}>{t(heading)}</Text>}
      <Text style={[styles.text, { color }]}>{won ? next : t('home_wheel_description')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // Height of the longer text, so that the wheel doesn't move.
  words: { gap: 4, justifyContent: 'center', maxWidth: 420, minHeight: 66, paddingHorizontal: 20 },
  heading: { fontFamily: fonts.gilroy.black, fontSize: 18, textAlign: 'center' },
  text: { fontSize: 15, lineHeight: 20, textAlign: 'center' },
});
