import { StyleSheet } from 'react-native';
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
    <Text
      variants={variants}
      onLayout={({ nativeEvent }) =>
        onMeasure(nativeEvent.layout.height > (lines + 0.5) * lineHeight)
      }
      style={styles.unseen}
      aria-hidden
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
});
