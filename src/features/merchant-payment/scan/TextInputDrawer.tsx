import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { showError } from '@/api';
import { scaled } from '@/core';
import {
  FormButton,
  FormField,
  LightTheme,
  Sheet,
  type SheetHandle,
  SheetHeader,
  TextInputBase,
  useForm,
  useFormState,
} from '@/common-ui';
import { translate } from '../texts';
import { useCodes } from './useCodes';

const testID = 'scan_qrcode_enter_code_manual';

type EntryProps = { follow: ReturnType<typeof useCodes>['follow']; close: () => void };

/** Starts empty with each opening of the drawer. */
function CodeEntry({ follow, close }: EntryProps) {
  const form = useForm({
    initial: { code: '' },
    async onSubmit({ code }) {
      const reading = code.trim() && (await follow(code));
      if (!reading) return;
      if (reading.kind === 'invalid') form.refuse('code', translate('payment.scanQr.invalidCode'));
      if (reading.kind === 'failed') showError(reading.outcome);
      if (reading.kind === 'leads' || (reading.kind === 'failed' && !reading.isWorthAnotherTry))
        close();
    },
  });
  const isEmpty = useFormState(form, ({ values }) => !values.code.trim());
  return (
    <View style={styles.entry}>
      <FormField form={form} name="code">
        {({ input }) => (
          <TextInputBase
            {...input}
            autoFocus
            focusAtOnce
            autoCapitalize="characters"
            returnKeyType="done"
            placeholder={translate('payment.scanQr.enterCodeGuideLine')}
            testID={`${testID}_text_input`}
          />
        )}
      </FormField>
      <FormButton
        form={form}
        text={translate('next')}
        loadingText=" "
        disabled={isEmpty || undefined}
        testID={`${testID}_next`}
      />
    </View>
  );
}

type TextInputDrawerProps = { ref: RefObject<SheetHandle | null>; onClosed: () => void };

/** For a code that is typed: on a poster too far away, or without a camera. */
export function TextInputDrawer({ ref, onClosed }: TextInputDrawerProps) {
  const { follow, forget } = useCodes();
  const title = translate('payment.scanQr.enterCode');
  const close = () => ref.current?.close();

  return (
    <Sheet
      ref={ref}
      label={title}
      header={
        <SheetHeader
          hasIconClose
          title={title}
          onClose={() => {
            forget();
            close();
          }}
          testIDs={{ close: `${testID}_close_button` }}
        />
      }
      onDismiss={forget}
      onClosed={onClosed}
      testID={testID}
    >
      <CodeEntry follow={follow} close={close} />
    </Sheet>
  );
}

const { space } = LightTheme;

const styles = StyleSheet.create({
  entry: {
    gap: scaled(space[4]),
    paddingHorizontal: scaled(space[4]),
    paddingBottom: scaled(space[4]),
  },
});
