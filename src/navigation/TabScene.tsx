import { createContext, type ReactNode, use } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';

/**
 * The route key of the tab in front, as the tabs are drawn. `useNavigationState` misses a tab that
 * changes together with the pages above the tabs.
 */
export const FrontTab = createContext<string | undefined>(undefined);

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
  const isInFront = use(FrontTab) === id;
  return (
    <View style={[styles.scene, Platform.OS === 'web' && !isInFront && hidden]}>{children}</View>
  );
}

/** Unlike `display: none` it keeps all measures, and how far the page was scrolled. */
const hidden = { contentVisibility: 'hidden', visibility: 'hidden' } as ViewStyle;

const styles = StyleSheet.create({ scene: { flex: 1 } });
