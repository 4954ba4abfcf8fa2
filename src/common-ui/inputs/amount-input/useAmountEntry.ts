import { useLayoutEffect, useReducer, useRef, type RefObject } from 'react';
import type { TextInputSelectionChangeEvent } from 'react-native';
import type { NativeField } from '../field';
import { enteredAmount, isKeystroke, type AmountRules } from './amount';

type Browser = { setSelectionRange?: (start: number, end: number) => void };
/** Only a browser tells what has made the change. */
type Changed = { nativeEvent: { text: string; inputType?: string } };

/** In milliseconds, how long a drawn amount may take to reach the field under fast keys. */
const onTheWay = 300;

/** Turns changes of the invisible field's text into amounts. */
export function useAmountEntry(
  field: RefObject<(NativeField & Browser) | null>,
  shown: string,
  rules: AmountRules,
  onChangeValue: (amount: string) => void,
) {
  /** What was typed last. It is the field's own text until the amount made of it has been drawn. */
  const typed = useRef({ text: '', drawnAt: 0 });
  // Each change is drawn, also one that leaves what is shown: where a caller keeps a number, a first 0 is nothing.
  const [changes, countChange] = useReducer((count: number) => count + 1, 0);
  useLayoutEffect(() => {
    // What else keeps the program busy after the drawing also keeps the next key waiting.
    const drawn = typed.current;
    setTimeout(() => void (drawn.drawnAt = Date.now()));
  }, [shown, changes]);
  const hasSelection = useRef(false);
  /** Also where what is pasted looks like a key's doing: 5, or 12.5 over 12.50. */
  const isPasted = useRef(false);
  /** Whether a decimal mark was typed where no decimals are taken: the digits behind it make nothing larger. */
  const isPastMark = useRef(false);
  const drawnChanges = useRef(changes);
  useLayoutEffect(() => {
    // Another amount that nobody has typed, such as none, has no mark yet.
    if (drawnChanges.current === changes) isPastMark.current = false;
    drawnChanges.current = changes;
  }, [shown, changes]);

  return {
    onChange({ nativeEvent: { inputType } }: Changed) {
      isPasted.current = inputType === 'insertFromPaste';
    },

    onChangeText(text: string) {
      // Keys can be pressed faster than the amount is drawn: then the text grows from the last typed one.
      const { text: before, drawnAt } = typed.current;
      const isTyped =
        !isPasted.current &&
        (isKeystroke(shown, text) ||
          (Date.now() - drawnAt < onTheWay && isKeystroke(before, text)));
      const isAdded = isTyped && !rules.hasDecimals && text.length > shown.length;
      const isDecimal = isAdded && isPastMark.current;
      isPastMark.current = isDecimal || (isAdded && /[.,]$/.test(text));
      // What was selected has gone, also where what is pasted begins alike.
      const kept = hasSelection.current ? '' : shown;
      const amount = isDecimal ? undefined : enteredAmount(kept, text, isTyped, rules);
      typed.current = { text: isTyped ? text : '', drawnAt: Infinity };
      countChange();
      if (amount !== undefined) onChangeValue(amount);
    },

    onSelectionChange({ nativeEvent: { selection } }: TextInputSelectionChangeEvent) {
      hasSelection.current = selection.start !== selection.end;
    },

    /** After a tap into the amount: digits enter at its end, wherever it was tapped. */
    moveCaretToEnd() {
      isPastMark.current = false;
      const { current } = field;
      if (!current || hasSelection.current) return;
      if (current.setSelectionRange) current.setSelectionRange(shown.length, shown.length);
      else current.setSelection(shown.length, shown.length);
    },
  };
}
