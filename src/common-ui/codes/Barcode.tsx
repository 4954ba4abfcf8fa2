import { encodeBars, type BarcodeType } from 'etiket/barcode';
import { encodePDF417 } from 'etiket/pdf417';
import { useEffect } from 'react';
import {
  PixelRatio,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { spokenAs } from '../helpers/spokenAs';
import { useLatest } from '../hooks/useLatest';
import { Text } from '../text';
import { DrawnModules, type Modules } from './Modules';
import { translate } from './texts';

type BarcodeFormat = 'CODE128' | 'CODE39' | 'EAN13' | 'pdf417';

export type BarcodeProps = {
  value?: string;
  format?: BarcodeFormat;
  /** The widest drawing, with its light margin: the bars become as narrow as that asks for. */
  maxWidth?: number;
  /** The lowest of a stacked code, whose rows are as high as scanners need them. */
  height?: number;
  /** The widest bar. */
  width?: number;
  lineColor?: string;
  background?: string;
  /** Stands under the bars. */
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** The format can't hold the value: nothing is drawn. */
  onError?: (error: Error) => void;
};

const lightOf = (count: number) => Array<boolean>(count).fill(false);

/** Scanners find a code by the light around it. */
const withMargin = (row: boolean[], count: number) => [
  ...lightOf(count),
  ...row,
  ...lightOf(count),
];

function encode(value: string, format: BarcodeFormat): Modules | Error {
  if (!value) return new Error('There is nothing to encode.');
  try {
    if (format === 'pdf417') {
      const rows = encodePDF417(value).matrix.map((row) => withMargin(row, 2));
      const light = lightOf(rows[0]?.length ?? 0);
      return [light, ...rows, light];
    }
    const widths = encodeBars(value, { type: format.toLowerCase() as BarcodeType });
    const bars = widths.flatMap((width, index) => Array<boolean>(width).fill(index % 2 === 0));
    return [withMargin(bars, 10)];
  } catch (error) {
    return error as Error;
  }
}

/** The share of each of so many. Bars that end between two pixels blur, and a scanner then misreads them. */
function shareOf(length: number, count: number) {
  const ratio = PixelRatio.get();
  return Math.floor((length / count) * ratio) / ratio || length / count;
}

type Room = Required<Pick<BarcodeProps, 'width' | 'height'>> & Pick<BarcodeProps, 'maxWidth'>;

function sizeOf(modules: Modules, { maxWidth, width, height }: Room) {
  const rows = modules.length;
  const columns = modules[0]?.length ?? 0;
  if (rows === 1)
    return { width: columns * Math.min(width, shareOf(maxWidth ?? Infinity, columns)), height };
  const side = shareOf(maxWidth ?? 250, columns);
  return { width: columns * side, height: rows * Math.max(3 * side, shareOf(height, rows)) };
}

export default function Barcode({
  value = '',
  format = 'CODE128',
  maxWidth,
  height = 100,
  width = 2,
  lineColor,
  background = '#ffffff',
  text,
  textStyle,
  style,
  onError,
}: BarcodeProps) {
  const modules = encode(value, format);
  const failure = modules instanceof Error ? modules.message : undefined;
  const tell = useLatest((message: string) => onError?.(new Error(message)));
  useEffect(() => {
    if (failure) tell(failure);
  }, [failure, value, format, tell]);

  if (modules instanceof Error) return null;
  const isStacked = format === 'pdf417';
  return (
    <View
      {...spokenAs(translate('codes.barcode'))}
      style={[styles.code, { backgroundColor: background }, !isStacked && style]}
    >
      <DrawnModules
        {...sizeOf(modules, { maxWidth, width, height })}
        modules={modules}
        color={lineColor}
      />
      {!!text && !isStacked && (
        <Text variants="body" textAlignCenter style={textStyle}>
          {text}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ code: { alignItems: 'center', gap: 4 } });
