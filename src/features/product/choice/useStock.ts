import { useState } from 'react';

type StockOptions = {
  /** How many the member starts with. */
  first?: number;
  onFocus?: () => void;
};

/** How many the member takes of what there is. */
export function useStock(stock: number, { first, onFocus }: StockOptions) {
  const [quantity, setQuantity] = useState(first || 1);
  /** The member wants as many as there are, or more. */
  const [isShort, setShort] = useState(false);

  function set(next: number, short = false) {
    setQuantity(next);
    setShort(short);
  }
  const takeAll = () => set(stock, true);

  return {
    quantity,
    isShort,
    restart: () => set(1),
    /** Whether there are so many. Else it leaves what there is. */
    isThere() {
      if (quantity > stock && stock > 0) takeAll();
      return quantity > 0 && quantity <= stock;
    },
    stepper: {
      quantity,
      editable: stock > 1,
      isDisableMinus: quantity <= 1 || stock === 0,
      isDisablePlus: stock <= 1 || isShort,
      onMinusPress: () => (quantity <= stock ? set(quantity - 1) : takeAll()),
      onPlusPress: () => (quantity + 1 >= stock ? takeAll() : set(quantity + 1)),
      onChangeQuantity: (typed: number) => set(typed),
      onFocus,
      onBlur: () => quantity === 0 && set(1),
    },
  };
}
