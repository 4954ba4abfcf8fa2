import type { ReactElement, ReactNode } from 'react';
import {
  FormField,
  removeNonNumericChars,
  TextInputBase,
  type TextInputBaseProps,
} from '@/common-ui';
import { translate } from '../texts';
import type { Biller } from './bill';
import type { Lookup } from './lookup';
import { StepFrame } from './StepFrame';
import { useTestIDs } from './testIDs';
import { useLookup } from './useLookup';

type LookupScreenProps = {
  lookup: Lookup;
  biller: Biller;
  /** For a number that isn't one plain field. */
  renderField?: (input: TextInputBaseProps) => ReactElement;
  /** Helps to find the number. */
  children?: ReactNode;
};

/** Asks for the number under which the member owes something. */
export function LookupScreen({ lookup, biller, renderField, children }: LookupScreenProps) {
  const { label, placeholder, isOfDigits } = lookup;
  const { form, isWaiting } = useLookup(lookup, biller);
  const idOf = useTestIDs();
  return (
    <StepFrame
      title={translate('payBillCourt.check.title')}
      biller={biller}
      form={form}
      isLocked={isWaiting}
    >
      <FormField form={form} name="number">
        {({ input, set }) =>
          renderField?.(input) ?? (
            <TextInputBase.WithLabel
              {...input}
              label={label}
              placeholder={placeholder}
              keyboardType={isOfDigits ? 'number-pad' : 'default'}
              onChangeText={(typed) => set(isOfDigits ? removeNonNumericChars(typed) : typed)}
              maxLength={250}
              autoFocus
              testID={idOf('accountNumberInput')}
            />
          )
        }
      </FormField>
      {children}
    </StepFrame>
  );
}
