import type { ComponentProps } from 'react';
import { cardNetworkOf, formatCardNumber, isEditedAtEnd } from '@/core';
import { TextInputBase, withIconResizeHOC } from '@/common-ui';
import { getBasicCardIcon } from '@/domain/cards/titles';
import { AccountType } from '@/domain/cards/vocabulary';

type CardNumberFieldProps = ComponentProps<typeof TextInputBase.WithLabel> & {
  value: string;
  onChangeText: (text: string) => void;
};

/**
 * Groups a number while it's typed or pasted, and shows its network. One that is corrected in its middle is
 * grouped when the field is left.
 */
export function CardNumberField({ onChangeText, onBlur, ...field }: CardNumberFieldProps) {
  const { value } = field;
  const network = cardNetworkOf(value);
  return (
    <TextInputBase.WithLabel
      keyboardType="number-pad"
      autoComplete="cc-number"
      {...field}
      onChangeText={(text) =>
        onChangeText(
          isEditedAtEnd(value, text) ? (formatCardNumber(text) ?? '') : text.replace(/[^\d ]/g, ''),
        )
      }
      onBlur={(event) => {
        const grouped = formatCardNumber(value) ?? '';
        if (grouped !== value) onChangeText(grouped);
        onBlur?.(event);
      }}
      InputRightElement={
        network && withIconResizeHOC(getBasicCardIcon(AccountType.CREDIT_CARD, network), { s: 32 })
      }
    />
  );
}
