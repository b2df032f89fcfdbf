import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

interface StepFieldsProps {
  /** The question, for screen readers. */
  label: string;
  children: ReactNode;
}

/** The fields of one step. Keyboards and screen readers go on from here. */
export function StepFields({ label, children }: StepFieldsProps) {
  const group = useRef<ComponentRef<typeof View>>(null);

  useEffect(() => {
    if (Platform.OS === 'web') group.current?.focus();
  }, []);

  return (
    <View ref={group} role="group" aria-label={label} tabIndex={-1} style={styles.fields}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: 12 } });
