import { TurboModuleRegistry } from 'react-native';
import { soundReceiver } from '.';

const keys = { apiKey: 'key', appSecret: 'secret', appConfig: 'config' };
const texts = { title: '', message: '', actions: ['Cancel'] };

it('says that a build without the module has none', () =>
  expect(soundReceiver.isAvailable()).toBe(false));

it("hears with the build's own module, and leaves the microphone alone afterwards", () => {
  const chirp = {
    connectChirp: jest.fn(),
    startListenChirp: jest.fn(),
    stopListenChirp: jest.fn(),
    addListener: jest.fn(),
    removeListeners: jest.fn(),
  };
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue(chirp as never);
  const [onHeard, onFailed, onCancelled] = [jest.fn(), jest.fn(), jest.fn()];
  const listening = { texts, onHeard, onFailed, onCancelled };
  expect(() => soundReceiver.listen({ ...listening, keys: { ...keys, appSecret: ' ' } })).toThrow(
    'Must provide a appSecret arg',
  );
  const stop = soundReceiver.listen({ ...listening, keys });
  expect(chirp.connectChirp).toHaveBeenCalledTimes(1);
  expect(chirp.connectChirp).toHaveBeenCalledWith('key', 'secret', 'config');
  expect(chirp.startListenChirp).toHaveBeenCalledWith(false, texts);

  const { DeviceEventEmitter } = jest.requireActual('react-native');
  DeviceEventEmitter.emit('onListenChirpSuccess', 'token');
  stop();
  DeviceEventEmitter.emit('onListenChirpSuccess', 'late');
  expect(onHeard.mock.calls).toEqual([['token']]);
  expect(chirp.stopListenChirp).toHaveBeenCalledTimes(1);
});
