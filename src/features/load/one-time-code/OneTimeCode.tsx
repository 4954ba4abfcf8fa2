import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useSelector } from 'react-redux';
import { authSelectors, scaled, scaledSize, translate as translateCommon } from '@/core';
import { LightTheme, Loading, Sheet, SheetHeader, Text, Touchable } from '@/common-ui';
import { Cursor } from '@/common-ui/inputs/amount-input/Cursor';
import { translate } from '../texts';
import { codeLength, type useOneTimeCode } from './useOneTimeCode';

const places = Array.from({ length: codeLength }, (_, place) => place);

type OneTimeCodeProps = { code: ReturnType<typeof useOneTimeCode>; testID: string };

/** The sheet that takes the code from the member's phone. */
export function OneTimeCode({ code, testID }: OneTimeCodeProps) {
  const { sheet, digits, isChecking, isWrong, isSending, secondsLeft } = code;
  const [isFocused, setFocused] = useState(false);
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
          <Text variants="bodyLargeBold">{phoneNumber.slice(-4)}</Text>
        </Text>
        <View style={styles.row}>
          {places.map((place) => (
            <View
              key={place}
              style={[
                styles.place,
                place === digits.length && styles.current,
                isWrong && styles.wrong,
              ]}
            >
              {place < digits.length && <Text variants="h2">{digits[place]}</Text>}
              {place === digits.length && <Cursor isShown={isFocused} />}
            </View>
          ))}
          {/* Lies over the places: what it holds is drawn there. */}
          <TextInput
            autoFocus
            accessibilityLabel={title}
            keyboardType="number-pad"
            autoComplete="one-time-code"
            textContentType="oneTimeCode"
            caretHidden
            maxLength={codeLength}
            value={digits}
            onChangeText={(text) => void code.type(text)}
            onFocus={() => setFocused(true)}
            onBlur={() => setFocused(false)}
            style={[StyleSheet.absoluteFill, styles.field]}
            testID={testID}
          />
        </View>
        {isChecking && <Loading size="small" />}
        {isWrong && (
          <Text role="alert" variants="body" color={colors.error}>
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
  row: { flexDirection: 'row', justifyContent: 'center', gap: scaled(space[2]) },
  place: {
    width: scaledSize.scale(58),
    height: scaledSize.verticalScale(64),
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: colors.black12,
  },
  current: { borderColor: colors.primary },
  wrong: { borderColor: colors.error },
  field: { opacity: 0 },
  again: { flexDirection: 'row', flexWrap: 'wrap', gap: scaled(space[1]) },
});
