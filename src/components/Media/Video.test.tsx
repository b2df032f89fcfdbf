/*
 * Tests how `Video` resumes and what it reports, with a fake player and view in place of the
 * native ones. The fakes record the listeners and props that the component hands over, and the
 * tests call these as the system would. One table covers interruptions of the app, the other
 * playback changes in full screen.
 */
import { act, render } from '@testing-library/react-native';
import type { VideoViewProps } from 'expo-video';
import { AppState, Platform } from 'react-native';
import { Video } from './Video';

/**
 * Jest lifts `jest.mock` above the other code and lets its factories use outer variables only if
 * their names begin with "mock".
 */
const mockTell: Record<string, (news: object) => void> = {};
const mockPlayer = {
  play: jest.fn(),
  pause: jest.fn(),
  // Keeps the latest listener for each event, so that a test can fire the event by name.
  addListener(event: string, listener: (news: object) => void) {
    mockTell[event] = listener;
    return { remove() {} };
  },
};
const mockView: Partial<VideoViewProps> = {};
jest.mock('expo-video', () => ({
  // Returning the same object on each render keeps the effects that depend on the player from
  // running again.
  useVideoPlayer: () => mockPlayer,
  // Merges the props of each render into `mockView`, so tests see the latest ones, and renders
  // nothing.
  VideoView: (props: object) => void Object.assign(mockView, props),
}));
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

// `Video` reports a delayed turn only while the app is active.
beforeAll(() => void Object.assign(AppState, { currentState: 'active' }));

it.each([
  ['plays on after a phone call', true, 1],
  ['stays paused after a phone call if it was before', false, 0],
])('%s', async (_name, isPlaying, times) => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  await render(<Video source="https://shop.example/lamp.m3u8" isPlaying={isPlaying} isMuted />);
  // Forgets the call made on mounting, so only resuming counts. A paused video adds no listener
  // for the app's state, hence 0.
  mockPlayer.play.mockClear();
  await act(async () => {
    for (const state of ['inactive', 'active'] as const)
      for (const [, listener] of listen.mock.calls) listener(state);
  });
  expect(mockPlayer.play).toHaveBeenCalledTimes(times);
});

// The last value is what `onControl` should report. Undefined means no report, and true also makes
// the test leave full screen.
it.each([
  ['ios', 'a pause by the member lasts', { playing: false, status: 'readyToPlay' }, false],
  ['android', 'a pause by the member lasts', { playing: false, status: 'readyToPlay' }, false],
  ['ios', 'plays on after a stall or a jump', { playing: false, status: 'loading' }, undefined],
  ['android', 'plays on after a stall or a jump', { playing: false, status: 'loading' }, undefined],
  ['ios', 'plays on after leaving', { playing: true, status: 'readyToPlay' }, true],
] as const)('full screen on %s: %s', async (system, _name, now, isPlaying) => {
  // Fake timers must be in place before rendering, so that the component's timeout uses them.
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', system);
  const isIPhone = system === 'ios';
  const onControl = jest.fn();
  const video = { source: 'https://shop.example/lamp.m3u8', isPlaying: true, isMuted: true };
  await render(<Video {...video} onControl={onControl} />);
  expect(mockView.nativeControls).toBe(false);
  await act(async () => mockView.onFullscreenEnter?.());
  expect(mockView.nativeControls).toBe(isIPhone);
  await act(async () => {
    // The player changes before the event fires, because `Video` reads `playing` and `status` from
    // the player and ignores the event's content.
    Object.assign(mockPlayer, now);
    mockTell.playingChange?.({ isPlaying: false });
    if (isPlaying) mockView.onFullscreenExit?.();
  });
  // On Android, timers don't run during full screen.
  if (isIPhone) await act(async () => jest.advanceTimersByTime(1000));
  // The 1000 ms above outlast the component's wait of 700 ms, so an iPhone's report has been made
  // by now.
  jest.useRealTimers();
  expect(onControl.mock.lastCall?.[0].isPlaying).toBe(isPlaying);
});
