import { useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { Text } from '../../text';
import { LightTheme } from '../../theme';
import { Cursor } from '../amount-input/Cursor';
import { useAskedFocus } from '../field/focus';

export type CodeFieldProps = {
  /** How many digits the code has. */
  length: number;
  label: string;
  digits: string;
  isWrong: boolean;
  onChange: (text: string) => void;
  testID: string;
};

/** A place for each digit. The phone offers the code that has just come. */
export function CodeField({ length, label, digits, isWrong, onChange, testID }: CodeFieldProps) {
  const field = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  // Whatever was touched while the sheet came up.
  useAskedFocus(field, true);
  return (
    <View style={styles.row}>
      {Array.from({ length }, (_, place) => (
        <View
          key={place}
          style={[styles.place, place === digits.length && styles.current, isWrong && styles.wrong]}
          testID={`otp_item_${place}`}
        >
          {place < digits.length && <Text variants="h2">{digits[place]}</Text>}
          {place === digits.length && <Cursor isShown={isFocused} />}
        </View>
      ))}
      {/* Lies over the places: what it holds is drawn there. */}
      <TextInput
        ref={field}
        autoFocus
        accessibilityLabel={label}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        caretHidden
        maxLength={length}
        value={digits}
        onChangeText={onChange}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[StyleSheet.absoluteFill, styles.field]}
        testID={testID}
      />
    </View>
  );
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: scaled(space[2]) },
  place: {
    width: scaledSize.scale(58),
    height: scaledSize.verticalScale(64),
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: colors.black12,
  },
  current: { borderColor: colors.primary },
  wrong: { borderColor: colors.error },
  field: { opacity: 0 },
});
