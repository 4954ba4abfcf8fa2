import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize, translate as common } from '@/core';
import { Button, LightTheme, Sheet, type SheetHandle, Text, withIconResizeHOC } from '@/common-ui';
import type { Prompt } from './prompt';
import { translate } from './texts';

/** Asks the member to hold the phone to a terminal or a tag. What works can't be left. */
export default function ReadyToScan({
  stage,
  onCancel,
  onClosed,
}: Prompt & { onClosed?: () => void }) {
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => {
    if (stage === 'closing') sheet.current?.close();
    else sheet.current?.open();
  }, [stage]);

  const isWorking = stage === 'working';
  return (
    <Sheet
      ref={sheet}
      label={translate('nfc.title_ready_to_scan')}
      isDraggable={false}
      closesOnBackdrop={!isWorking}
      closesOnBack={!isWorking}
      onDismiss={onCancel}
      onClosed={onClosed}
      testID="nfc_prompt"
    >
      <View style={styles.title}>
        <Text variants="h5" role="heading" textAlignCenter>
          {translate('nfc.title_ready_to_scan')}
        </Text>
      </View>
      <View style={styles.body}>
        {withIconResizeHOC(components.icons.nfcScanIcon, { s: 120 })}
        <Text variants="bodyLarge" textAlignCenter>
          {translate('nfc.alert_message_helpText')}
        </Text>
      </View>
      <Button
        type="secondary"
        text={common('cancel')}
        loading={isWorking}
        loadingText={translate('nfc.btnProcessing')}
        onPress={onCancel}
        containerStyle={styles.button}
        testID="nfc_prompt_cancel"
      />
    </Sheet>
  );
}

const { components, space } = LightTheme;

const styles = StyleSheet.create({
  title: { height: scaled(space[14]), justifyContent: 'center' },
  body: {
    minHeight: scaledSize.verticalScale(172),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scaled(space[4]),
  },
  button: {
    marginTop: scaled(space[6]),
    marginBottom: scaled(space[4]),
    marginHorizontal: scaled(space[4]),
  },
});
