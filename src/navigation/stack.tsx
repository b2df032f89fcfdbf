import { useIsFocused } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import type { RouteName } from '@/constants/routes';
import { useHasCome } from '@/utils/useHasCome';
import { useHasRested } from '@/utils/useHasRested';
import { ScreenBoundary } from './ScreenBoundary';
import type { Screen, Screens } from './screens';

const Stack = createNativeStackNavigator();

const transitions: Record<NonNullable<Screen['transition']>, NativeStackNavigationOptions> = {
  none: { animation: 'none' },
  // None of iOS's modals: the pages opened from one would be cards over it, and no dialog be seen.
  rise: { animation: 'slide_from_bottom' },
};

interface ScreenStackProps {
  screens: Screens;
  first: RouteName;
  options?: NativeStackNavigationOptions;
}

/** Longer than the pause in a double tap. */
const REST_MS = 400;

/**
 * Takes what is tapped at once on a page that has come, or come back: a nervous finger meant the one
 * before.
 */
function TapShield() {
  const hasCome = useHasCome(REST_MS);
  const isBack = !useHasRested(useIsFocused());
  return (!hasCome || isBack) && <View style={StyleSheet.absoluteFill} />;
}

/** A stack of screens that each draw their own head. One that fails leaves the others alone. */
export function ScreenStack({ screens, first, options }: ScreenStackProps) {
  return (
    <Stack.Navigator
      initialRouteName={first}
      screenOptions={{ headerShown: false, ...options }}
      screenLayout={({ children }) => (
        <>
          <ScreenBoundary>{children}</ScreenBoundary>
          <TapShield />
        </>
      )}
    >
      {Object.entries(screens).map(([name, { component, transition }]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component}
          options={transition && transitions[transition]}
        />
      ))}
    </Stack.Navigator>
  );
}
