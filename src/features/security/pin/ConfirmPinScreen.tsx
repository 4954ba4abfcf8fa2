import { getInlineMessage, isOffline, showError, statusCodeOf, tellNext } from '@/api';
import { NavigationService, PopupManager, useHandedOver } from '@/core';
import { isWrongPin, useDisAppear, useIsMounted, useWhenInFront } from '@/common-ui';
import { sayUnconfirmed } from '../sayUnconfirmed';
import { pinNotSaved, updatePinByUserId } from '../securityCases';
import { translate } from '../texts';
import { PinStep } from './PinStep';

/** The last step: the new PIN once more, which puts it in the old one's place. */
export default function ConfirmPinScreen() {
  const { currentPin = '', pin = '' } = useHandedOver('securityConfirmPinScreen') ?? {};
  const isMounted = useIsMounted();
  const whenInFront = useWhenInFront();
  useDisAppear(undefined, [updatePinByUserId]);

  async function take(newPin: string, forgetProblem: () => void) {
    if (newPin !== pin) return { problem: getInlineMessage('standard045'), keepsDigits: true };
    forgetProblem();
    if (isOffline()) return { problem: getInlineMessage('standard017') };
    const outcome = await updatePinByUserId({ pin: currentPin, newPin });
    // Without a connection the member may have gone on, and is to know which PIN holds all the same.
    if (!isMounted()) return tellNext();
    if (statusCodeOf(outcome) === pinNotSaved) return { problem: getInlineMessage('standard045') };
    if (outcome.kind === 'accepted')
      return whenInFront(() => NavigationService.navigate('securityScreen'));
    if (isWrongPin(outcome)) {
      // It was right in the first step: another phone has changed it since.
      whenInFront(() => NavigationService.navigate('securityCurrentPinScreen'));
      return void PopupManager.instance?.show({
        message: translate('verifyNewPin.oldPinChanged'),
        confirmButton: { text: translate('ok') },
      });
    }
    if (outcome.kind !== 'unknown') {
      showError(outcome);
      return { keepsDigits: true };
    }
    // The first step finds out which of the two holds now.
    whenInFront(() => NavigationService.navigate('securityCurrentPinScreen'));
    return sayUnconfirmed('verifyNewPin');
  }
  return (
    <PinStep
      title="verifyNewPin.title"
      subTitle="verifyNewPin.subTitle"
      take={take}
      testID="security_confirm_pin"
    />
  );
}
