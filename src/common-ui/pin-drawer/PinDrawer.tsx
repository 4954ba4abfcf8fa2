import { useEffect, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { moneyInMotion } from '@/api';
import { screenInFront } from '@/core';
import { appLifecycle } from '@/platform/app-lifecycle';
import { Hold } from './Hold';
import { pinHost, pinIsAsked, type CheckPin, type PinOpening } from './host';
import type * as Content from './PinSheet';

type PinDrawerProps = { checkPin: CheckPin; testID?: string };

/** The drawer for the wallet PIN. It is mounted once, above the screens; `withPin` opens it. */
export function PinDrawer({ checkPin, testID = 'pin_drawer' }: PinDrawerProps) {
  const [shown, setShown] = useState<{ number: number; opening: PinOpening; asker?: string }>();
  const isMoneyMoving = useSyncExternalStore(moneyInMotion.subscribe, moneyInMotion.isRunning);
  useEffect(() => (isMoneyMoving ? appLifecycle.keepOpen() : undefined), [isMoneyMoving]);

  useLayoutEffect(() => {
    let count = 0;
    let newest: PinOpening | undefined;
    const host = {
      checkPin,
      open(opening: PinOpening) {
        newest?.onLeft();
        newest = opening;
        setShown({ number: ++count, opening, asker: screenInFront() });
        pinIsAsked.set(true);
      },
    };
    pinHost.current = host;
    pinIsAsked.set(false);
    return () => {
      newest?.onLeft();
      // The next window's may be here already, and ask.
      if (pinHost.current !== host) return;
      pinHost.current = undefined;
      pinIsAsked.set(false);
    };
  }, [checkPin]);

  if (!shown) return isMoneyMoving ? <Hold /> : null;
  // Evaluated when a PIN is first asked for.
  const { PinSheet } = require('./PinSheet') as typeof Content;
  return (
    <PinSheet
      key={shown.number}
      {...shown.opening}
      asker={shown.asker}
      onGone={() => {
        setShown(undefined);
        pinIsAsked.set(false);
      }}
      testID={shown.opening.testID ?? testID}
    />
  );
}
