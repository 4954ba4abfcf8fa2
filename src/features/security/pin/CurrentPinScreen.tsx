import { useNavigation } from '@react-navigation/native';
import { getInlineMessage, hasOwnWords, isOffline, showError } from '@/api';
import { handOver, NavigationService } from '@/core';
import { LightTheme, Text, Touchable } from '@/common-ui';
import { checkWalletPin } from '@/features/wallet-pin/offers';
import { sendPinLink } from '../sendPinLink';
import { translate } from '../texts';
import { PinStep } from './PinStep';

async function take(pin: string, isInFront: () => boolean) {
  if (isOffline()) return { problem: getInlineMessage('standard017') };
  const outcome = await checkWalletPin({ pin });
  if (!isInFront()) return undefined;
  if (outcome.kind === 'accepted' && outcome.result) {
    handOver('securitySetPinScreen', { currentPin: pin });
    return NavigationService.navigateWithoutAuthentication('securitySetPinScreen');
  }
  if (outcome.kind === 'notSent' || outcome.kind === 'overtaken') return undefined;
  // No answer says nothing about the PIN.
  if (outcome.kind === 'unknown') return { problem: getInlineMessage('standard017') };
  if (hasOwnWords(outcome)) return showError(outcome);
  return { problem: getInlineMessage('standard020') };
}

/** The first step: whoever changes the PIN knows the one that holds. */
export default function CurrentPinScreen() {
  const navigation = useNavigation();
  return (
    <PinStep
      title="currentPin.title"
      subTitle="currentPin.subTitle"
      take={(pin) => take(pin, navigation.isFocused)}
      testID="security_current_pin"
    >
      <Touchable reach={12} onPress={() => void sendPinLink()}>
        <Text variants="bodyLargeBold" textAlignCenter color={LightTheme.colors.primary}>
          {translate('security.forgotWalletPin')}
        </Text>
      </Touchable>
    </PinStep>
  );
}
