import { useRef, type RefObject } from 'react';
import type { TextInputSelectionChangeEvent } from 'react-native';
import type { NativeField } from '../field';
import { enteredAmount, isKeystroke, type AmountRules } from './amount';

type Browser = { setSelectionRange?: (start: number, end: number) => void };

/** Turns changes of the invisible field's text into amounts. */
export function useAmountEntry(
  field: RefObject<(NativeField & Browser) | null>,
  shown: string,
  rules: AmountRules,
  onChangeValue: (amount: string) => void,
) {
  const last = useRef({ text: '', at: 0 });
  const hasSelection = useRef(false);

  return {
    onChangeText(text: string) {
      // Keys can be pressed faster than the amount is drawn: then the text grows from the last typed one.
      const { text: before, at } = last.current;
      const isTyped =
        isKeystroke(shown, text) || (Date.now() - at < 300 && isKeystroke(before, text));
      last.current = { text, at: Date.now() };
      const amount = enteredAmount(shown, text, isTyped, rules);
      if (amount !== undefined) onChangeValue(amount);
    },

    onSelectionChange({ nativeEvent: { selection } }: TextInputSelectionChangeEvent) {
      hasSelection.current = selection.start !== selection.end;
    },

    /** After a tap into the amount: digits enter at its end, wherever it was tapped. */
    moveCaretToEnd() {
      const { current } = field;
      if (!current || hasSelection.current) return;
      if (current.setSelectionRange) current.setSelectionRange(shown.length, shown.length);
      else current.setSelection(shown.length, shown.length);
    },
  };
}
