import { createRef } from 'react';
import { act, renderHook } from '@testing-library/react-native';
import { usePlayback, type VideoHandle } from './usePlayback';

const mockPlayer = {
  status: 'loading',
  listeners: new Set<(event: object) => void>(),
  play: jest.fn(),
  pause: jest.fn(),
  addListener(_name: string, listener: (event: object) => void) {
    this.listeners.add(listener);
    return { remove: () => this.listeners.delete(listener) };
  },
};
jest.mock('@/platform/video', () => ({ useVideoPlayer: () => mockPlayer, wordsFor: String }));

const show = () =>
  renderHook(() => usePlayback({ source: { uri: '' }, isVisible: true, onError: jest.fn() }));
beforeEach(() => void mockPlayer.play.mockClear());

it('plays a video that was loaded before anybody listened', () => {
  mockPlayer.status = 'readyToPlay';
  expect(show().result.current.isLoaded).toBe(true);
  expect(mockPlayer.play).toHaveBeenCalledTimes(1);
});

it('stays with a video that has to load more of itself', async () => {
  mockPlayer.status = 'loading';
  const { result } = show();
  expect(result.current.isLoaded).toBe(false);
  for (const status of ['readyToPlay', 'loading', 'readyToPlay']) {
    await act(async () => {
      // As in a browser.
      mockPlayer.listeners.forEach((listener) => listener({ status }));
      mockPlayer.status = status;
    });
  }
  expect(result.current.isLoaded).toBe(true);
  expect(mockPlayer.play).toHaveBeenCalledTimes(1);
});

it('goes on and stops as the screen around it wants', () => {
  mockPlayer.status = 'readyToPlay';
  const ref = createRef<VideoHandle>();
  renderHook(() => usePlayback({ ref, source: { uri: '' }, isVisible: true, onError: jest.fn() }));
  ref.current?.pause();
  ref.current?.resume();
  expect(mockPlayer.pause).toHaveBeenCalledTimes(1);
  expect(mockPlayer.play).toHaveBeenCalledTimes(2);
});
