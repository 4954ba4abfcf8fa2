import { useEffect, useEffectEvent, useRef, useState } from 'react';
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
  const seenAt = useRef(new Map<string, number>());
  const see = (code: string) => void seenAt.current.set(code, steadyNow());
  const isInSight = (code: string) =>
    steadyNow() - (seenAt.current.get(code) ?? -Infinity) < outOfSightAfter;
  return {
    refuse: see,
    forget: () => seenAt.current.clear(),
    /** Those in sight stay so for as long as the camera rests. */
    rest: () =>
      [...seenAt.current.keys()]
        .filter((code) => !isInSight(code))
        .forEach((code) => seenAt.current.delete(code)),
    lookAgain: () => [...seenAt.current.keys()].forEach(see),
    isStillHeld(code: string) {
      const isHeld = isInSight(code);
      if (isHeld) see(code);
      return isHeld;
    },
  };
}

/** Looks for a code, and rests from the moment that it has one until the member is told or comes back. */
export function useScanQR() {
  const { onlyTransferToExternal = false } = useRouteParams<'scanQRCode'>();
  const drawer = useRef<SheetHandle>(null);
  const { follow } = useCodes();
  const refused = useRefused();
  // Who comes back still holds codes in sight, and has time to leave before any of them counts.
  const countsFrom = useRef<number>(undefined);
  const [doing, setDoing] = useState<'looking' | 'resting' | 'reading'>('looking');
  // The camera goes on telling until the next drawing.
  const isDeaf = useRef(false);

  function turnTo(next: typeof doing) {
    isDeaf.current = next !== 'looking';
    if (next === 'looking') refused.lookAgain();
    setDoing(next);
  }
  const camera = useCamera({ isResting: doing !== 'looking' });
  const rest = useEffectEvent(refused.rest);
  useEffect(() => {
    if (!camera.isRunning) rest();
  }, [camera.isRunning]);
  useStatusBar('light');
  useAppear(() => {
    const isBack = countsFrom.current !== undefined;
    countsFrom.current = isBack ? steadyNow() + timeToLeave : 0;
    refused.forget();
    turnTo('looking');
  });

  async function onCodes(codes: ScannedCode[]) {
    if (isDeaf.current || steadyNow() < (countsFrom.current ?? 0)) return;
    // Each is asked for, so that all of them stay known as in sight.
    const [found] = codes.filter(({ value }) => !refused.isStillHeld(value));
    if (!found) return;
    turnTo('reading');
    const reading = await follow(found.value);
    if (!reading) return;
    turnTo('resting');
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
        refused.lookAgain();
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
