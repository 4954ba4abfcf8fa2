import { useState } from 'react';
import { convertToNumberSafely } from '@/core';
import { SelectionItemsList } from '@/common-ui';
import type { ProductDetail } from '@/domain/products/product';
import { translate } from '../texts';
import { chosenOptions, groupsOf, tick, type Ticked } from './options';
import { ProductDrawer, type ChoiceProps } from './ProductDrawer';
import { useOptionPrice } from './useOptionPrice';
import { useStock } from './useStock';

/** What is bought: so many with these options, and what they cost before a discount. */
export type ChosenOptions = {
  quantity: number;
  price: number;
  listAttribute: ReturnType<typeof chosenOptions>;
};

type OptionDrawerProps = ChoiceProps<ChosenOptions> & { product: ProductDetail };

/** Chooses what goes with a product that has no variants. The server says what that comes to. */
export function OptionDrawer({ product, quantity: first, ...rest }: OptionDrawerProps) {
  const [ticked, setTicked] = useState<Ticked>({});
  const stock = convertToNumberSafely(product.stockInUse ?? 1);
  const taken = useStock(stock, { first });
  const { quantity } = taken;
  const groups = groupsOf(product.listAttribute);
  const listAttribute = chosenOptions(groups, ticked);
  const { price, isSettling, settlePrice } = useOptionPrice({
    price: convertToNumberSafely(product.orig_price),
    discount: convertToNumberSafely(product.discount),
    quantity,
    lstAttributeValue: listAttribute.flatMap(({ lstAttributeValue }) => lstAttributeValue),
  });

  async function settle() {
    if (!taken.isThere()) return undefined;
    const settled = await settlePrice();
    return settled && { quantity, price: settled.price, listAttribute };
  }

  return (
    <ProductDrawer
      {...rest}
      title={translate(groups.length ? 'buyProduct.selectOption' : 'buyProduct.selectQuantity')}
      locale={product.locale}
      picture={product.urlImage ?? ''}
      price={price}
      stock={stock}
      taken={taken}
      settle={settle}
      isSettling={isSettling}
      boxID={`${rest.testID}_header`}
    >
      {groups.length > 0 &&
        groups.map(({ id, name, type, options }) => (
          <SelectionItemsList
            key={id}
            optionLabel={name}
            optionType={type}
            optionItems={options}
            locale={{ currency: product.locale?.currency ?? undefined }}
            itemListId={id}
            name={name}
            onSelectRadio={(report) => setTicked((before) => tick(before, report))}
            onSelectCheckBox={(report) => setTicked((before) => tick(before, report))}
            testID="select"
          />
        ))}
    </ProductDrawer>
  );
}
