import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { logoutAction } from '@/core';
import { simulate } from '@/platform/simulation';
import { setUpStore, storeNow } from '../../../../tests/store';
import { useAudioRecorder } from './useAudioRecorder';

const mockAudio = {
  heard: undefined as undefined | ((seconds: number) => void),
  opened: undefined as undefined | { address: string; tell: (progress: object) => void },
  place: undefined as string | undefined,
  isClosed: false,
  begun: Promise.resolve(),
  stop: jest.fn(async () => 'file:///voice.aac'),
};
jest.mock('@/platform/audio', () => ({
  audio: {
    async record(tell: never, place?: string) {
      mockAudio.heard = tell;
      mockAudio.place = place;
      await mockAudio.begun;
      return { stop: mockAudio.stop };
    },
    async open(address: string, tell: never) {
      mockAudio.opened = { address, tell };
      return { play: () => undefined, close: () => (mockAudio.isClosed = true) };
    },
  },
}));

const prepare = () => {
  setUpStore();
  const wrapper = ({ children }: PropsWithChildren) =>
    createElement(Provider, { store: storeNow(), children });
  return (filePath?: string) => renderHook(() => useAudioRecorder(filePath), { wrapper });
};

it('records one file for all who use it, once the microphone is allowed, and plays it back', async () => {
  const show = prepare();
  const { result } = show();
  const other = show();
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

it('records into a file of its own, and leaves the shared recording as it is', async () => {
  const { result } = prepare()('file:///mine.aac');
  simulate({ permissions: { microphone: 'granted' } });
  act(() => result.current.initState());
  await act(() => result.current.onStartRecord());
  expect(mockAudio.place).toBe('file:///mine.aac');
  await act(async () => void (await result.current.onStopRecord()));
  expect(result.current.state).toMatchObject({ isRecording: false, filePath: undefined });
  await act(() => result.current.onStartPlay());
  expect(mockAudio.opened!.address).toBe('file:///mine.aac');
  act(() => result.current.clearState());
});

it.each([
  ['nobody stops it', () => mockAudio.heard!(3)],
  ['it is stopped then', ({ onStopRecord }: ReturnType<typeof useAudioRecorder>) => onStopRecord()],
])('leaves no microphone on when the member has gone, and %s', async (_, next) => {
  const { result } = prepare()();
  simulate({ permissions: { microphone: 'granted' } });
  act(() => result.current.initState());
  await act(() => result.current.onStartRecord());
  mockAudio.stop.mockClear();
  act(() => void storeNow().dispatch(logoutAction()));
  await act(async () => void (await next(result.current)));
  expect(mockAudio.stop).toHaveBeenCalledTimes(1);
});

it.each(['onStopRecord', 'clearState'] as const)(
  'leaves no microphone on when %s comes before the recording has begun',
  async (end) => {
    const { result } = prepare()();
    simulate({ permissions: { microphone: 'granted' } });
    act(() => result.current.initState());
    mockAudio.stop.mockClear();
    let begin = () => {};
    mockAudio.begun = new Promise((resolve) => (begin = resolve));
    let starting: Promise<void> | undefined;
    await act(async () => void (starting = result.current.onStartRecord()));
    await act(async () => void (await result.current[end]()));
    expect(mockAudio.stop).not.toHaveBeenCalled();
    begin();
    await act(() => starting!);
    expect(mockAudio.stop).toHaveBeenCalledTimes(1);
    expect(result.current.state?.isRecording).toBeFalsy();
  },
);
