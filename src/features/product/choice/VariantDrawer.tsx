import { useState } from 'react';
import { roundMoney } from '@/core';
import { SelectionChipsList } from '@/common-ui';
import type { ProductDetail } from '@/domain/products/product';
import { translate } from '../texts';
import { ProductDrawer, type ChoiceProps } from './ProductDrawer';
import { useStock } from './useStock';
import { choose, chosenVariant, figuresOf, isOffered, lacksValue, type Choice } from './variants';

/** What is bought: so many of one variant, and what they cost before a discount. */
export type ChosenVariant = {
  quantity: number;
  price: number;
  /** 0 for the product itself, where no variant has all that was chosen. */
  productVariantId: number;
};

type VariantDrawerProps = ChoiceProps<ChosenVariant> & { product: ProductDetail };

/** Chooses the variant of a product that has some: a value of each group makes one out. */
export function VariantDrawer({ product, quantity: first, ...rest }: VariantDrawerProps) {
  const [choice, setChoice] = useState<Choice>({});
  const [showsMissing, setShowsMissing] = useState(false);
  const groups = product.options ?? [];
  const variant = chosenVariant(product, choice);
  const figures = figuresOf(product, variant);
  // How many there are depends on what is chosen.
  const taken = useStock(figures.stock, { first, onFocus: () => setShowsMissing(true) });
  const priceOfAll = (one: number) => roundMoney(one * taken.quantity);
  const isComplete = !groups.some(({ id }) => lacksValue(choice, id));
  // How many there are is a variant's to say. Where each two of the values go together, but nothing has all of
  // them, it's the product's.
  const isOpen = groups.length > 0 && !variant && !figures.stock;

  function settle() {
    setShowsMissing(true);
    if (!isComplete || !taken.isThere()) return undefined;
    return {
      quantity: taken.quantity,
      price: priceOfAll(figures.price),
      productVariantId: Number(variant?.id ?? 0),
    };
  }

  return (
    <ProductDrawer
      {...rest}
      title={translate(groups.length ? 'buyProduct.selectVariant' : 'buyProduct.selectQuantity')}
      locale={product.locale}
      picture={figures.picture}
      price={{
        price: priceOfAll(figures.price),
        discountPrice: priceOfAll(figures.discountPrice),
      }}
      stock={figures.stock}
      taken={taken}
      problem={isOpen ? isComplete && translate('buyProduct.noSuchVariant') : undefined}
      settle={settle}
      boxID={`${rest.testID}_product_information`}
    >
      {groups.length > 0 &&
        groups.map(({ id, name, values }) => (
          <SelectionChipsList
            key={String(id)}
            title={name ?? ''}
            chipList={(values ?? []).map((value) => ({
              id: String(value.id),
              value: value.value ?? '',
              disabled: !isOffered(product, choice, id, value.id),
            }))}
            hasError={showsMissing && lacksValue(choice, id)}
            onSelected={(value) => {
              setChoice((before) => choose(before, id, value.id));
              setShowsMissing(false);
              taken.restart();
            }}
          />
        ))}
    </ProductDrawer>
  );
}
