import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { moneyInMotion } from '@/api';
import { backButton } from '@/platform/back';
import { Layer } from '../modal/Layer';
import { Toast, ToastDurations } from '../toast/types';
import { translate } from './texts';

let told = '';

/** Says it once, however often the member tries, and for no longer than it is so. */
export function tellUnderWay() {
  const { globalToast } = Toast;
  if (!globalToast || globalToast.isOpen(told)) return;
  told = globalToast.show(translate('pinDrawer.underWay'), { duration: ToastDurations.long });
  const stop = moneyInMotion.subscribe((isRunning) => {
    if (isRunning) return;
    stop();
    globalToast.hide(told);
  });
}

/** Lies over the screens while money is in motion and its drawer is closed: nothing leads on or away. */
export function Hold() {
  useEffect(
    () =>
      backButton.subscribe(() => {
        tellUnderWay();
        return true;
      }),
    [],
  );
  return (
    <Layer>
      <Pressable
        aria-label={translate('pinDrawer.underWay')}
        style={StyleSheet.absoluteFill}
        onPress={tellUnderWay}
        testID="payment_hold"
      />
    </Layer>
  );
}

/** Listens to the navigator: while money is in motion, nothing else takes a screen away either. */
export function holdForMoney(event: { preventDefault: () => void }) {
  if (!moneyInMotion.isRunning()) return;
  event.preventDefault();
  tellUnderWay();
}
