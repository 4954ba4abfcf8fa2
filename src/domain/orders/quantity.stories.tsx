import { useState } from 'react';
import { Box, playable } from '@/common-ui';
import { Quantity as PlainQuantity, type QuantityProps } from './Quantity';

export default { title: 'Shopping/Quantity' };

const Quantity = playable(PlainQuantity, {
  controls: {
    title: '',
    isDisableMinus: false,
    isDisablePlus: false,
    editable: true,
    maxLength: 9,
  },
  actions: ['onFocus', 'onBlur'],
});

function Live(props: QuantityProps) {
  const [quantity, setQuantity] = useState(props.quantity ?? 1);
  return (
    <Quantity
      onMinusPress={() => setQuantity(quantity - 1)}
      onPlusPress={() => setQuantity(quantity + 1)}
      onChangeQuantity={setQuantity}
      isDisableMinus={quantity <= 1}
      {...props}
      quantity={quantity}
    />
  );
}

export const All = () => (
  <Box gap={16}>
    <Live title="Quantity" />
    <Live quantity={123456789} />
    <Live title="Quantity" editable={false} isDisableMinus isDisablePlus />
  </Box>
);
