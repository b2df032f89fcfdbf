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

/** Covers the screen while its request is pending. `answer` lets the answer arrive. */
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
  const ended = jest.fn();
  mockIsFocused = true;
  const screen = await renderHook(() => useRequest(trigger, { answered, ended }), { wrapper });
  const { result, rerender } = screen;
  await act(async () => void result.current.send(...args));
  mockIsFocused = false;
  await rerender(undefined);
  return {
    ...screen,
    answered,
    ended,
    answer: () => act(async () => answer.resolve({})),
    isWaiting: () => result.current.isWaiting,
    async uncover() {
      mockIsFocused = true;
      await rerender(undefined);
    },
  };
}

it('tells a covered screen how its change ended once it is visible again', async () => {
  const screen = await cover(actions.products.deleteLessonsTodos, { idlesson: 1 });
  await screen.answer();
  expect(screen.answered).not.toHaveBeenCalled();
  // Still waiting: another press must not send the change again.
  expect(screen.isWaiting()).toBe(true);
  await screen.uncover();
  expect(screen.answered).toHaveBeenCalledTimes(1);
});

it('ignores the answer to a read if the screen was covered', async () => {
  const screen = await cover(actions.members.getMember, { idmember: 1 });
  await screen.answer();
  expect(screen.isWaiting()).toBe(false);
  await screen.uncover();
  expect(screen.answered).not.toHaveBeenCalled();
});

it.each(['before', 'after'])(
  'reports a change that ended %s its screen was closed',
  async (when) => {
    const screen = await cover(actions.products.deleteLessonsTodos, { idlesson: 1 });
    if (when === 'before') await screen.answer();
    await screen.unmount();
    if (when === 'after') await screen.answer();
    expect(screen.ended.mock.calls).toEqual([[{ status: 'answered', data: {} }, true]]);
    expect(screen.answered).not.toHaveBeenCalled();
  },
);
