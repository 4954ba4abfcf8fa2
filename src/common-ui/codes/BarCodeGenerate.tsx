import { useState } from 'react';
import { View } from 'react-native';
import type { BarcodeProps } from './Barcode';
import { later } from '../scene/later';
import { Enlargeable, widestCode } from './Enlargeable';

const Barcode = later(async () => ({ default: (await import('./drawn')).Barcode }));

type BarCodeGenerateProps = BarcodeProps & { testID?: string };

/** A barcode that a press shows over a darkened screen. */
export function BarCodeGenerate({ testID = 'barcode', ...code }: BarCodeGenerateProps) {
  const { format, maxWidth = 250, height = 100 } = code;
  // There is nothing to enlarge of a text that its format can't hold.
  const wanted = `${format} ${code.value}`;
  const [undrawn, setUndrawn] = useState<string>();
  const larger = { maxWidth: Math.min(maxWidth * 1.5, widestCode), height: height * 1.5 };
  return (
    <Enlargeable
      disabled={!code.value || undrawn === wanted}
      enlarged={<Barcode {...code} {...larger} onError={undefined} />}
      testIDs={{ button: `${testID}_button`, close: `${testID}_close_icon` }}
    >
      <View style={{ minHeight: height }} testID={testID}>
        <Barcode
          {...code}
          onError={(error) => {
            setUndrawn(wanted);
            code.onError?.(error);
          }}
        />
      </View>
    </Enlargeable>
  );
}
