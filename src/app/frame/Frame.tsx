import type { PropsWithChildren } from 'react';
import { GlobalPopupID } from '@/core';
import { LayerHost, PopupProvider, ToastMessagesContainer } from '@/common-ui';
import { CaptchaHost } from '@/domain/one-time-codes/CaptchaHost';
import { Confetti } from '@/domain/points/Confetti';
import { BiometricsDrawer } from '@/features/biometrics/BiometricsDrawer';
import { ScanPrompt } from '@/features/nfc/ScanPrompt';

/** What can appear above the screens. */
export const Frame = ({ children }: PropsWithChildren) => (
  <>
    <LayerHost>
      {children}
      <BiometricsDrawer />
      <CaptchaHost />
      <ScanPrompt />
    </LayerHost>
    <Confetti />
    <PopupProvider popupId={GlobalPopupID} />
    <ToastMessagesContainer />
  </>
);
