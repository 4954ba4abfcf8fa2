import type { ComponentProps } from 'react';
import { cardNetworkOf, formatCardNumber } from '@/core';
import { TextInputBase, withIconResizeHOC } from '@/common-ui';
import { getBasicCardIcon } from '@/domain/cards/titles';
import { AccountType } from '@/domain/cards/vocabulary';

type CardNumberFieldProps = ComponentProps<typeof TextInputBase.WithLabel> & {
  value: string;
  onChangeText: (text: string) => void;
};

const isAtEnd = (before: string, after: string) =>
  after.startsWith(before) || before.startsWith(after);

/**
 * Groups a number while it's typed or pasted, and shows its network. One that is corrected in its middle is
 * grouped when the field is left: the caret would lose its place.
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
          isAtEnd(value, text) ? (formatCardNumber(text) ?? '') : text.replace(/[^\d ]/g, ''),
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
