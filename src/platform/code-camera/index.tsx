import { View } from 'react-native';
import { CameraView, type BarcodeScanningResult } from 'expo-camera';
import { os } from '../os';
import { phoneCamera } from '../phoneCamera';
import type { CodeCameraProps, CodeKind } from './types';

export type { CodeCameraProps, CodeKind, ScannedCode } from './types';

/** Shows what the back camera sees, and reads codes off it. */
export function CodeCamera({ kinds, isActive, onCodes, onReady, onError, style }: CodeCameraProps) {
  // Android's camera runs for as long as its view is there.
  if (!isActive && os() === 'android') return <View style={style} />;

  const report = ({ type, data, raw }: BarcodeScanningResult) => {
    // What `data` says is made for reading by people on Android.
    const value = raw ?? data;
    // A code that was seen just before the rest is told after it has begun.
    if (isActive && value) onCodes([{ type: type as CodeKind, value }]);
  };
  return (
    <CameraView
      {...phoneCamera(onError)}
      active={isActive}
      barcodeScannerSettings={{ barcodeTypes: kinds }}
      onBarcodeScanned={report}
      onCameraReady={onReady}
      style={style}
    />
  );
}
