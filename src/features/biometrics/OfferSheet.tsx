import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import {
  Box,
  Button,
  LightTheme,
  Sheet,
  type SheetHandle,
  SheetHeader,
  Text,
  withIconResizeHOC,
} from '@/common-ui';
import { requestedOffer, type BiometricsOffer } from './request';
import { translate } from './texts';

const { colors, components } = LightTheme;

export type OfferSheetProps = {
  offer: BiometricsOffer;
  /** Hears the answer before whoever has asked for it. */
  onSuccess?: (isWanted: boolean) => void;
};

/** Asks whether to use biometric sign-in from now on. */
export default function OfferSheet({ offer, onSuccess }: OfferSheetProps) {
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => sheet.current?.open(), [offer]);
  const title = translate('security.requestEnableBiometricTitle');

  function close(then?: () => void) {
    sheet.current?.close();
    then?.();
  }
  const answer = (isWanted: boolean) =>
    close(() => {
      onSuccess?.(isWanted);
      offer.callback(isWanted);
    });
  return (
    <Sheet
      ref={sheet}
      label={title}
      header={
        <SheetHeader
          hasIconClose
          title={title}
          onClose={() => close(offer.onTouchCloseButton)}
          testIDs={{ close: 'biometrics-drawer_close_button' }}
        />
      }
      // Dragged away or closed by the back button, the offer may come again.
      onDismiss={(by) => by === 'backdrop' && offer.onTouchOutside?.()}
      onClosed={() => requestedOffer.get() === offer && requestedOffer.set(undefined)}
      testID="biometrics-drawer"
    >
      <Box alignCenter padding="6" spacing="5">
        {withIconResizeHOC(components.icons.biometricCustom, { s: 64, color: colors.primary })}
        <Text variants="bodyLarge" textAlignCenter>
          {translate('security.requestEnableBiometricMessage')}
        </Text>
        <Box row spacing="3" alignSelf="stretch">
          <Button
            type="secondary"
            text={translate('security.requestSkipBtn')}
            onPress={() => answer(false)}
            containerStyle={styles.button}
            testID="biometrics-drawer_skip_button"
          />
          <Button
            text={translate('security.requestEnableBtn')}
            onPress={() => answer(true)}
            containerStyle={styles.button}
            testID="biometrics-drawer_enable_button"
          />
        </Box>
      </Box>
    </Sheet>
  );
}

const styles = StyleSheet.create({ button: { flex: 1 } });
