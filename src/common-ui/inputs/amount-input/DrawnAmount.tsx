import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text, type TextVariant } from '../../text';
import { LightTheme } from '../../theme';
import { Cursor } from './Cursor';

type DrawnAmountProps = {
  shown: string;
  /** Shows while there is no amount. */
  placeholder: string;
  variant: TextVariant;
  fontSize: number;
  isDisabled: boolean;
  hasCursor: boolean;
  style?: StyleProp<ViewStyle>;
  testID: string;
};

/** The amount that the member sees. Touches go through it to the field that takes the keys. */
export function DrawnAmount(props: DrawnAmountProps) {
  const { shown, placeholder, variant, fontSize, isDisabled, hasCursor, style, testID } = props;
  const id = (role: string) => testID && `${testID}_text_input_${role}`;
  return (
    <View style={[styles.row, style]} pointerEvents="none" aria-hidden>
      {!!shown && (
        <Text
          variants={variant}
          color={isDisabled ? colors.black38 : colors.black87}
          numberOfLines={1}
          style={{ fontSize }}
          testID={id('value')}
        >
          {shown}
        </Text>
      )}
      <Cursor isShown={hasCursor} />
      {!shown && !!placeholder && (
        <Text variants={variant} color={colors.placeholder} testID={id('placeholder')}>
          {placeholder}
        </Text>
      )}
    </View>
  );
}

const { colors } = LightTheme;
const styles = StyleSheet.create({
  row: { position: 'absolute', inset: 0, flexDirection: 'row', alignItems: 'center' },
});
