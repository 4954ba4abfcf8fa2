import { View } from 'react-native';
import { scaledSize } from '@/core';
import { later } from '../scene/later';
import { Enlargeable } from './Enlargeable';
import type { QRCodeProps } from './QRCode';

const QRCode = later(async () => ({ default: (await import('./drawn')).QRCode }));

type QRCodeGenerateProps = QRCodeProps & {
  /** For a code that has expired: it is faint, and can't be enlarged. */
  disabled?: boolean;
};

const larger = scaledSize.deviceWidth * 0.67;
/** Scanners may ask for four light squares. The smallest code has 21 to a side. */
const margin = (larger * 4) / 21;

/** A QR code that a press enlarges. */
export function QRCodeGenerate({
  disabled = false,
  size = 100,
  testID = 'qr_code',
  ...code
}: QRCodeGenerateProps) {
  return (
    <Enlargeable
      disabled={disabled}
      enlarged={<QRCode {...code} size={larger} testID={testID} />}
      margin={margin}
      testIDs={{ button: `${testID}_button`, close: `${testID}_close_icon` }}
    >
      <View style={{ width: size, height: size, opacity: disabled ? 0.1 : 1 }}>
        <QRCode {...code} size={size} testID={testID} />
      </View>
    </Enlargeable>
  );
}
