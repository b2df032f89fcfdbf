import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/common/Avatar';
import { HtmlText } from '@/components/common/HtmlText';
import { Pressable } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import type { TeamMember } from '@/records/managerStats';
import { colors, fonts, theme } from '@/theme/theme';
import { type Measures, portraitMotion } from './measures';

type MemberPortraitProps = {
  member: TeamMember;
  /** Its place in the row. */
  at: number;
  /** How far the row has been scrolled. */
  offset: Animated.Value;
  measures: Measures;
  onPress: () => unknown;
  /** Lies on the upper corner. */
  corner?: ReactNode;
};

/** A colleague in the row of the team: the nearer to its front, the larger. */
export function MemberPortrait({ member, at, offset, measures, ...props }: MemberPortraitProps) {
  const { onPress, corner } = props;
  const { t } = useTexts();
  const { slot, width, height } = measures;
  const { firstname, lastname, type, picture } = member;
  const names = [firstname, lastname].filter(Boolean);
  const fontSize = names.some(({ length }) => length > LONG) ? 15 : 20;
  return (
    <View style={{ width: slot }}>
      <Animated.View style={[styles.front, { width }, portraitMotion(offset, at * slot, measures)]}>
        <Pressable namedByContent waits onPress={onPress} style={[styles.card, { height }]}>
          <Avatar
            normalSize
            size={0.4 * (slot + 60)}
            source={picture}
            backgroundColor={colors.inactive}
          />
          <View style={styles.name}>
            {names.map((word) => (
              <Text
                key={word}
                oneLine
                maxFontSizeMultiplier={1.2}
                style={[styles.word, { fontSize }]}
              >
                {word}
              </Text>
            ))}
          </View>
          <HtmlText format="markdown" style={styles.status}>
            {t('DBManager_user_statut', { value: t(`home_mode_${type}`) })}
          </HtmlText>
        </Pressable>
        {corner}
      </Animated.View>
    </View>
  );
}

/** So many letters of a name still stand in one line. */
const LONG = 14;

const styles = StyleSheet.create({
  front: { transformOrigin: 'left center' },
  card: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: 20,
    boxShadow: theme.shadow,
    gap: 8,
    justifyContent: 'center',
    paddingHorizontal: 10,
  },
  name: { alignItems: 'center', maxWidth: '100%' },
  word: { fontFamily: fonts.gilroy.bold, lineHeight: 24 },
  status: { fontSize: 14, textAlign: 'center' },
});
