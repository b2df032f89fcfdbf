import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTexts } from '@/localization/useTexts';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { shades } from './shades';

const HALF_BEAT_MS = 800;

/** Pulsing placeholder for loading content: `<Pulse><Bone … /><Bone … /></Pulse>`. */
export function Pulse({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { t } = useTexts();
  const isStill = useReducedMotion();
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    if (isStill) return;
    const to = (toValue: number) =>
      Animated.timing(opacity, {
        duration: HALF_BEAT_MS,
        toValue,
        useNativeDriver: Platform.OS !== 'web',
      });
    const beat = Animated.loop(Animated.sequence([to(0.45), to(1)]));
    beat.start();
    return () => beat.stop();
  }, [isStill, opacity]);

  return (
    <Animated.View role="status" aria-label={t('common_loading')} style={[style, { opacity }]}>
      {children}
    </Animated.View>
  );
}

type BoneProps = { width?: ViewStyle['width']; height: number; style?: StyleProp<ViewStyle> };

/** A grey shape in place of a picture or a line of text. */
export function Bone({ width = '100%', height, style }: BoneProps) {
  return <View style={[styles.bone, { height, width }, style]} />;
}

const styles = StyleSheet.create({ bone: { backgroundColor: shades.bone, borderRadius: 10 } });
