import type { ComponentProps } from 'react';
import { cardNetworkOf, formatCardNumber } from '@/core';
import { withIconResizeHOC } from '@/common-ui';
import { getBasicCardIcon } from '@/domain/cards/titles';
import { AccountType } from '@/domain/cards/vocabulary';
import { GroupedField } from './GroupedField';

type CardNumberFieldProps = Omit<ComponentProps<typeof GroupedField>, 'group' | 'foreign'>;

/** Shows the network of the number that is typed. */
export function CardNumberField(field: CardNumberFieldProps) {
  const network = cardNetworkOf(field.value);
  return (
    <GroupedField
      keyboardType="number-pad"
      autoComplete="cc-number"
      {...field}
      group={(text) => formatCardNumber(text) ?? ''}
      foreign={/[^\d ]/g}
      InputRightElement={
        network && withIconResizeHOC(getBasicCardIcon(AccountType.CREDIT_CARD, network), { s: 32 })
      }
    />
  );
}
