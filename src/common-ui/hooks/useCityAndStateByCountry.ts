import { InputVariants, type InputVariant } from '../inputs/text-input';
import { translate, type TextKey } from './texts';

const fields: Record<string, [variant: InputVariant, label: TextKey, placeholder: TextKey]> = {
  US: [InputVariants.DROPDOWN, 'cardInformation.titleState', 'cardInformation.plState'],
  BS: [InputVariants.DROPDOWN, 'cardInformation.titleIsland', 'cardInformation.plIsland'],
  GY: [InputVariants.TEXT_INPUT, 'cardInformation.titleRegion', 'cardInformation.plRegion'],
};

type RegionField = {
  variant: InputVariant;
  label: string;
  placeholder: string;
  errorMessage: string;
};

/** The field that an address has between its city and its country; nothing where it has none. */
export function areaFieldOf(alpha2Code: string): Partial<RegionField> {
  const field = fields[alpha2Code];
  if (!field) return {};
  const [variant, labelKey, placeholder] = field;
  const label = translate(labelKey);
  return {
    variant,
    label,
    placeholder: translate(placeholder),
    errorMessage: translate('validationMessages.standard070', { fieldName: label }),
  };
}

/** The same by its name among the hooks. */
export const useCityAndStateByCountry = areaFieldOf;
