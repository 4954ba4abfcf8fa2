import { View } from 'react-native';
import { scaledSize } from '@/core';
import { later } from '../scene/later';
import { Enlargeable, widestCode } from './Enlargeable';
import type { QRCodeProps } from './QRCode';

const QRCode = later(async () => ({ default: (await import('./drawn')).QRCode }));

type QRCodeGenerateProps = QRCodeProps & {
  /** For a code that has expired: it is faint, and can't be enlarged. */
  disabled?: boolean;
};

/** A QR code that a press enlarges. */
export function QRCodeGenerate({
  disabled = false,
  size = 100,
  testID = 'qr_code',
  ...code
}: QRCodeGenerateProps) {
  const larger = Math.min(Math.max(size, scaledSize.deviceWidth * 0.67), widestCode);
  return (
    <Enlargeable
      disabled={disabled}
      enlarged={<QRCode {...code} size={larger} testID={testID} />}
      testIDs={{ button: `${testID}_button`, close: `${testID}_close_icon` }}
    >
      <View style={{ width: size, height: size, opacity: disabled ? 0.1 : 1 }}>
        <QRCode {...code} size={size} testID={testID} />
      </View>
    </Enlargeable>
  );
}
