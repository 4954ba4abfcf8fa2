import {
  ChoiceField,
  FormField,
  PhoneNumberInput,
  TextInputBase,
  typing,
  type Form,
} from '@/common-ui';
import { useLastStep } from '../capture/useLastStep';
import { numberOfSteps } from '../documents';
import { BirthdayField } from '../form/BirthdayField';
import { Entry } from '../form/Entry';
import { FormScreen, FormTitle } from '../form/FormScreen';
import { GenderField } from '../form/GenderField';
import { translate } from '../texts';
import type { Person } from './account';
import { useGeneralInformation } from './useGeneralInformation';

const label = 'kyc.generalInformation';

const PersonalFields = ({ form }: { form: Form<Person> }) => (
  <>
    <FormTitle text={`${label}.labelGeneralInfo`} />
    <Entry
      form={form}
      name="firstName"
      label={`${label}.firstName`}
      hint={`${label}.lblFirstNameRemind`}
      isJudgedAtOnce
      {...typing.givenName}
    />
    <Entry
      form={form}
      name="lastName"
      label={`${label}.lastName`}
      hint={`${label}.lblLastNameRemind`}
      isJudgedAtOnce
      {...typing.familyName}
    />
    <FormField form={form} name="phone">
      {({ input }) => (
        <PhoneNumberInput
          {...input}
          label={translate(`${label}.phoneNumber`)}
          placeholder={translate(`${label}.plPhoneNumber`)}
          onChangeFormattedText={(number) => form.set('fullPhone', number)}
          testID="kyc_phone"
        />
      )}
    </FormField>
    <Entry form={form} name="email" label={`${label}.emailAddress`} {...typing.email} />
    <GenderField form={form} />
    <BirthdayField form={form} />
  </>
);

/** The last step for members of this tenant: who they are, and where in its own country they live. */
export function GeneralInformationOndalo() {
  const { form, country, isLoading, reload } = useGeneralInformation();
  const goBack = useLastStep(form);
  return (
    <FormScreen
      form={form}
      step={numberOfSteps() - 1}
      steps={numberOfSteps()}
      submit={`${label}.finish`}
      onBack={goBack}
    >
      <PersonalFields form={form} />
      <FormTitle text={`${label}.labelAddressInfo`} />
      <TextInputBase.Dropdown
        status="Disabled"
        value={country?.name ?? ''}
        label={translate(`${label}.country`)}
        placeholder={translate(`${label}.plCountry`)}
        messageDescription={translate(`${label}.labelRemindCountry`)}
        testID="kyc_country"
      />
      <FormField form={form} name="island">
        {({ input, set }) => (
          <ChoiceField
            {...input}
            label={translate(`${label}.island`)}
            placeholder={translate(`${label}.plIsland`)}
            title={translate('kyc.documentInstruction.titleSelectIsland')}
            choices={(country?.listState ?? []).map(({ name }) => ({
              title: name ?? '',
              value: name ?? '',
            }))}
            isLoading={isLoading}
            onOpen={reload}
            onChoose={set}
            testID="kyc_island"
          />
        )}
      </FormField>
      <Entry
        form={form}
        name="streetAddress"
        label={`${label}.streetAddress`}
        {...typing.address}
      />
      <Entry form={form} name="settlement" label={`${label}.settlement`} />
    </FormScreen>
  );
}
