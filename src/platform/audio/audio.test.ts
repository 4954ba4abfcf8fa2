import { simulate } from '../simulation';
import { audio } from './index.web';

const mockCalls: string[] = [];
const mockPlayer = new Proxy(
  { addListener: () => ({ remove: () => undefined }) },
  { get: (known, name) => Reflect.get(known, name) ?? (() => mockCalls.push(String(name))) },
);
jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => undefined,
  createAudioPlayer: () => mockPlayer,
}));

it('pauses when the headphones are pulled out, and leaves nothing that plays on', async () => {
  simulate({ headphones: true });
  const sound = await audio.open('file:///voice.aac', () => undefined);
  sound.play();
  simulate({ headphones: false });
  expect(mockCalls).toEqual(['play', 'pause']);
  sound.close();
  expect(mockCalls.slice(2)).toEqual(['pause', 'remove', 'release']);
  simulate({ headphones: true });
  simulate({ headphones: false });
  expect(mockCalls).toHaveLength(5);
});
