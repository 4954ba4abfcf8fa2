import { useState } from 'react';
import { Box } from '@/common-ui';
import { Quantity, type QuantityProps } from './Quantity';

export default { title: 'Shopping/Quantity' };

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
