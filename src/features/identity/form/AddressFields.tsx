import { type Form, SchemaSkeleton } from '@/common-ui';
import type { useAreas, useCountries } from '@/domain/countries/useCountries';
import { ResidenceFields } from '@/domain/profile/ResidenceFields';
import { translate, type TextKey } from '../texts';
import { Entry } from './Entry';
import type { Address } from './rules';

type AddressFieldsProps<Values extends Address> = {
  form: Form<Values>;
  countries: ReturnType<typeof useCountries>;
  areas: ReturnType<typeof useAreas>;
  hint?: TextKey;
};

/** Where a member lives, down to the city. */
export function AddressFields<Values extends Address>({
  hint,
  ...props
}: AddressFieldsProps<Values>) {
  const form = props.form as object as Form<Address>;
  return (
    <>
      <ResidenceFields
        {...props}
        hint={translate(hint)}
        onLeft={() => form.set('zipCode', '')}
        testIDs={{ country: 'kyc_country', area: 'kyc_area' }}
      />
      <Entry form={form} name="city" label="kyc.generalInformation.city" autoCapitalize="words" />
    </>
  );
}

/** Stands for a country's field while the countries are loaded. */
export const SkeletonCountry = () => <SchemaSkeleton items={blocks} speed={1500} />;

const blocks = [
  { width: 96, height: 16, borderRadius: 4 },
  { height: 48, borderRadius: 8, marginTop: 8 },
  { width: 220, height: 14, borderRadius: 4, marginTop: 8 },
];
