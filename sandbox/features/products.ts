import { whenChanged } from '../control';
import { answerAnyone } from '../operations';
import { inCents, reducedBy, toAmount } from '../world/money';
import { goods, leftOf, productsOf } from '../world/products';
import { Refusal } from '../world/refusal';

declare module '../control' {
  interface MemberChange {
    /** Others buy a product, or one variant of it by its values, until so many are left. */
    stock?: { title: string; variant?: string; left: number };
  }
}

whenChanged({
  stock(_, { title, variant, left }, world) {
    const good = goods.find((known) => known.title === title)!;
    const bought = good.choices.variants?.find(
      ({ made }) => made.map(({ value }) => value.name).join('/') === variant,
    );
    leftOf(world).set(bought?.id ?? good.idProducts, left);
  },
});

answerAnyone({
  findProductsById({ input, world }) {
    const found = productsOf(world).find(({ idProducts }) => idProducts === Number(input.id));
    if (!found) throw new Refusal('product_not_found', 'There is no such product.');
    return found;
  },
  calculateProductOptions({ input }) {
    const options = input.lstAttributeValue as { priceByAttribute: number }[];
    const one = options.reduce((sum, { priceByAttribute }) => sum + priceByAttribute, 0);
    const price = inCents(Number(input.price) + one);
    const quantity = Number(input.quantity);
    // As the cart will have it.
    const reduced = reducedBy(price, Number(input.discount));
    return { price: toAmount(price * quantity), discountPrice: toAmount(reduced * quantity) };
  },
});
