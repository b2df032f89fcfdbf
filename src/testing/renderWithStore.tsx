import { render } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { loadBuiltInTexts } from '@/localization/builtInTexts';
import { LocalizationProvider } from '@/localization/LocalizationProvider';
import type { Stored } from '@/platform/storage';
import { createStore } from '@/state/store';
import { fakeHttp, fakeStorage } from './fakeServer';
import '../../phone/likeHermes';

const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, left: 0, right: 0, bottom: 34 },
};

/** Renders a part of the app with a store and English texts. */
export async function renderWithStore(
  element: ReactElement,
  answers: Parameters<typeof fakeHttp>[0] = {},
  /** What the device has saved before this start. */
  held: Partial<Stored> = {},
) {
  const texts = await loadBuiltInTexts('en');
  const { http, requests } = fakeHttp(answers);
  const storage = fakeStorage({ userToken: 'token-1', ...held });
  const { store } = await createStore(http, storage);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <SafeAreaProvider initialMetrics={phone}>
      <Provider store={store}>
        <LocalizationProvider texts={texts}>{children}</LocalizationProvider>
      </Provider>
    </SafeAreaProvider>
  );
  const drawn = await render(element, { wrapper });
  return { ...drawn, store, storage, requests };
}
