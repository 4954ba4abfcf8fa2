import { StyleSheet, View } from 'react-native';
import { Text } from '.';
import { typeStyle, type TextVariant } from './variants';

type TextMeterProps = {
  children: string;
  variants: TextVariant;
  /** How many lines show of the text that is cut. */
  lines: number;
  onMeasure: (isLonger: boolean) => void;
};

/**
 * Stands unseen beside a text that is cut short, not in what cuts it, and tells whether there is more: a phone
 * knows only the height that shows, and a browser no number of lines.
 */
export function TextMeter({ children, variants, lines, onMeasure }: TextMeterProps) {
  const { lineHeight = 0 } = typeStyle({ variants });
  return (
    <View style={styles.unseen} aria-hidden>
      <Text
        variants={variants}
        onLayout={({ nativeEvent }) =>
          onMeasure(nativeEvent.layout.height > (lines + 0.5) * lineHeight)
        }
        style={styles.whole}
      >
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // Cuts it, else a browser's page could be scrolled on to its end.
  unseen: { ...StyleSheet.absoluteFill, overflow: 'hidden', opacity: 0, pointerEvents: 'none' },
  // A phone would measure only what shows of one that isn't absolute.
  whole: { position: 'absolute', left: 0, right: 0 },
});
