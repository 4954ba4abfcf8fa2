import { encodeQR } from 'etiket/qr';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { spokenAs } from '../helpers/spokenAs';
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

/** Squares that end between two pixels blur: they are as large as whole pixels let them be. */
function sharpSide(count: number, size: number) {
  const ratio = PixelRatio.get();
  return (Math.floor((size * ratio) / count) * count) / ratio || size;
}

export default function QRCode({ value = '', size = 100, color, testID }: QRCodeProps) {
  const modules = encode(value);
  const side = sharpSide(modules.length, size);
  return (
    <View
      {...spokenAs(translate('codes.qrCode'))}
      style={[styles.box, { width: size, height: size }]}
      {...(testID && makeTestAttributes(testID))}
    >
      <DrawnModules modules={modules} width={side} height={side} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
