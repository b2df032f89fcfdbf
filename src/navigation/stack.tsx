import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { RouteName } from '@/constants/routes';
import { IgnoreEarlyTaps } from './IgnoreEarlyTaps';
import { ScreenBoundary } from './ScreenBoundary';
import type { Screen, Screens } from './screens';

const Stack = createNativeStackNavigator();

const transitions: Record<NonNullable<Screen['transition']>, NativeStackNavigationOptions> = {
  none: { animation: 'none' },
  // No iOS modal: later pages would become cards, and dialogs stay hidden.
  rise: { animation: 'slide_from_bottom' },
};

interface ScreenStackProps {
  screens: Screens;
  first: RouteName;
  options?: NativeStackNavigationOptions;
}

/** A stack of screens that draw their own headers. If one crashes, the others keep working. */
export function ScreenStack({ screens, first, options }: ScreenStackProps) {
  return (
    <Stack.Navigator
      initialRouteName={first}
      screenOptions={{ headerShown: false, ...options }}
      screenLayout={({ children }) => (
        <IgnoreEarlyTaps>
          <ScreenBoundary>{children}</ScreenBoundary>
        </IgnoreEarlyTaps>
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
