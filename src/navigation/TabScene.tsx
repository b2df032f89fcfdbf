import { createContext, type ReactNode, use } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';

/**
 * Route key of the tab in front. `useNavigationState` misses a change of tab that comes together
 * with a change of the pages above the tabs.
 */
export const FrontTab = createContext<string | undefined>(undefined);

interface TabSceneProps {
  /** Key of the tab's route. */
  id: string;
  children: ReactNode;
}

/**
 * A tab's page. Phones hide the tabs that are not in front. Browsers would still draw them, and
 * keep them in tab order and for screen readers.
 */
export function TabScene({ id, children }: TabSceneProps) {
  const isInFront = use(FrontTab) === id;
  return (
    <View style={[styles.scene, Platform.OS === 'web' && !isInFront && hidden]}>{children}</View>
  );
}

/** Unlike `display: none`, this keeps all sizes and the scroll position. */
const hidden = { contentVisibility: 'hidden', visibility: 'hidden' } as ViewStyle;

const styles = StyleSheet.create({ scene: { flex: 1 } });
