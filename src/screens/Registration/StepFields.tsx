import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet, type View } from 'react-native';
import { useReducedMotion } from '@/utils/useReducedMotion';

const isWeb = Platform.OS === 'web';

interface StepFieldsProps {
  /** The question, for screen readers. */
  label: string;
  children: ReactNode;
}

/** The fields of one step. They come in gently, and keyboards and screen readers go on from here. */
export function StepFields({ label, children }: StepFieldsProps) {
  const group = useRef<ComponentRef<typeof View>>(null);
  const isStill = useReducedMotion();
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const duration = isStill ? 0 : 250;
    Animated.timing(opacity, { toValue: 1, duration, useNativeDriver: !isWeb }).start();
  }, [isStill, opacity]);

  useEffect(() => {
    if (isWeb) group.current?.focus();
  }, []);

  return (
    <Animated.View
      ref={group}
      role="group"
      aria-label={label}
      tabIndex={-1}
      style={[styles.fields, { opacity }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ fields: { gap: 12 } });
