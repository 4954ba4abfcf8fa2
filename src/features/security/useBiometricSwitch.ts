import { useReducer, useState } from 'react';
import { useSelector } from 'react-redux';
import { AppConfig, authSelectors, setEnableBiometric, store } from '@/core';
import { useAppear } from '@/common-ui';
import { Biometrics, checkSensor } from '@/features/biometrics/offers';

/** Whether the member signs in by face or finger, and the way to change that. */
export function useBiometricSwitch() {
  const isEnabled = useSelector(authSelectors.enableBiometricForLogin);
  const [isAsking, setAsking] = useState(false);
  // A face may have become known to the phone, or the sensor been locked, since the start.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useAppear(() => checkSensor().then(redraw));
  const { hasSupportBiometric, isBiometricLockedByUser, biometryType } = Biometrics;

  function settle(value: boolean) {
    store.dispatch(setEnableBiometric({ type: 'authenticate', value }));
    Biometrics.userBiometricRequestStatus = value ? 'skipped' : 'none';
  }
  return {
    /** A locked sensor is there too: the switch leads to where it is unlocked. */
    isThere:
      AppConfig.BIOMETRICS_ENABLED &&
      hasSupportBiometric &&
      (!!biometryType || isBiometricLockedByUser),
    isOn: isEnabled && !isBiometricLockedByUser,
    isAsking,
    async toggle(isWanted: boolean) {
      if (!isWanted) return settle(false);
      setAsking(true);
      settle(await Biometrics.authentication().catch(() => false));
      setAsking(false);
    },
  };
}
