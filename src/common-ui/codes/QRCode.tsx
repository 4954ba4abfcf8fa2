import { encodeQR } from 'etiket/qr';
import { View } from 'react-native';
import { makeTestAttributes } from '../helpers/testAttributes';
import { DrawnModules, type Modules } from './Modules';
import { translate } from './texts';

export type QRCodeProps = { value?: string; size?: number; color?: string; testID?: string };

/** No code for a text that is empty, or longer than one can hold. */
function encode(value: string): Modules {
  try {
    return value ? encodeQR(value) : [];
  } catch {
    return [];
  }
}

export default function QRCode({ value = '', size = 100, color, testID }: QRCodeProps) {
  return (
    <View
      role="img"
      aria-label={translate('codes.qrCode')}
      style={{ width: size, height: size }}
      {...(testID && makeTestAttributes(testID))}
    >
      <DrawnModules modules={encode(value)} width={size} height={size} color={color} />
    </View>
  );
}
