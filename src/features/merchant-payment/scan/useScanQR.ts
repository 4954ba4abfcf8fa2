import { useRef, useState } from 'react';
import { showError } from '@/api';
import { NavigationService, PopupManager, useRouteParams } from '@/core';
import { type SheetHandle, useAppear, useStatusBar } from '@/common-ui';
import { useCamera } from '@/domain/camera/useCamera';
import { steadyNow } from '@/platform/clock';
import type { ScannedCode } from '@/platform/code-camera';
import { translate } from '../texts';
import { useCodes } from './useCodes';

const outOfSightAfter = 1500;
const timeToLeave = 3000;

/**
 * A code that was refused stays in front of the camera for a while, and isn't read again until it has been
 * away: else what is said about it would come back as soon as it was closed.
 */
function useRefused() {
  const refused = useRef<{ code: string; seenAt: number }>(undefined);
  const see = () => void (refused.current && (refused.current.seenAt = steadyNow()));
  return {
    refuse: (code?: string) =>
      void (refused.current = code ? { code, seenAt: steadyNow() } : undefined),
    see,
    isStillHeld(code: string) {
      const isHeld =
        refused.current?.code === code && steadyNow() - refused.current.seenAt < outOfSightAfter;
      if (isHeld) see();
      return isHeld;
    },
  };
}

/** Who comes back from where a code led still holds it in sight, and has time to leave before it counts again. */
function useFollowed() {
  const followed = useRef<{ code: string; countsFrom: number }>(undefined);
  return {
    follow: (code: string) => void (followed.current = { code, countsFrom: Infinity }),
    comeBack: () =>
      void (followed.current && (followed.current.countsFrom = steadyNow() + timeToLeave)),
    isTooSoon: (code: string) =>
      followed.current?.code === code && steadyNow() < followed.current.countsFrom,
  };
}

/** Looks for a code, and rests from the moment that it has one until the member is told or comes back. */
export function useScanQR() {
  const { onlyTransferToExternal = false } = useRouteParams<'scanQRCode'>();
  const drawer = useRef<SheetHandle>(null);
  const codes = useCodes();
  const refused = useRefused();
  const followed = useFollowed();
  const [doing, setDoing] = useState<'looking' | 'resting' | 'reading'>('looking');
  // The camera goes on telling until the next drawing.
  const isDeaf = useRef(false);

  function turnTo(next: typeof doing) {
    isDeaf.current = next !== 'looking';
    refused.see();
    setDoing(next);
  }
  const camera = useCamera({ isResting: doing !== 'looking' });
  useStatusBar('light');
  useAppear(() => {
    refused.refuse();
    followed.comeBack();
    turnTo('looking');
  });

  async function onCodes([found]: ScannedCode[]) {
    if (!found || isDeaf.current || refused.isStillHeld(found.value)) return;
    if (followed.isTooSoon(found.value)) return;
    turnTo('reading');
    const reading = await codes.follow(found.value);
    if (!reading) return;
    turnTo('resting');
    if (reading.kind === 'leads') followed.follow(found.value);
    const onGone = () => {
      refused.refuse(found.value);
      turnTo('looking');
    };
    if (reading.kind === 'failed') showError(reading.outcome, { onGone });
    if (reading.kind === 'invalid')
      PopupManager.instance?.show({
        message: translate('payment.scanQr.invalidCode'),
        messageNumberOfLines: 1,
        confirmButton: { text: translate('payment.scanQr.confirmButton') },
        onGone,
      });
  }

  return {
    drawer,
    onlyTransferToExternal,
    isReading: doing === 'reading',
    camera: {
      ...camera,
      onCodes,
      onReady() {
        refused.see();
        camera.onReady();
      },
    },
    goBack: () => camera.hasSettled && NavigationService.goBack(),
    openDrawer() {
      turnTo('resting');
      drawer.current?.open();
    },
    onDrawerClosed: () => turnTo('looking'),
  };
}
