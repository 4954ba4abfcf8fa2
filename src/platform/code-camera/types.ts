import type { StyleProp, ViewStyle } from 'react-native';

export type CodeKind = 'qr';
export type ScannedCode = { type: CodeKind; value: string };

/**
 * The picture of the back camera, which fills its area, and the codes that it sees. Whether there is a
 * camera, and whether it may be used, is told by `permissions.check('camera')`.
 */
export type CodeCameraProps = {
  kinds: CodeKind[];
  /** Off, the camera rests and reads nothing. */
  isActive: boolean;
  /** All codes of one look. They come again for as long as they are in sight. */
  onCodes: (codes: ScannedCode[]) => void;
  /** The picture shows: for the first time, or after a rest. */
  onReady?: () => void;
  /** There will be no picture: the camera is missing, forbidden, or held by another application. */
  onError?: (error: Error) => void;
  style?: StyleProp<ViewStyle>;
};
