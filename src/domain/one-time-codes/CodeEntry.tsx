import { StyleSheet, View } from 'react-native';
import { scaled, translate as translateCommon } from '@/core';
import { CodeField, keepsFocus, LightTheme, Loading, Text, Touchable } from '@/common-ui';
import { translate } from './texts';
import type { useCodeEntry } from './useCodeEntry';

type CodeEntryProps = {
  entry: ReturnType<typeof useCodeEntry>;
  /** What a screen reader calls the places. */
  label?: string;
  /** How the time is written until another one can be had. */
  waiting?: { text: string; unit: string };
  testIDs: {
    input: string;
    resend: string;
    message?: string;
    loading?: string;
    countdown?: string;
    /** The countdown with its text. */
    waiting?: string;
  };
};

const usualWait = () => ({
  text: translate('codeEntry.resendCodeIn'),
  unit: ` ${translate('codeEntry.second')}`,
});

/** The places for a one-time code, what is wrong with it, and the way to another one. */
export function CodeEntry({
  entry,
  label = translate('codeEntry.code'),
  waiting = usualWait(),
  testIDs,
}: CodeEntryProps) {
  const { isOnColor, isChecking, isSending, messages, secondsLeft } = entry;
  const color = isOnColor ? colors.white : colors.black87;
  const problem = (text: string | undefined, testID?: string) =>
    !!text && (
      <Text role="alert" variants="body" color={colors.error} testID={testID}>
        {text}
      </Text>
    );
  return (
    <View style={styles.entry}>
      <View style={styles.places}>
        <View style={isChecking && styles.hidden}>
          <CodeField
            label={label}
            length={entry.length}
            isOnColor={isOnColor}
            digits={entry.digits}
            isWrong={!!messages.code}
            onChange={(text) => void entry.type(text)}
            testID={testIDs.input}
          />
        </View>
        {isChecking && (
          <View style={styles.checking}>
            <Loading color={color} testID={testIDs.loading} />
          </View>
        )}
      </View>
      {problem(messages.code, testIDs.message)}
      <View style={[styles.again, isChecking && styles.faint]}>
        <Text variants="bodyLarge" color={color} testID={testIDs.waiting}>
          {secondsLeft ? waiting.text : entry.hasCode && translateCommon('didNotReceivedCode')}
          {!!secondsLeft && (
            <Text variants="bodyLargeBold" color={color} testID={testIDs.countdown}>
              {` ${secondsLeft}${waiting.unit}`}
            </Text>
          )}
        </Text>
        {entry.canAsk && (
          // Never disabled: a second tap would then miss it, and take the keyboard away.
          <Touchable reach={12} onPress={entry.askAgain} {...keepsFocus} testID={testIDs.resend}>
            <Text
              variants="bodyLargeBold"
              color={isOnColor ? colors.white : colors.primary}
              style={isOnColor && styles.underlined}
              testID={`${testIDs.resend}_title`}
            >
              {translateCommon('resend')}
            </Text>
          </Touchable>
        )}
        {isSending && <Loading size="small" color={color} />}
      </View>
      {problem(messages.sending)}
    </View>
  );
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  entry: { gap: scaled(space[4]) },
  places: { justifyContent: 'center' },
  hidden: { opacity: 0 },
  checking: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  again: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: scaled(space[2]) },
  faint: { opacity: 0.4 },
  underlined: { textDecorationLine: 'underline' },
});
