import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { actions } from '@/state/domains';
import { createStore } from '@/state/store';
import { fakeHttp, fakeStorage } from '@/testing/fakeServer';
import type { Trigger } from './framework/createAction';
import { useRequest } from './useRequest';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

/** The screen is covered while its request is on the way, and comes back after the answer. */
async function cover<Args>(trigger: Trigger<Args, unknown>, ...args: Parameters<typeof trigger>) {
  const answer = Promise.withResolvers<unknown>();
  const { http } = fakeHttp({
    '/LessonsTodos/delete': () => answer.promise,
    '/Member/profile': () => answer.promise,
  });
  const { store } = await createStore(http, fakeStorage({ userToken: 'token-1' }));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const answered = jest.fn();
  mockIsFocused = true;
  const { result, rerender } = await renderHook(() => useRequest(trigger, { answered }), {
    wrapper,
  });
  await act(async () => void result.current.send(...args));
  mockIsFocused = false;
  await rerender(undefined);
  await act(async () => answer.resolve({}));
  expect(answered).not.toHaveBeenCalled();
  const isWaiting = result.current.isWaiting;
  mockIsFocused = true;
  await rerender(undefined);
  return { answered, isWaiting };
}

it('tells a screen that was covered how its change ended, once it is back', async () => {
  const { answered, isWaiting } = await cover(actions.products.deleteLessonsTodos, { idlesson: 1 });
  // Until then another press would change it twice.
  expect(isWaiting).toBe(true);
  expect(answered).toHaveBeenCalledTimes(1);
});

it('forgets a question whose screen was covered', async () => {
  const { answered, isWaiting } = await cover(actions.members.getMember, { idmember: 1 });
  expect(isWaiting).toBe(false);
  expect(answered).not.toHaveBeenCalled();
});
