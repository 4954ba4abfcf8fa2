import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { authSelectors, scaled } from '@/core';
import { LightTheme, Sheet, SheetHeader, Text } from '@/common-ui';
import { CodeEntry } from '@/domain/one-time-codes/CodeEntry';
import { useCodeEntry } from '@/domain/one-time-codes/useCodeEntry';
import { translate } from '../texts';
import type { useOneTimeCode } from './useOneTimeCode';

type Code = ReturnType<typeof useOneTimeCode>;
type OneTimeCodeProps = { code: Code; testID: string };
type EntryProps = { steps: Pick<Code, 'timeLeft' | 'send' | 'check'>; testID: string };

/** Begins anew whenever the sheet is opened. */
function Entry({ steps, testID }: EntryProps) {
  const { timeLeft, send, check } = steps;
  const [remainingTime] = useState(timeLeft);
  const entry = useCodeEntry({ length: 4, remainingTime, send, check });
  const testIDs = {
    input: testID,
    resend: `${testID}_resend_otp_button`,
    message: `${testID}_label_invalid_code`,
  };
  return (
    <CodeEntry
      entry={entry}
      label={translate('otp.title')}
      waiting={{ text: translate('otp.resendOTPCountdown'), unit: 's' }}
      testIDs={testIDs}
    />
  );
}

/** The sheet that takes the code from the member's phone. */
export function OneTimeCode({ code, testID }: OneTimeCodeProps) {
  const { sheet, close, ...steps } = code;
  const phoneNumber = useSelector(authSelectors.getAccountInformation)?.phoneNumber ?? '';
  const title = translate('otp.title');
  return (
    <Sheet
      ref={sheet}
      label={title}
      header={
        <SheetHeader
          hasIconClose
          title={title}
          onClose={close}
          testIDs={{ close: `${testID}_header_close_button`, title: `${testID}_header_title` }}
        />
      }
      height="full"
      onDismiss={close}
      testID={`${testID}_sheet`}
    >
      <View style={styles.body}>
        <Text variants="bodyLarge" testID={`${testID}_label`}>
          {translate('otp.description')}
          <Text variants="bodyLargeBold" testID={`${testID}_label_phone`}>
            {phoneNumber.slice(-4)}
          </Text>
        </Text>
        <Entry steps={steps} testID={testID} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  body: { gap: scaled(LightTheme.space[6]), padding: scaled(LightTheme.space[6]) },
});
