import { act, renderHook } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { simulate } from '@/platform/simulation';
import { setUpStore, storeNow } from '../../../../tests/store';
import { useAudioRecorder } from './useAudioRecorder';

const mockRecording = { stop: jest.fn(async () => 'file:///voice.aac') };
const mockSound = { play: jest.fn(), pause: jest.fn(), close: jest.fn() };
const mockAudio = {
  record: jest.fn(async (_tell: (seconds: number) => void) => mockRecording),
  open: jest.fn(async (_address: string, _tell: (progress: object) => void) => mockSound),
};
jest.mock('@/platform/audio', () => ({
  audio: {
    record: (tell: never) => mockAudio.record(tell),
    open: (address: string, tell: never) => mockAudio.open(address, tell),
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
  expect(mockAudio.record).not.toHaveBeenCalled();
  simulate({ permissions: { microphone: 'granted' } });
  await act(() => recorder().onStartRecord());
  act(() => mockAudio.record.mock.lastCall![0](2.5));
  expect(other.result.current.state).toMatchObject({ isRecording: true, recordSecs: 2.5 });

  await act(() => recorder().onStopRecord());
  expect(recorder().state).toMatchObject({ isRecording: false, filePath: 'file:///voice.aac' });
  await act(() => recorder().onStartPlay());
  expect(mockAudio.open.mock.lastCall![0]).toBe('file:///voice.aac');
  const progress = { position: 65, length: 70, isPlaying: true };
  act(() => mockAudio.open.mock.lastCall![1](progress));
  expect(recorder().state).toMatchObject({ isPlaying: true, playTimeString: '01:05' });
  act(() => other.result.current.clearState());
  expect(recorder().state).toBeUndefined();
  expect(mockSound.close).toHaveBeenCalled();
});
