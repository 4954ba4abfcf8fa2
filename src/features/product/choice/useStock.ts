import { useState } from 'react';

type StockOptions = {
  /** How many the member starts with. */
  first?: number;
  onFocus?: () => void;
};

/** How many the member takes of what there is. */
export function useStock(stock: number, { first, onFocus }: StockOptions) {
  /** 0 while the field is empty. */
  const [shown, setShown] = useState(first || 1);
  const quantity = shown || 1;
  /** The member wants as many as there are, or more. */
  const [isShort, setShort] = useState(false);

  function set(next: number, short = false) {
    setShown(next);
    setShort(short);
  }
  const takeAll = () => set(stock, true);

  return {
    quantity,
    isShort,
    restart: () => set(1),
    /** Whether there are so many. Else it leaves what there is. */
    isThere() {
      // On a phone, a press doesn't leave the field.
      if (!shown) set(1);
      if (quantity > stock && stock > 0) takeAll();
      return quantity <= stock;
    },
    stepper: {
      quantity: shown,
      editable: stock > 1,
      isDisableMinus: shown <= 1 || stock === 0,
      isDisablePlus: stock <= 1 || isShort,
      onMinusPress: () => (shown <= stock ? set(shown - 1) : takeAll()),
      onPlusPress: () => (shown + 1 >= stock ? takeAll() : set(shown + 1)),
      onChangeQuantity: (typed: number) => set(typed),
      onFocus,
      onBlur: () => shown === 0 && set(1),
    },
  };
}
