import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { scaled } from '@/core';
import { Text } from '../../text';
import { LightTheme } from '../../theme';

export type Messages = {
  messageError?: string;
  messageSuccess?: string;
  messageDescription?: string;
};

/** Of a line's box, and of its words. */
export type MessageStyles = {
  [Kind in keyof Messages as `${Kind}ContentStyle`]?: StyleProp<ViewStyle>;
} & {
  [Kind in keyof Messages as `${Kind}TextStyle`]?: StyleProp<TextStyle>;
};

type FieldMessagesProps = Messages & {
  /** For the field to name as what describes it. */
  id?: string;
  /** A line's identifier: its kind is "error", "success" or "description". */
  testIDOf?: (kind: string) => string;
  /** Some fields explain first, others say first what is wrong. */
  descriptionFirst?: boolean;
  styles?: MessageStyles;
};

const errorFirst = ['messageError', 'messageSuccess', 'messageDescription'] as const;
const explanationFirst = ['messageDescription', 'messageError', 'messageSuccess'] as const;

/** The lines under a field. Whatever is given shows, whatever the field's status. */
export function FieldMessages(props: FieldMessagesProps) {
  const { id, testIDOf, descriptionFirst, styles = {}, ...given } = props;
  const lines = (descriptionFirst ? explanationFirst : errorFirst).filter((kind) => given[kind]);
  if (!lines.length) return null;
  return (
    <View id={id}>
      {lines.map((kind) => (
        <View key={kind} style={[{ marginTop: gap }, styles[`${kind}ContentStyle`]]}>
          <Text
            variants="body"
            role={kind === 'messageError' ? 'alert' : undefined}
            color={inks[kind]}
            style={styles[`${kind}TextStyle`]}
            testID={testIDOf?.(words[kind])}
          >
            {given[kind]}
          </Text>
        </View>
      ))}
    </View>
  );
}

/** What a screen reader says of a field beside its name and value. */
export function spokenState(
  { messageError, messageSuccess, messageDescription }: Messages,
  linesId: string,
  { isWrong, isDisabled }: { isWrong: boolean; isDisabled: boolean },
) {
  const hint = messageError || messageDescription || messageSuccess || undefined;
  return {
    // Phones say the hint; browsers read the lines themselves.
    accessibilityHint: hint,
    'aria-describedby': hint && linesId,
    'aria-invalid': isWrong || undefined,
    'aria-disabled': isDisabled || undefined,
  };
}

const { colors, space } = LightTheme;
const gap = scaled(space[1]);
const inks = {
  messageError: colors.error,
  messageSuccess: colors.success,
  messageDescription: colors.black60,
};
const words = {
  messageError: 'error',
  messageSuccess: 'success',
  messageDescription: 'description',
};
