import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { loadBuiltInTexts } from '@/localization/builtInTexts';
import type { Stored } from '@/platform/storage';
import { createStore } from '@/state/store';
import { fakeHttp, fakeStorage } from './fakeServer';

/** Draws a part of the app as a member sees it: with a store, and in English. */
export async function draw(
  element: ReactElement,
  answers: Parameters<typeof fakeHttp>[0] = {},
  /** What the device holds from the last time. */
  held: Partial<Stored> = {},
) {
  await loadBuiltInTexts('en');
  const { http, requests } = fakeHttp(answers);
  const { store } = await createStore(http, fakeStorage({ userToken: 'token-1', ...held }));
  const drawn = await render(<Provider store={store}>{element}</Provider>);
  return { ...drawn, store, requests };
}
