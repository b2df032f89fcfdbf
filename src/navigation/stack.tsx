import { useIsFocused } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import type { RouteName } from '@/constants/routes';
import { TapShield } from '@/platform/TapShield';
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
function Shielded({ children }: { children: ReactNode }) {
  const hasCome = useHasCome(REST_MS);
  const isBack = !useHasRested(useIsFocused());
  return <TapShield isUp={!hasCome || isBack}>{children}</TapShield>;
}

/** A stack of screens that each draw their own head. One that fails leaves the others alone. */
export function ScreenStack({ screens, first, options }: ScreenStackProps) {
  return (
    <Stack.Navigator
      initialRouteName={first}
      screenOptions={{ headerShown: false, ...options }}
      screenLayout={({ children }) => (
        <Shielded>
          <ScreenBoundary>{children}</ScreenBoundary>
        </Shielded>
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
