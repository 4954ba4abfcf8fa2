import { StyleSheet, View } from 'react-native';
import { useRoute } from '@react-navigation/native';
import { getInlineMessage } from '@/api';
import { NavigationService } from '@/core';
import {
  AuthScreen,
  InputPin,
  isColorful,
  KeyboardNumeric,
  LightTheme,
  Text,
  sayOnColor,
  usePinEntry,
} from '@/common-ui';
import { newcomer } from '../newcomer';
import { translate } from '../texts';

const steps = {
  setPinScreen: {
    title: 'setPin.title',
    subTitle: 'setPin.subTitle',
    testID: 'set-pin-screen',
    isRight: () => true,
    goOn(pin: string) {
      newcomer.tell({ pin });
      NavigationService.navigateWithoutAuthentication('confirmPinScreen');
    },
  },
  confirmPinScreen: {
    title: 'confirmPin.title',
    subTitle: 'confirmPin.subTitle',
    testID: 'confirm-pin-screen',
    isRight: (pin: string) => pin === newcomer.get().pin,
    // Back from there, the PIN is chosen anew.
    goOn: () => NavigationService.replace('completeBasicInfoScreen'),
  },
} as const;

/** The wallet PIN, chosen and then entered once more. */
export default function PinScreen() {
  const step = steps[useRoute().name as keyof typeof steps];
  const { pin, problem, enter } = usePinEntry((typed) => {
    if (step.isRight(typed)) return step.goOn(typed);
    const wrong = getInlineMessage('standard045');
    if (isColorful) sayOnColor(wrong);
    return { problem: wrong };
  });

  return (
    <AuthScreen
      title={translate(step.title)}
      description={translate(step.subTitle)}
      testID={`${step.testID}-container`}
      footer={
        <KeyboardNumeric
          value={pin}
          onChangeText={(typed) => void enter(typed)}
          testID={`${step.testID}-keyboard-numeric`}
        />
      }
    >
      <View style={styles.entry}>
        <InputPin
          pin={pin}
          isOnColor={isColorful}
          testID={`${step.testID}-dots`}
          dotID={`${step.testID}-dot-`}
        />
        {problem && !isColorful && (
          <Text
            role="alert"
            variants="body"
            textAlignCenter
            color={LightTheme.colors.error}
            testID={`${step.testID}-error-message`}
          >
            {problem}
          </Text>
        )}
      </View>
    </AuthScreen>
  );
}

const styles = StyleSheet.create({ entry: { flexGrow: 1, justifyContent: 'center', gap: 16 } });
