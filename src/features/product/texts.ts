import { translatorOf } from '@/core';

export const translate = translatorOf({
  buyProduct: {
    addToCart: 'Add to Cart',
    addedToCart: 'Added to cart',
    unconfirmed: 'We could not confirm that this was added. Please check your cart.',
    viewCart: 'View cart',
    cart: 'Cart',
    openPicture: 'Picture in full',
    visitStore: 'Visit Store',
    starsOf5: '{{stars}} of 5 stars',
    selectVariant: 'Variant Selection',
    selectOption: 'Option Selection',
    selectQuantity: 'Quantity Selection',
    noSuchVariant: 'This combination is not available',
  },
  payment: { paymentConfirm: { select: 'Select' } },
});
