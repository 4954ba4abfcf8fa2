import { ChoiceField, FormField, typing, useFormState, type Form } from '@/common-ui';
import { useLastStep } from '../capture/useLastStep';
import { numberOfSteps } from '../documents';
import { AddressFields, SkeletonCountry } from '../form/AddressFields';
import { BirthdayField } from '../form/BirthdayField';
import { Entry } from '../form/Entry';
import { FormScreen, FormTitle } from '../form/FormScreen';
import { GenderField } from '../form/GenderField';
import { translate } from '../texts';
import type { useEthnicGroups } from './useEthnicGroups';
import { useGeneralInformation } from './useGeneralInformation';
import { hasZipCode, type Person } from './verification';

const label = 'kyc.generalInformation';

type PersonalFieldsProps = { form: Form<Person>; ethnic: ReturnType<typeof useEthnicGroups> };

const PersonalFields = ({ form, ethnic }: PersonalFieldsProps) => (
  <>
    <FormTitle text={`${label}.labelGeneralInfo`} />
    <Entry
      form={form}
      name="fullName"
      label={`${label}.fullName`}
      hint={`${label}.lblFullNameRemindPlim`}
      autoCapitalize="words"
      autoComplete="name"
    />
    <FormField form={form} name="ethnic">
      {({ input, set }) => (
        <ChoiceField
          {...input}
          label={translate(`${label}.ethnicGroup`)}
          placeholder={translate(`${label}.plEthnicGroup`)}
          messageDescription={translate(`${label}.labelRemindEthnicGroup`)}
          title={translate('kyc.documentInstruction.titleSelectEthnicGroup')}
          choices={ethnic.groups.map((group) => ({ title: group, value: group }))}
          isSearchable={false}
          isLoading={ethnic.isLoading}
          onOpen={ethnic.reload}
          onChoose={set}
          testID="kyc_ethnic"
        />
      )}
    </FormField>
    <GenderField form={form} />
    <BirthdayField form={form} />
  </>
);

/** The last step with the application's own camera: who the member is, beside the pictures. */
export function GeneralInformationPlim() {
  const { form, countries, areas, ethnic } = useGeneralInformation();
  const country = useFormState(form, ({ values }) => values.country);
  const goBack = useLastStep(form);
  const steps = numberOfSteps();
  return (
    <FormScreen
      form={form}
      step={steps - 1}
      steps={steps}
      submit={`${label}.finish`}
      isLoading={countries.isLoading || undefined}
      onBack={goBack}
    >
      <PersonalFields form={form} ethnic={ethnic} />
      <FormTitle text={`${label}.labelAddressInfo`} />
      {countries.isLoading ? (
        <SkeletonCountry />
      ) : (
        <>
          <AddressFields
            form={form}
            countries={countries}
            areas={areas}
            hint={`${label}.labelRemindCountry`}
          />
          {country === 'GY' && (
            <Entry form={form} name="area" label={`${label}.region`} isOptional />
          )}
          {hasZipCode(country) && (
            <Entry form={form} name="zipCode" label={`${label}.zipCode`} {...typing.postalCode} />
          )}
          <Entry
            form={form}
            name="streetAddress"
            label={`${label}.streetAddress`}
            {...typing.address}
          />
          <FormTitle text={`${label}.lblIdentityInformation`} />
          <Entry
            form={form}
            name="ssn"
            label={`${label}.lblIdentityNumber`}
            placeholder={`${label}.plIdentityNumber`}
            hint={`${label}.msgIdentityNumber`}
            keyboardType={country === 'US' ? 'number-pad' : 'default'}
            autoComplete="off"
          />
        </>
      )}
    </FormScreen>
  );
}
