import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { sessionsEnded, showError } from '@/api';
import { logger, NavigationService, PopupManager, useHandedOver } from '@/core';
import { useDisAppear } from '@/common-ui';
import { askForCamera } from '@/domain/camera/askForCamera';
import { identityVendor } from '@/platform/identity-vendor';
import { finalizeKycSession } from '../identityCases';
import { isReceived, showReceived } from '../result/received';
import { translate } from '../texts';

const tell = (message: string) =>
  void PopupManager.instance?.show({ message, confirmButton: { text: translate('ok') } });

/** Leads through the vendor's own screens, and tells the platform of what came out. */
export function useVendorCheck() {
  const { token } = useHandedOver('kycDocumentInstructionScreen') ?? {};
  const navigation = useNavigation();
  const [isChecking, setChecking] = useState(false);
  useDisAppear(undefined, [finalizeKycSession]);

  async function check() {
    // A session is opened by the form alone.
    if (!token) return NavigationService.replace('kycGeneralInfoScreen');
    if (!identityVendor.isAvailable()) return tell(translate('kyc.jumio.unavailable'));
    const isAllowed = await askForCamera({
      title: translate('kyc.jumio.cameraDenied'),
      message: translate('kyc.jumio.cameraRemind'),
    });
    // Who has gone back while the camera was asked for is not taken to the vendor.
    if (!isAllowed || !navigation.isFocused()) return;

    const session = sessionsEnded();
    const found = await identityVendor.check(token);
    // Nobody is there any more whose check it was.
    if (session !== sessionsEnded()) return;
    // The vendor's screens have told the member why, or were closed: another try takes the same session.
    if (!found) return logger.warn('The identity vendor ended without a result');
    const { accountId, workflowId: workflowExecutionId } = found;
    const outcome = await finalizeKycSession({ accountId, workflowExecutionId });
    if (!(await isReceived(outcome))) return showError(outcome);
    showReceived('kycVerifyCompleteScreen', navigation);
  }

  return {
    isChecking,
    async start() {
      if (isChecking) return;
      setChecking(true);
      try {
        await check();
      } catch (error) {
        logger.error('The identity vendor did not start:', (error as Error).message);
        tell(translate('kyc.jumio.unavailable'));
      }
      setChecking(false);
    },
  };
}
