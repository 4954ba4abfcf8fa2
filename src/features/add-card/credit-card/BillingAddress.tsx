import { __isOndaloTenant } from '@/core';
import {
  areaFieldOf,
  ChoiceField,
  FormField,
  InputVariants,
  TextInputBase,
  typing,
} from '@/common-ui';
import { translate } from '../texts';
import { notInZipCodes, shownZipCode } from './creditCard';
import { GroupedField } from './GroupedField';
import type { useCreditCardInformation } from './useCreditCardInformation';

type BillingAddressProps = ReturnType<typeof useCreditCardInformation>;

/** Its field for an island or a state has its place before the country is known. */
const usualCountry = __isOndaloTenant ? 'BS' : 'US';

/** Which fields an address has follows from its country. */
export function BillingAddress(props: BillingAddressProps) {
  const { form, countries, country, chooseCountry, areas, isLoadingAreas, reloadAreas } = props;
  const { variant, label, placeholder } = areaFieldOf(country || usualCountry);
  const area = { label, placeholder, testID: 'credit_card_area' };
  return (
    <>
      <FormField form={form} name="country">
        {({ input }) => (
          <ChoiceField
            {...input}
            label={translate('cardInformation.titleCountry')}
            placeholder={translate('cardInformation.plCountry')}
            choices={countries.choices}
            isLoading={countries.isLoading}
            onOpen={countries.reload}
            onChoose={chooseCountry}
            testID="credit_card_country"
          />
        )}
      </FormField>
      {!!variant && (
        <FormField form={form} name="area">
          {({ input, set }) =>
            variant === InputVariants.DROPDOWN ? (
              <ChoiceField
                {...input}
                {...area}
                status={country ? input.status : 'Disabled'}
                choices={areas.map(({ name }) => ({ title: name, value: name }))}
                isLoading={isLoadingAreas}
                onOpen={reloadAreas}
                onChoose={set}
              />
            ) : (
              <TextInputBase.WithLabel {...input} {...area} isShowOptional />
            )
          }
        </FormField>
      )}
      <FormField form={form} name="zipCode">
        {({ input }) => (
          <GroupedField
            {...typing.postalCode}
            {...input}
            keyboardType={country === 'US' ? 'number-pad' : 'default'}
            group={(text) => shownZipCode(country, text)}
            foreign={country === 'US' ? /[^\d-]/g : notInZipCodes}
            label={translate('cardInformation.titleZipCode')}
            placeholder={translate('cardInformation.plZipCode')}
            isShowOptional
            testID="credit_card_zip_code"
          />
        )}
      </FormField>
      <FormField form={form} name="city">
        {({ input }) => (
          <TextInputBase.WithLabel
            autoCapitalize="words"
            {...input}
            value={input.value ?? ''}
            label={translate('cardInformation.titleCity')}
            placeholder={translate('cardInformation.plCity')}
            isShowOptional
            testID="credit_card_city"
          />
        )}
      </FormField>
      <FormField form={form} name="address1">
        {({ input }) => (
          <TextInputBase.WithLabel
            {...typing.address}
            {...input}
            label={translate('cardInformation.titleStreet')}
            placeholder={translate('cardInformation.plStreet')}
            testID="credit_card_street"
          />
        )}
      </FormField>
    </>
  );
}
