import { NavigationContainer } from '@react-navigation/native';
import * as SplashScreen from 'expo-splash-screen';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { DialogHost } from '@/components/common/DialogHost';
import { LocalizationProvider } from '@/localization/LocalizationProvider';
import { firstScreens } from '@/navigation/firstScreens';
import { Navigation } from '@/navigation/Navigation';
import { navigationRef } from '@/navigation/navigate';
import { useScreenViews } from '@/navigation/useScreenViews';
import { webHistory } from '@/navigation/webHistory';
import { RootBoundary } from '@/RootBoundary';
import { type Started, started } from '@/start';
import { actions } from '@/state/domains';
import { useAppFonts } from '@/theme/useAppFonts';

SplashScreen.preventAutoHideAsync().catch(() => undefined);

const hideSplash = () => void SplashScreen.hideAsync().catch(() => undefined);

function App({ store, save, texts }: Started) {
  const screenViews = useScreenViews();
  const [initialState] = useState(() => firstScreens(store.getState()));

  useEffect(() => {
    hideSplash();
    // Save now: the system may end an app in the background at any time.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') save();
    });
    return () => subscription.remove();
  }, [save]);

  return (
    <Provider store={store}>
      <LocalizationProvider texts={texts}>
        <NavigationContainer
          ref={navigationRef}
          documentTitle={{ enabled: false }}
          initialState={initialState}
          linking={webHistory}
          {...screenViews}
        >
          <Navigation />
          <DialogHost />
        </NavigationContainer>
      </LocalizationProvider>
    </Provider>
  );
}

function StartingApp() {
  const hasFonts = useAppFonts();
  const [app, setApp] = useState<Started>();

  useEffect(() => {
    started().then(setApp, (error) =>
      // Throw while rendering, so that the error boundary catches it.
      setApp(() => {
        throw error;
      }),
    );
  }, []);

  return app && hasFonts && <App {...app} />;
}

/** If a retry fails too, saved data may be the cause: sign out to clear them. */
async function signOut() {
  const { store } = await started();
  await store.dispatch(actions.auth.logout());
}

export function AppRoot() {
  useEffect(() => {
    // Hide the splash screen even if nothing is drawn.
    const timer = setTimeout(hideSplash, 3000);
    return () => clearTimeout(timer);
  }, []);

  return (
    <RootBoundary onFailedAgain={signOut}>
      <StartingApp />
    </RootBoundary>
  );
}
