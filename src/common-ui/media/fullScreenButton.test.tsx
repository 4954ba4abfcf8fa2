import { fireEvent, render, screen } from '@testing-library/react-native';
import { NavigationService } from '@/core';
import type { VideoPlayer } from '@/platform/video';
import { FullScreenButton } from './FullScreenButton';

// Its native half is none of this test's business.
jest.mock('@/platform/video', () => ({}));

it.each([true, false])('plays on after the full screen only where it is drawn: %s', (isDrawn) => {
  const open = jest.spyOn(NavigationService, 'navigateWithoutAuthentication').mockReturnValue();
  const player = { currentTime: 2, play: jest.fn(), pause: jest.fn() };
  const source = { uri: 'https://example.com/a.mp4' };
  const { unmount } = render(
    <FullScreenButton player={player as unknown as VideoPlayer} source={source} />,
  );
  fireEvent.press(screen.getByRole('button'));
  if (!isDrawn) unmount();
  const [, parameters] = open.mock.lastCall ?? [];
  (parameters as { onChange: (seconds: number) => void }).onChange(5);
  expect([player.currentTime, player.play.mock.calls.length]).toEqual(isDrawn ? [5, 1] : [2, 0]);
});
