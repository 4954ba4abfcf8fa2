import { useState } from 'react';

type StockOptions = {
  /** How many the member starts with. */
  first?: number;
  onFocus?: () => void;
};

/** How many the member takes of what there is. */
export function useStock(stock: number, { first, onFocus }: StockOptions) {
  const [{ shown, isShort }, setTaken] = useState({
    /** 0 while the field is empty. */
    shown: first || 1,
    /** The member wants as many as there are, or more. */
    isShort: false,
  });
  const quantity = shown || 1;
  const all = { shown: stock, isShort: true };
  const set = (next: number) => setTaken({ shown: next, isShort: false });
  /** Each of several quick taps counts, also where a busy phone hands them over at once. */
  const step = (by: 1 | -1) =>
    setTaken((before) => {
      const next = Math.max(before.shown + by, 1);
      return next < stock ? { shown: next, isShort: false } : all;
    });

  return {
    quantity,
    isShort,
    restart: () => set(1),
    /** Whether there are so many. Else it leaves what there is. */
    isThere() {
      // On a phone, a press doesn't leave the field.
      if (!shown) set(1);
      if (quantity > stock && stock > 0) setTaken(all);
      return quantity <= stock;
    },
    stepper: {
      quantity: shown,
      editable: stock > 1,
      isDisableMinus: shown <= 1 || stock === 0,
      isDisablePlus: stock <= 1 || isShort,
      onMinusPress: () => step(-1),
      onPlusPress: () => step(1),
      onChangeQuantity: (typed: number) => set(typed),
      onFocus,
      onBlur: () => shown === 0 && set(1),
    },
  };
}
