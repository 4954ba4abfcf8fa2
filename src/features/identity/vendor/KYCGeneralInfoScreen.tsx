import { typing } from '@/common-ui';
import { AddressFields, SkeletonCountry } from '../form/AddressFields';
import { BirthdayField } from '../form/BirthdayField';
import { Entry } from '../form/Entry';
import { FormScreen, FormTitle } from '../form/FormScreen';
import { useKYCGeneralInfo } from './useKYCGeneralInfo';

const label = 'kyc.generalInformation';

/** Who the member is, before the vendor looks at the document. */
export default function KYCGeneralInfoScreen() {
  const { form, countries, areas, isLoading } = useKYCGeneralInfo();
  return (
    <FormScreen form={form} step={0} steps={2} submit="next" isLoading={isLoading || undefined}>
      <FormTitle text={`${label}.labelGeneralInfo`} />
      <Entry form={form} name="firstName" label={`${label}.firstName`} {...typing.givenName} />
      <Entry form={form} name="lastName" label={`${label}.lastName`} {...typing.familyName} />
      <BirthdayField form={form} />
      <FormTitle text={`${label}.labelAddressInfo`} />
      {isLoading ? (
        <SkeletonCountry />
      ) : (
        <>
          <AddressFields form={form} countries={countries} areas={areas} />
          <Entry
            form={form}
            name="streetAddress"
            label={`${label}.streetAddress`}
            {...typing.address}
          />
          <Entry
            form={form}
            name="zipCode"
            label={`${label}.postalCode`}
            placeholder={`${label}.plPostalCode`}
            {...typing.postalCode}
          />
        </>
      )}
    </FormScreen>
  );
}
