import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { simulate } from '@/platform/simulation';
import { setUpStore, storeNow } from '../../../../tests/store';
import { useAudioRecorder } from './useAudioRecorder';

const mockAudio = {
  heard: undefined as undefined | ((seconds: number) => void),
  opened: undefined as undefined | { address: string; tell: (progress: object) => void },
  isClosed: false,
};
jest.mock('@/platform/audio', () => ({
  audio: {
    async record(tell: never) {
      mockAudio.heard = tell;
      return { stop: async () => 'file:///voice.aac' };
    },
    async open(address: string, tell: never) {
      mockAudio.opened = { address, tell };
      return { play: () => undefined, close: () => (mockAudio.isClosed = true) };
    },
  },
}));

it('records one file for all who use it, once the microphone is allowed, and plays it back', async () => {
  setUpStore();
  const wrapper = ({ children }: PropsWithChildren) =>
    createElement(Provider, { store: storeNow(), children });
  const { result } = renderHook(() => useAudioRecorder(), { wrapper });
  const other = renderHook(() => useAudioRecorder(), { wrapper });
  const recorder = () => result.current;

  await act(() => recorder().onStartRecord());
  act(() => recorder().initState());
  simulate({ permissions: { microphone: 'blocked' } });
  await act(() => recorder().onStartRecord());
  expect(mockAudio.heard).toBeUndefined();
  simulate({ permissions: { microphone: 'granted' } });
  await act(() => recorder().onStartRecord());
  act(() => mockAudio.heard!(2.5));
  expect(other.result.current.state).toMatchObject({ isRecording: true, recordSecs: 2.5 });

  await act(() => recorder().onStopRecord());
  const recorded = { isRecording: false, filePath: 'file:///voice.aac' };
  await waitFor(() => expect(recorder().state).toMatchObject(recorded));
  await act(() => recorder().onStartPlay());
  expect(mockAudio.opened!.address).toBe('file:///voice.aac');
  const progress = { position: 65, length: 70, isPlaying: true };
  act(() => mockAudio.opened!.tell(progress));
  expect(recorder().state).toMatchObject({ isPlaying: true, playTimeString: '01:05' });
  act(() => other.result.current.clearState());
  expect(recorder().state).toBeUndefined();
  expect(mockAudio.isClosed).toBe(true);
});
