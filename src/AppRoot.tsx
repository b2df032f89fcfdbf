import { NavigationContainer } from '@react-navigation/native';
import * as SplashScreen from 'expo-splash-screen';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { DialogHost } from '@/components/common/DialogHost';
import { Navigation } from '@/navigation/Navigation';
import { navigationRef } from '@/navigation/navigate';
import { useScreenViews } from '@/navigation/useScreenViews';
import { webHistory } from '@/navigation/webHistory';
import { RootBoundary } from '@/RootBoundary';
import { started } from '@/start';
import { useAppFonts } from '@/theme/useAppFonts';

type Started = Awaited<typeof started>;

SplashScreen.preventAutoHideAsync().catch(() => undefined);

function App({ store, save }: Started) {
  const screenViews = useScreenViews();

  useEffect(() => {
    SplashScreen.hideAsync().catch(() => undefined);
    // The system may end the app at any moment once it is out of sight.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') save();
    });
    return () => subscription.remove();
  }, [save]);

  return (
    <Provider store={store}>
      <NavigationContainer
        ref={navigationRef}
        documentTitle={{ enabled: false }}
        linking={webHistory}
        {...screenViews}
      >
        <Navigation />
        <DialogHost />
      </NavigationContainer>
    </Provider>
  );
}

export function AppRoot() {
  const hasFonts = useAppFonts();
  const [app, setApp] = useState<Started>();

  useEffect(() => {
    started.then(setApp, (error) =>
      setApp(() => {
        throw error;
      }),
    );
  }, []);

  return <RootBoundary>{app && hasFonts && <App {...app} />}</RootBoundary>;
}
