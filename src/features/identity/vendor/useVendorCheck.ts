import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { sessionsEnded, showError } from '@/api';
import {
  endsMembership,
  logger,
  NavigationService,
  PopupManager,
  startTask,
  useHandedOver,
} from '@/core';
import { useDisAppear } from '@/common-ui';
import { askForCamera } from '@/domain/camera/askForCamera';
import { identityVendor } from '@/platform/identity-vendor';
import { finalizeKycSession } from '../identityCases';
import { isReceived, showReceived } from '../result/received';
import { translate } from '../texts';

const tell = (message: string) =>
  void PopupManager.instance?.show({ message, confirmButton: { text: translate('ok') } });

/** Gives nothing, and says so, when the session of who is checked ends meanwhile. */
async function checkInSession(token: string) {
  const session = sessionsEnded();
  const over = new AbortController();
  const stopFollowing = startTask({ matcher: endsMembership, effect: () => over.abort() });
  const found = await identityVendor.check(token, over.signal).finally(stopFollowing);
  if (session === sessionsEnded()) return found;
  return tell(translate('kyc.jumio.sessionOver'));
}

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

    const found = await checkInSession(token);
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
