import { useEffect, useReducer, useState, useSyncExternalStore } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { allowInSettings, logger } from '@/core';
import { useAppear } from '@/common-ui';
import { appLifecycle } from '@/platform/app-lifecycle';
import { permissions, type PermissionStatus } from '@/platform/permissions';
import { askOnceForCamera, wasAskedForCamera } from './askForCamera';

/** A camera that says nothing for so long holds the member no longer. */
const patience = 5000;

/** The camera of a screen: whether it may be used, whether it runs, and what stands in its way. */
export function useCamera({ isResting }: { isResting: boolean }) {
  const [status, setStatus] = useState<PermissionStatus>();
  const [isReady, setReady] = useState(false);
  const [hasSettled, settle] = useReducer(() => true, false);
  const isInFront = useIsFocused();
  const appState = useSyncExternalStore(appLifecycle.subscribe, appLifecycle.current);

  async function learn(answer: Promise<PermissionStatus>) {
    try {
      setStatus(await answer);
    } catch (error) {
      logger.error('The camera permission:', (error as Error).message);
      setStatus('denied');
    }
  }

  useAppear(() => learn(askOnceForCamera()));
  // The member may come back from the system's settings.
  useEffect(
    () =>
      appLifecycle.subscribe((next) => {
        if (next === 'active' && wasAskedForCamera()) void learn(permissions.check('camera'));
      }),
    [],
  );
  useEffect(() => {
    const timer = setTimeout(settle, patience);
    return () => clearTimeout(timer);
  }, []);

  const isGranted = status === 'granted';
  return {
    status,
    isReady,
    isRunning: isGranted && isInFront && appState === 'active' && !isResting,
    /** Whether the screen can be left: a camera that is just starting isn't torn away. */
    hasSettled: hasSettled || (!!status && !isGranted),
    onReady() {
      setReady(true);
      settle();
    },
    onError({ message }: Error) {
      logger.error('The camera:', message);
      setStatus('unavailable');
    },
    openSettings: () => learn(allowInSettings('camera')),
  };
}
