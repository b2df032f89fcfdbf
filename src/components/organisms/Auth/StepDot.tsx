import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Pressable } from '@/components/common/Pressable';
import { colors } from '@/theme/theme';

interface StepDotProps {
  label: string;
  isCurrent: boolean;
  onPress: () => void;
}

/** Grows and brightens while its slide shows. */
export function StepDot({ label, isCurrent, onPress }: StepDotProps) {
  const [light] = useState(() => new Animated.Value(isCurrent ? 1 : 0));

  useEffect(() => {
    const toValue = isCurrent ? 1 : 0;
    Animated.timing(light, { toValue, duration: 400, useNativeDriver: true }).start();
  }, [light, isCurrent]);

  const opacity = light.interpolate({ inputRange: [0, 1], outputRange: [0.3, 1] });
  const scale = light.interpolate({ inputRange: [0, 1], outputRange: [0.75, 1] });
  return (
    <Pressable label={label} aria-selected={isCurrent} onPress={onPress} style={styles.reach}>
      <Animated.View style={[styles.dot, { opacity, transform: [{ scale }] }]} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  reach: { alignItems: 'center', height: 44, justifyContent: 'center', width: 28 },
  dot: { backgroundColor: colors.white, borderRadius: 8, height: 16, width: 16 },
});
