import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import { Pressable } from '@/components/common/Pressable';
import { colors } from '@/theme/theme';
import { useReducedMotion } from '@/utils/useReducedMotion';

interface StepDotProps {
  label: string;
  isCurrent: boolean;
  onPress: () => void;
}

/** The dot of a slide, larger and brighter while the slide is shown. */
export function StepDot({ label, isCurrent, onPress }: StepDotProps) {
  const isStill = useReducedMotion();
  const [light] = useState(() => new Animated.Value(isCurrent ? 1 : 0));

  useEffect(() => {
    Animated.timing(light, {
      toValue: isCurrent ? 1 : 0,
      duration: isStill ? 0 : 400,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [light, isCurrent, isStill]);

  const opacity = light.interpolate({ inputRange: [0, 1], outputRange: [0.3, 1] });
  const scale = light.interpolate({ inputRange: [0, 1], outputRange: [0.75, 1] });
  return (
    <Pressable
      role="tab"
      label={label}
      aria-selected={isCurrent}
      onPress={onPress}
      style={styles.reach}
    >
      <Animated.View style={[styles.dot, { opacity, transform: [{ scale }] }]} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  reach: { alignItems: 'center', height: 44, justifyContent: 'center', width: 28 },
  dot: { backgroundColor: colors.white, borderRadius: 8, height: 16, width: 16 },
});
