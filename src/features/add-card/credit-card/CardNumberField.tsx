import { useLayoutEffect, useRef, type ComponentProps } from 'react';
import { cardNetworkOf, formatCardNumber } from '@/core';
import { TextInputBase, withIconResizeHOC, type NativeField } from '@/common-ui';
import { getBasicCardIcon } from '@/domain/cards/titles';
import { AccountType } from '@/domain/cards/vocabulary';

type Browser = {
  selectionStart?: number | null;
  setSelectionRange?: (start: number, end: number) => void;
};
type CardNumberFieldProps = ComponentProps<typeof TextInputBase.WithLabel> & {
  value: string;
  onChangeText: (text: string) => void;
};

const isAtEnd = (before: string, after: string) =>
  after.startsWith(before) || before.startsWith(after);

/**
 * Groups a number while it's typed or pasted, and shows its network. A phone doesn't tell where its caret is:
 * there, a number that is corrected in its middle is grouped when the field is left.
 */
export function CardNumberField(props: CardNumberFieldProps) {
  const { onChangeText, onBlur, getInputRef, ...field } = props;
  const { value } = field;
  const native = useRef<(NativeField & Browser) | null>(null);
  const digitsBehind = useRef(0);

  // In a browser, the caret would jump to the end whenever the groups change.
  useLayoutEffect(() => {
    if (!digitsBehind.current) return;
    const caret = value.search(new RegExp(`(\\d ?){${digitsBehind.current}}$`));
    native.current?.setSelectionRange?.(caret, caret);
  }, [value]);

  const network = cardNetworkOf(value);
  return (
    <TextInputBase.WithLabel
      keyboardType="number-pad"
      autoComplete="cc-number"
      {...field}
      getInputRef={(drawn) => {
        native.current = drawn;
        getInputRef?.(drawn);
      }}
      onChangeText={(text) => {
        const isGrouped = native.current?.setSelectionRange || isAtEnd(value, text);
        if (!isGrouped) return onChangeText(text.replace(/[^\d ]/g, ''));
        const caret = native.current?.selectionStart ?? text.length;
        digitsBehind.current = text.slice(caret).replace(/\D/g, '').length;
        onChangeText(formatCardNumber(text) ?? '');
      }}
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
