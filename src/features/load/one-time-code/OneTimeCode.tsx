import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { authSelectors, scaled, translate as translateCommon } from '@/core';
import {
  CodeField,
  keepsFocus,
  LightTheme,
  Loading,
  Sheet,
  SheetHeader,
  Text,
  Touchable,
} from '@/common-ui';
import { translate } from '../texts';
import { codeLength, type useOneTimeCode } from './useOneTimeCode';

type OneTimeCodeProps = { code: ReturnType<typeof useOneTimeCode>; testID: string };

/** The sheet that takes the code from the member's phone. */
export function OneTimeCode({ code, testID }: OneTimeCodeProps) {
  const { sheet, digits, isChecking, isWrong, isSending, secondsLeft } = code;
  const phoneNumber = useSelector(authSelectors.getAccountInformation)?.phoneNumber ?? '';
  const title = translate('otp.title');
  return (
    <Sheet
      ref={sheet}
      label={title}
      header={
        <SheetHeader
          title={title}
          onClose={code.close}
          testIDs={{ close: `${testID}_header_close_button`, title: `${testID}_header_title` }}
        />
      }
      height="full"
      onDismiss={code.close}
      testID={`${testID}_sheet`}
    >
      <View style={styles.body}>
        <Text variants="bodyLarge" testID={`${testID}_label`}>
          {translate('otp.description')}
          <Text variants="bodyLargeBold" testID={`${testID}_label_phone`}>
            {phoneNumber.slice(-4)}
          </Text>
        </Text>
        <CodeField
          length={codeLength}
          label={title}
          digits={digits}
          isWrong={isWrong}
          onChange={(text) => void code.type(text)}
          testID={testID}
        />
        {isChecking && <Loading size="small" />}
        {isWrong && (
          <Text
            role="alert"
            variants="body"
            color={colors.error}
            testID={`${testID}_label_invalid_code`}
          >
            {translate('otp.invalidCode')}
          </Text>
        )}
        <View style={styles.again}>
          <Text variants="bodyLarge">
            {secondsLeft
              ? translate('otp.resendOTPCountdown')
              : !isSending && translateCommon('didNotReceivedCode')}
            {!!secondsLeft && <Text variants="bodyLargeBold">{` ${secondsLeft}s`}</Text>}
          </Text>
          {isSending && <Loading size="small" />}
          {!secondsLeft && !isSending && (
            <Touchable
              reach={12}
              onPress={() => void code.send()}
              {...keepsFocus}
              testID={`${testID}_resend_otp_button`}
            >
              <Text variants="bodyLargeBold" color={colors.primary}>
                {translateCommon('resend')}
              </Text>
            </Touchable>
          )}
        </View>
      </View>
    </Sheet>
  );
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  body: { gap: scaled(space[6]), padding: scaled(space[6]) },
  again: { flexDirection: 'row', flexWrap: 'wrap', gap: scaled(space[1]) },
});
