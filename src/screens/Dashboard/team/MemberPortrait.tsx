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
  /** The colleague's index in the row. */
  at: number;
  /** How far the row has been scrolled. */
  offset: Animated.Value;
  measures: Measures;
  onPress: () => unknown;
  /** Element over the portrait's upper corner. */
  corner?: ReactNode;
};

/** A colleague in the row of the team: the nearer to its front, the larger. */
export function MemberPortrait({ member, at, offset, measures, ...props }: MemberPortraitProps) {
  const { onPress, corner } = props;
  const { t } = useTexts();
  const { isLow, slot, width, height, picture } = measures;
  const names = [member.firstname, member.lastname].filter(Boolean);
  const isLong = names.some(({ length }) => length > LONG);
  return (
    <View style={[styles.slot, { width: slot }]}>
      <Animated.View style={[styles.front, { width }, portraitMotion(offset, at * slot, measures)]}>
        <Pressable namedByContent waits onPress={onPress} style={[styles.card, { height }]}>
          <View style={isLow ? styles.beside : styles.below}>
            <Avatar
              normalSize
              size={picture}
              source={member.picture}
              backgroundColor={colors.inactive}
            />
            <Text
              numberOfLines={isLong ? 3 : 2}
              maxFontSizeMultiplier={1.2}
              style={[styles.name, isLow && styles.nameBeside, (isLow || isLong) && styles.small]}
            >
              {names.join('\n')}
            </Text>
          </View>
          <HtmlText format="markdown" style={[styles.status, isLow && styles.statusBeside]}>
            {t('DBManager_user_statut', { value: t(`home_mode_${member.type}`) })}
          </HtmlText>
        </Pressable>
        {corner}
      </Animated.View>
    </View>
  );
}

/** Longest name, in letters, that fits on one line. */
const LONG = 14;

const styles = StyleSheet.create({
  slot: { pointerEvents: 'box-none' },
  front: { transformOrigin: 'left center' },
  card: {
    backgroundColor: colors.white,
    borderRadius: 20,
    boxShadow: theme.shadow,
    gap: 6,
    justifyContent: 'center',
    paddingHorizontal: 10,
  },
  below: { alignItems: 'center', gap: 8 },
  // Leaves the upper corner free for the like.
  beside: { alignItems: 'center', flexDirection: 'row', gap: 8, paddingRight: 24 },
  name: {
    fontFamily: fonts.gilroy.bold,
    fontSize: 20,
    lineHeight: 24,
    maxWidth: '100%',
    textAlign: 'center',
  },
  nameBeside: { flex: 1, textAlign: 'left' },
  small: { fontSize: 15, lineHeight: 18 },
  status: { fontSize: 14, textAlign: 'center' },
  statusBeside: { textAlign: 'left' },
});
