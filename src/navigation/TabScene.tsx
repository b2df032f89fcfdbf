import { useNavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';

interface TabSceneProps {
  /** Of the tab's route. */
  id: string;
  children: ReactNode;
}

/**
 * A tab's page. Phones take out of sight the tabs that are not in front; browsers would go on drawing
 * them below the others, and lead the keyboard and screen readers through them.
 */
export function TabScene({ id, children }: TabSceneProps) {
  const isInFront = useNavigationState(({ routes, index }) => routes[index]?.key === id);
  return (
    <View style={[styles.scene, Platform.OS === 'web' && !isInFront && hidden]}>{children}</View>
  );
}

/** Unlike `display: none` it keeps all measures, and how far the page was scrolled. */
const hidden = { contentVisibility: 'hidden', visibility: 'hidden' } as ViewStyle;

const styles = StyleSheet.create({ scene: { flex: 1 } });
