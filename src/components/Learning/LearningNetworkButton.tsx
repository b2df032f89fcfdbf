/*
 * Draws a pill with an icon and a title that acts as a plain button or, once `isOn` is given, as a
 * switch. A press runs the heartbeat on a scale value kept for the life of the component, then
 * calls the caller's handler. The on or off state belongs to the caller and comes back in through
 * the props.
 */
import { useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import type { IconName } from '@/components/common/icons';
import { legible } from '@/components/common/legible';
import { Pressable } from '@/components/common/Pressable';
import { Spinner } from '@/components/common/Spinner';
import { Text } from '@/components/common/Text';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { useReducedMotion } from '@/utils/useReducedMotion';

type LearningNetworkButtonProps = {
  icon: IconName;
  title: string;
  /** Whether the member has liked or pinned the lesson; undefined if the button is no switch. */
  isOn?: boolean;
  onPress: () => void;
  /** Shows a spinner and ignores presses. */
  loading?: boolean;
};

const BIG = 1.1;

/** Button for likes, pins and reviews of a lesson. It beats like a heart when pressed. */
export function LearningNetworkButton({
  icon,
  title,
  isOn,
  onPress,
  loading = false,
}: LearningNetworkButtonProps) {
  const own = useBrand()((s) => s.learning.learning_networkBt_color, colors.challenge);
  // Only the "on" state takes the brand's colour, passed through `legible` with the pill's own
  // background. Off and undefined both get `colors.profil`.
  const color = isOn ? legible(own, colors.tags) : colors.profil;
  const isStill = useReducedMotion();
  // The initialiser function creates the value once, so a render in the middle of a beat goes on
  // with the same scale.
  const [scale] = useState(() => new Animated.Value(1));

  function beat() {
    // React Native's native animation driver doesn't exist on the web, so the beat runs in
    // JavaScript there.
    const useNativeDriver = Platform.OS !== 'web';
    const to = (toValue: number) => Animated.spring(scale, { toValue, speed: 40, useNativeDriver });
    const end = Animated.timing(scale, { toValue: 1, duration: 150, useNativeDriver });
    // The scale goes 1.1, 1, 1.1, 1, 1.1 and back to 1 in 150 ms, each step waiting for the one
    // before. It has to end at 1, or the pill's content would stay enlarged.
    Animated.sequence([to(BIG), to(1), to(BIG), to(1), to(BIG), end]).start();
  }

  return (
    <Pressable
      label={title}
      aria-busy={loading}
      aria-checked={isOn}
      role={isOn === undefined ? 'button' : 'switch'}
      onPress={() => {
        // The button isn't disabled while loading, so presses still arrive here. This return keeps
        // them from the beat and from `onPress`.
        if (loading) return;
        if (!isStill) beat();
        onPress();
      }}
      style={styles.pill}
    >
      <Animated.View style={[styles.content, { transform: [{ scale }] }]}>
        <View style={styles.icon}>
          {loading ? (
            <Spinner color={color} on={colors.tags} />
          ) : (
            <Icon name={icon} size={20} color={color} filled={isOn && icon === 'heart'} />
          )}
        </View>
        <Text style={[styles.title, { color }]}>{title}</Text>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    backgroundColor: colors.tags,
    borderRadius: 15,
    justifyContent: 'center',
    minHeight: 50,
    minWidth: 130,
    paddingHorizontal: 10,
    paddingVertical: 3,
  },
  content: { alignItems: 'center', flexDirection: 'row', gap: 10, justifyContent: 'center' },
  icon: { height: 20, width: 20 },
  title: { flexShrink: 1, fontFamily: fonts.gilroy.bold },
});
