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
import { Text } from '../text';
import { useLatest } from '../hooks/useLatest';
import { DrawnModules, type Modules } from './Modules';
import { translate } from './texts';

type BarcodeFormat = 'CODE128' | 'CODE39' | 'EAN13' | 'pdf417';

export type BarcodeProps = {
  value?: string;
  format?: BarcodeFormat;
  /** The widest drawing: the bars become as narrow as that asks for. */
  maxWidth?: number;
  height?: number;
  /** Of one bar. */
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

function encode(value: string, format: BarcodeFormat): Modules | Error {
  if (!value) return new Error('There is nothing to encode.');
  try {
    if (format === 'pdf417') return encodePDF417(value).matrix;
    const widths = encodeBars(value, { type: format.toLowerCase() as BarcodeType });
    return [widths.flatMap((width, index) => Array<boolean>(width).fill(index % 2 === 0))];
  } catch (error) {
    return error as Error;
  }
}

/** Bars that end between two pixels blur, and a scanner then misreads them. */
function widthOf(bars: number, bar: number, maxWidth = Infinity) {
  const ratio = PixelRatio.get();
  const narrowed = Math.floor((maxWidth / bars) * ratio) / ratio || maxWidth / bars;
  return bars * Math.min(bar, narrowed);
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
  const drawnWidth = isStacked
    ? (maxWidth ?? 250)
    : widthOf(modules[0]?.length ?? 0, width, maxWidth);
  return (
    <View
      role="img"
      aria-label={translate('codes.barcode')}
      style={[styles.code, { backgroundColor: background }, !isStacked && style]}
    >
      <DrawnModules modules={modules} width={drawnWidth} height={height} color={lineColor} />
      {!!text && !isStacked && (
        <Text variants="body" textAlignCenter style={textStyle}>
          {text}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ code: { alignItems: 'center', gap: 4 } });
