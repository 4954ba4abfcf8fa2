import { handOver, NavigationService, useHandedOver } from '@/core';
import { PinStep } from './PinStep';

/** The second step: any four digits. */
export default function SetPinScreen() {
  const { currentPin = '' } = useHandedOver('securitySetPinScreen') ?? {};
  return (
    <PinStep
      title="setNewPin.title"
      subTitle="setNewPin.subTitle"
      take={(pin) => {
        handOver('securityConfirmPinScreen', { currentPin, pin });
        NavigationService.navigateWithoutAuthentication('securityConfirmPinScreen');
      }}
      testID="security_set_pin"
    />
  );
}
