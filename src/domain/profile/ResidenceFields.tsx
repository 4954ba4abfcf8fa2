import { useEffect, useEffectEvent } from 'react';
import { CountryUtils } from '@/core';
import { type Choice, ChoiceField, type Form, FormField, useFormState } from '@/common-ui';
import type { useAreas, useCountries } from '@/domain/countries/useCountries';
import { translate } from './texts';

const { hasIsland, hasState } = CountryUtils;

/** The country by its code; the state or island by its name. */
export type Residence = { country: string; area: string };

export const hasArea = (country: string) => hasIsland(country) || hasState(country);

/** An address names its island in the Bahamas, its state in the United States. */
export const areaName = (country: string) =>
  translate(hasIsland(country) ? 'residence.island' : 'residence.state');

type ResidenceFieldsProps<Values extends Residence> = {
  form: Form<Values>;
  countries: ReturnType<typeof useCountries>;
  areas: ReturnType<typeof useAreas>;
  /** The country that the member's record names. */
  ownCountry?: Choice;
  /** Of the country, until one is chosen. */
  placeholder?: string;
  hint?: string;
  /** An address elsewhere is another one. */
  onLeft?: () => void;
  testIDs: { country: string; area: string };
};

/** What holds already is shown before there is anything to choose from. */
const withOwn = (choices: Choice[], own: Choice | undefined) =>
  !own?.title || choices.some(({ value }) => value === own.value) ? choices : [own, ...choices];

/** Where a member lives: the country, and its island or state where it has some. */
export function ResidenceFields<Values extends Residence>(props: ResidenceFieldsProps<Values>) {
  const { countries, areas, ownCountry, hint, onLeft, testIDs } = props;
  const { placeholder = translate('residence.plCountry') } = props;
  const form = props.form as object as Form<Residence>;
  const country = useFormState(form, ({ values }) => values.country);
  const load = useEffectEvent(areas.load);
  useEffect(() => void load(country), [country]);

  function chooseCountry(chosen: string) {
    if (chosen === country) return;
    form.set('country', chosen);
    form.set('area', '');
    form.touch('area', false);
    onLeft?.();
  }
  const label = areaName(country);
  return (
    <>
      <FormField form={form} name="country">
        {({ input }) => (
          <ChoiceField
            {...input}
            label={translate('residence.country')}
            placeholder={placeholder}
            messageDescription={hint}
            title={translate('residence.titleSelectCountry')}
            choices={withOwn(countries.choices, ownCountry)}
            isLoading={countries.isLoading}
            onOpen={countries.reload}
            onChoose={chooseCountry}
            testID={testIDs.country}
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
              choices={withOwn(
                areas.areasOf(country).map(({ name }) => ({ title: name, value: name })),
                { title: input.value, value: input.value },
              )}
              isLoading={areas.isLoading}
              onOpen={() => void areas.load(country)}
              onChoose={set}
              testID={testIDs.area}
            />
          )}
        </FormField>
      )}
    </>
  );
}
