import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { VideoPlayer } from '@/platform/video';
import { VideoControls } from './VideoControls';

// Its native half is none of these tests' business.
jest.mock('@/platform/video', () => ({}));

/** What the controls use of a player. */
function createPlayer() {
  const listeners = new Map<string, Set<(event: object) => void>>();
  const player = {
    playing: true,
    duration: 10,
    currentTime: 10,
    volume: 1,
    muted: false,
    play: jest.fn(),
    pause: jest.fn(),
    addListener(name: string, listener: (event: object) => void) {
      const known = listeners.get(name) ?? new Set();
      listeners.set(name, known.add(listener));
      return { remove: () => void known.delete(listener) };
    },
  };
  const tell = (name: string, event: object = {}) =>
    act(() => listeners.get(name)?.forEach((listener) => listener(event)));
  return { player: player as unknown as VideoPlayer, tell };
}

// Browsers tell that a video has stopped, then that it has ended; Android the other way round.
it.each([
  ['playingChange', 'playToEnd'],
  ['playToEnd', 'playingChange'],
])('leads back to the start of a video that has ended, told by %s, then %s', async (...events) => {
  const { player, tell } = createPlayer();
  render(<VideoControls player={player} isLoaded />);
  // The glyphs come a moment later.
  await act(() => new Promise(setImmediate));
  events.forEach((name) => tell(name, { isPlaying: false }));
  fireEvent.press(screen.getByLabelText('Back to the start'));
  expect(player.currentTime).toBe(0);
  expect(player.pause).toHaveBeenCalled();
  tell('playingChange', { isPlaying: true });
  expect(screen.getByLabelText('Pause')).toBeOnTheScreen();
});
