import { useRef } from 'react';
import { translate as translateCommon } from '@/core';
import {
  ActionSheet,
  AuthFooter,
  AuthScreen,
  FormField,
  LightTheme,
  PhoneNumberInput,
  type SheetHandle,
  TextInputBase,
  typing,
  withIconResizeHOC,
} from '@/common-ui';
import { translate } from '../texts';
import { useContact } from './useContact';
import type { Channel } from './ways';

const { icons } = LightTheme.components;
const names = { email: 'email', phone: 'phoneNumber' } as const satisfies Record<Channel, string>;

/** The first step to a new password: who is asking, and where the code is to go. */
export default function ContactScreen() {
  const { way, form, channel, choose, country } = useContact();
  const { ground } = way;
  const labelColor = ground.look.text;
  const sheet = useRef<SheetHandle>(null);
  const label = translate('forgotPassword.otpReceivingMethodLabel');
  return (
    <AuthScreen
      title={translate(way.title)}
      description={translate(way.description)}
      ground={ground}
      hasLogo={way.hasLogo}
      onBack={way.onBack}
      testID="reset-password-contact"
      footer={
        <AuthFooter
          form={form}
          text={translateCommon('next')}
          ground={ground}
          testID="verify-email-button"
        />
      }
    >
      {way.channels.length > 1 && (
        <TextInputBase.Dropdown
          {...ground.field({})}
          label={label}
          labelStyle={{ color: labelColor }}
          value={translate(names[channel])}
          onPressCallback={() => sheet.current?.open()}
          testID="otp-method"
        />
      )}
      {channel === 'email' ? (
        <FormField key="email" form={form} name="email">
          {({ input }) => (
            <TextInputBase.WithLabel
              {...typing.email}
              {...ground.field(input)}
              onChangeText={(text) => input.onChangeText(text.toLowerCase())}
              autoFocus
              label={translate('email')}
              labelStyle={{ color: labelColor }}
              placeholder={translate(way.placeholder)}
              testID={way.emailID}
            />
          )}
        </FormField>
      ) : (
        <FormField key="phone" form={form} name="phoneNumber">
          {({ input }) => (
            <PhoneNumberInput
              {...ground.field(input)}
              {...country}
              autoFocus
              label={translate('phoneNumber')}
              labelColor={labelColor}
              testID="reset-password-phone"
            />
          )}
        </FormField>
      )}
      <ActionSheet
        ref={sheet}
        header={label}
        actions={way.channels.map((key) => ({
          title: translate(names[key]),
          leadingIcon: withIconResizeHOC(key === 'email' ? icons.email : icons.call, { s: 24 }),
          onPress: () => choose(key),
        }))}
        testID="cash_card_more_button"
      />
    </AuthScreen>
  );
}
