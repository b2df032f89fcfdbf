import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Video } from './Video';

const mockPlayer = { play: jest.fn(), pause: jest.fn(), addListener: () => ({ remove() {} }) };
jest.mock('expo-video', () => ({ useVideoPlayer: () => mockPlayer, VideoView: () => null }));
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

it.each([
  ['goes on after a call', true, 1],
  ['stays still after a call if it was', false, 0],
])('%s', async (_name, isPlaying, times) => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  await render(<Video source="https://shop.example/lamp.m3u8" isPlaying={isPlaying} isMuted />);
  mockPlayer.play.mockClear();
  await act(async () => {
    for (const state of ['inactive', 'active'] as const)
      for (const [, listener] of listen.mock.calls) listener(state);
  });
  expect(mockPlayer.play).toHaveBeenCalledTimes(times);
});
