import { useEffect, useEffectEvent, useRef, useSyncExternalStore, type CSSProperties } from 'react';
import { View } from 'react-native';
import { simulated } from '../simulation';
import type { CodeCameraProps } from './types';
import { watchForCodes } from './watchForCodes';

export type { CodeCameraProps, CodeKind, ScannedCode } from './types';

/** Shows what the computer's camera sees, and reads codes off it. */
export function CodeCamera({ isActive, style, ...props }: CodeCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  // Another picture held in front of the camera, or its absence, counts at once.
  const simulatedCamera = useSyncExternalStore(simulated.subscribe, () => simulated.get().camera);

  const latest = useEffectEvent(() => props);
  useEffect(
    () => (isActive ? watchForCodes(video.current!, () => latest()) : undefined),
    [isActive, simulatedCamera],
  );

  return (
    <View style={style}>
      <video ref={video} muted playsInline aria-hidden style={whole} />
    </View>
  );
}

const whole: CSSProperties = { width: '100%', height: '100%', objectFit: 'cover' };
