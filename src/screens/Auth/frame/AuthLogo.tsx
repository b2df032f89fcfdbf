import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { Image } from '@/components/common/Image';
import { useReducedMotion } from '@/utils/useReducedMotion';

const SIZE = 280;

/** `large`: for the welcome page. `small`: for pages with many fields. */
export type LogoSize = 'large' | 'medium' | 'small';

/** Depends only on the page's height, so that the logo keeps its size from step to step. */
function heightOf(size: LogoSize, pageHeight: number): number {
  if (size === 'large') return Math.min(SIZE, pageHeight * 0.4);
  if (size === 'medium')
    return Math.min(SIZE, pageHeight * 0.25, Math.max(72, (pageHeight - 400) * 0.66));
  return Math.min(170, Math.max(72, (pageHeight - 420) * 0.4));
}

interface AuthLogoProps {
  source: string | number;
  size: LogoSize;
  /** The height of the page. */
  pageHeight: number;
}

export function AuthLogo({ source, size, pageHeight }: AuthLogoProps) {
  const isStill = useReducedMotion();
  const wanted = heightOf(size, pageHeight);
  const [height] = useState(() => new Animated.Value(wanted));

  useEffect(() => {
    Animated.timing(height, {
      toValue: wanted,
      duration: isStill ? 0 : 250,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    }).start();
  }, [height, wanted, isStill]);

  return (
    <Animated.View style={[styles.frame, { height }]}>
      <Image source={source} contentFit="contain" style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ frame: { alignSelf: 'center', width: SIZE } });
