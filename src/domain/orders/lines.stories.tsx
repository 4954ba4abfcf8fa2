import { useState } from 'react';
import { Box, LightTheme, playable } from '@/common-ui';
import { ProductInformation } from './ProductInformation';
import { ProductInformationItem as PlainProductInformationItem } from './ProductInformationItem';
import { sampleLines } from '@/domain/samples';

export default { title: 'Shopping/Lines' };

const ProductInformationItem = playable(PlainProductInformationItem, {
  controls: {
    editable: true,
    isGift: false,
    isShoppingCartFlow: false,
    loading: false,
    stockInUse: 0,
  },
  actions: ['onDeleteProduct'],
});

const locale = { currency: 'BSD' };

export const OfAnOrder = () => (
  <Box backgroundColor={LightTheme.colors.grayscale4}>
    <ProductInformation
      productInfo={{ cartItems: sampleLines, merchant: { plimName: 'Harbour Coffee' }, locale }}
    />
  </Box>
);

function InCart({ stock, isBusy }: { stock: number; isBusy?: boolean }) {
  const [quantity, setQuantity] = useState(2);
  return (
    <ProductInformationItem
      isShoppingCartFlow
      cartItem={sampleLines[0]!}
      locale={locale}
      quantity={quantity}
      stockInUse={stock}
      loading={isBusy}
      onMinusPress={() => setQuantity(quantity - 1)}
      onPlusPress={() => setQuantity(quantity + 1)}
      onChangeQuantity={setQuantity}
    />
  );
}

export const InTheCart = () => (
  <Box gap={24}>
    <InCart stock={5} />
    <InCart stock={2} isBusy />
    <InCart stock={0} />
  </Box>
);
