import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { DialogHost } from '@/components/common/DialogHost';
import { ROUTES, type RouteName } from '@/constants/routes';
import { navigationRef } from '@/navigation/navigate';
import type { ParamsOf } from '@/navigation/params';
import { renderWithStore } from './renderWithStore';

type Tree = { [name: string]: string | Tree };

const names = (tree: Tree): string[] =>
  Object.values(tree).flatMap((entry) => (typeof entry === 'string' ? entry : names(entry)));

const Stack = createNativeStackNavigator();
const Elsewhere = () => null;

/**
 * Renders a screen in a navigator where all other routes are empty pages. `opened()` gives the
 * current route with its params. Dialogs work as in the app.
 */
export async function renderScreen<Name extends RouteName>(
  route: Name | { name: Name; params: ParamsOf<Name> },
  component: ComponentType<object>,
  ...surroundings: Parameters<typeof renderWithStore> extends [unknown, ...infer Rest]
    ? Rest
    : never
) {
  const { name, params } = typeof route === 'string' ? { name: route, params: undefined } : route;
  const others = new Set(names(ROUTES));
  others.delete(name);
  const drawn = await renderWithStore(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={name} component={component} initialParams={params} />
        {[...others].map((other) => (
          <Stack.Screen key={other} name={other} component={Elsewhere} />
        ))}
      </Stack.Navigator>
      <DialogHost />
    </NavigationContainer>,
    ...surroundings,
  );
  return { ...drawn, opened: () => navigationRef.getCurrentRoute() };
}
