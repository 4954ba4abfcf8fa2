import { useEffect, useEffectEvent } from 'react';
import { ChoiceField, FormField, SchemaSkeleton, useFormState, type Form } from '@/common-ui';
import type { useAreas, useCountries } from '@/domain/countries/useCountries';
import { translate, type TextKey } from '../texts';
import { Entry } from './Entry';
import { areaLabel, hasArea, type Address } from './rules';

type AddressFieldsProps<Values extends Address> = {
  form: Form<Values>;
  countries: ReturnType<typeof useCountries>;
  areas: ReturnType<typeof useAreas>;
  hint?: TextKey;
};

/** Where a member lives, down to the city. Which fields there are follows from the country. */
export function AddressFields<Values extends Address>(props: AddressFieldsProps<Values>) {
  const { countries, areas, hint } = props;
  const form = props.form as object as Form<Address>;
  const country = useFormState(form, ({ values }) => values.country);
  const load = useEffectEvent(areas.load);
  useEffect(() => void load(country), [country]);

  /** An address elsewhere is another one. */
  function chooseCountry(chosen: string) {
    if (chosen === country) return;
    form.set('country', chosen);
    form.set('area', '');
    form.set('zipCode', '');
    form.touch('area', false);
  }
  const label = translate(areaLabel(country));
  return (
    <>
      <FormField form={form} name="country">
        {({ input }) => (
          <ChoiceField
            {...input}
            label={translate('kyc.generalInformation.country')}
            placeholder={translate('kyc.generalInformation.plCountry')}
            messageDescription={translate(hint)}
            title={translate('kyc.documentInstruction.titleSelectCountry')}
            choices={countries.countries.map(({ name, alpha2Code }) => ({
              title: name ?? '',
              value: alpha2Code ?? '',
            }))}
            isLoading={countries.isLoading}
            onOpen={countries.reload}
            onChoose={chooseCountry}
            testID="kyc_country"
          />
        )}
      </FormField>
      {hasArea(country) && (
        <FormField form={form} name="area">
          {({ input, set }) => (
            <ChoiceField
              {...input}
              label={label}
              placeholder={translate('pldSelectInput', { title: label })}
              choices={areas.areasOf(country).map(({ name }) => ({ title: name, value: name }))}
              isLoading={areas.isLoading}
              onOpen={() => void areas.load(country)}
              onChoose={set}
              testID="kyc_area"
            />
          )}
        </FormField>
      )}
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
