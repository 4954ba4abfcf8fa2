import { useEffect, useEffectEvent } from 'react';
import { Box, Button, Text } from '@/common-ui';
import { useAudioRecorder } from './useAudioRecorder';

export default { title: 'Chat/AudioRecorder' };

export function RecordsAndPlays() {
  const { state, initState, ...recorder } = useAudioRecorder();
  const init = useEffectEvent(initState);
  useEffect(() => init(), []);
  const { isRecording, isPlaying, recordSecs = 0, playTimeString = '' } = state ?? {};
  return (
    <Box gap={16}>
      <Text textAlignCenter>{isRecording ? recordSecs.toFixed(1) : playTimeString}</Text>
      <Button
        text={isRecording ? 'Stop recording' : 'Record'}
        onPress={() => void (isRecording ? recorder.onStopRecord() : recorder.onStartRecord())}
      />
      <Button
        text={isPlaying ? 'Stop playing' : 'Play'}
        disabled={!state?.filePath}
        onPress={() => (isPlaying ? recorder.onStopPlay() : void recorder.onStartPlay())}
      />
    </Box>
  );
}
