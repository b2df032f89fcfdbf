import { act, screen, userEvent } from '@testing-library/react-native';
import { renderWithStore } from '@/testing/renderWithStore';
import type { VideoProps } from './Video';
import { VideoFrame } from './VideoFrame';

const mockSeek = jest.fn();
let mockVideo: VideoProps;
jest.mock('./Video', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  return {
    Video(props: VideoProps) {
      mockVideo = props;
      useImperativeHandle(props.ref, () => ({ seek: mockSeek }));
      return null;
    },
  };
});

it('a retry resumes where the connection was lost', async () => {
  await renderWithStore(<VideoFrame source="https://shop.example/lamp.m3u8" isPlaying isMuted />);
  await act(async () => mockVideo.onFirstFrame?.(null));
  await act(async () => mockVideo.onProgress?.(40, 100));
  await act(async () => mockVideo.onFailure?.());
  await userEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await act(async () => mockVideo.onFirstFrame?.(null));
  expect(mockSeek.mock.calls).toEqual([[40]]);
});
