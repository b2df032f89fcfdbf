import { StyleSheet } from 'react-native';
import { Pressable } from '@/components/common/Pressable';
import { useTexts } from '@/localization/useTexts';
import { AnimatedView, keyframes } from '@/platform/keyframes';
import type { ManagerLike } from '@/records/keyPoints';
import { colors, theme } from '@/theme/theme';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { LikePicture } from './LikePicture';

/** The like given to a colleague, on a corner of the portrait. A tap removes it. */
export function GivenLike({ like, onPress }: { like: ManagerLike; onPress: () => unknown }) {
  const { t } = useTexts();
  const isStill = useReducedMotion();
  return (
    <AnimatedView style={[styles.corner, !isStill && moves.land]}>
      <Pressable
        waits
        label={`${t('common_like')}: ${t('common_undo')}`}
        size={DISC}
        onPress={onPress}
        style={styles.disc}
      >
        <LikePicture like={like} size={30} />
      </Pressable>
    </AnimatedView>
  );
}

const moves = keyframes({
  land: {
    animationDuration: '350ms',
    animationName: {
      '0%': { opacity: 0, transform: [{ scale: 0.4 }] },
      '60%': { opacity: 1, transform: [{ scale: 1.2 }] },
      '100%': { opacity: 1, transform: [{ scale: 1 }] },
    },
    animationTimingFunction: 'ease-out',
  },
});

const DISC = 44;

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: -8, top: -8 },
  disc: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: DISC / 2,
    boxShadow: theme.shadow,
    height: DISC,
    justifyContent: 'center',
    width: DISC,
  },
});
