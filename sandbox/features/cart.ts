import { whenChanged } from '../control';
import { answerMembers, type Input } from '../operations';
import { pictureAddress } from '../pictures';
import type { World } from '../world';
import {
  addToCart,
  type Cart,
  cartAsShown,
  type CartLine,
  cartsOf,
  cartToPay,
  type ChosenOptions,
  changeLine,
  subTotalOf,
  taxOf,
  taxPercent,
} from '../world/carts';
import type { Member } from '../world/members';
import { bahamas, toAmount } from '../world/money';
import { chosenOf, goods } from '../world/products';
import { Refusal } from '../world/refusal';

declare module '../control' {
  interface MemberChange {
    /** Another device changes the cart, or the store sells what lies in it: 0 pieces take a line out. */
    cart?: { title: string; quantity?: number; stock?: number };
  }
}

const lineOf = (world: World, line: CartLine) => ({
  id: line.id,
  idProducts: line.idProducts,
  title: line.title,
  urlImage: pictureAddress(world, line.title),
  imagePreview: pictureAddress(world, line.title),
  quantity: line.quantity,
  stockInUse: line.stock,
  discountPrice: toAmount(line.discounted),
  priceWithoutDiscount: toAmount(line.price),
  orig_price: toAmount(line.price),
  taxPercent,
  productVariantAttributes: line.variant ?? [],
  listAttribute: line.options ?? [],
  locale: bahamas,
});

function cartOf(world: World, cart: Cart) {
  const { cartId, version, merchant, lines } = cart;
  const logo = pictureAddress(world, merchant.name, 'logo');
  return {
    cartId,
    version,
    vat: toAmount(taxOf(cart)),
    subTotal: toAmount(subTotalOf(cart)),
    total: toAmount(subTotalOf(cart) + taxOf(cart)),
    merchant: {
      fkUser: merchant.fkUser,
      idPlims: merchant.idPlims,
      idZoneG: merchant.fkUser,
      plimName: merchant.name,
      imageSmall: logo,
      imageMedium: logo,
      imageLarge: logo,
      taxPercent,
    },
    cartItems: lines.map((line) => lineOf(world, line)),
    listAttribute: [],
    locale: bahamas,
  };
}

const cartsNow = (world: World, member: Member) =>
  cartsOf(member).map((cart) => cartOf(world, cart));

const holding = (id: unknown) => (cart: Cart) => cart.lines.some((line) => line.id === Number(id));

const goodOf = (input: Input) => {
  const good = goods.find(({ idProducts }) => idProducts === Number(input.idProducts));
  if (!good) throw new Refusal('product_not_found', 'There is no such product.');
  return good;
};

whenChanged({
  cart(member, { title, ...change }) {
    for (const cart of [...cartsOf(member)])
      for (const line of cart.lines)
        if (line.title === title) changeLine(member, cart, line.id, change);
  },
});

answerMembers({
  loadCart: ({ member, world }) => cartsNow(world, member),
  getShoppingCartQuantity: ({ member }) =>
    cartsOf(member)
      .flatMap(({ lines }) => lines)
      .reduce((sum, { quantity }) => sum + quantity, 0),
  insertCartItem({ input, member, world }) {
    const { merchant, ...good } = goodOf(input);
    const options = input.listAttribute as ChosenOptions[] | undefined;
    const chosen = chosenOf(world, goodOf(input), {
      variantId: input.productVariantId as number | undefined,
      optionIds: (options ?? []).flatMap((group) => group.lstAttributeValue.map(({ id }) => id)),
    });
    const quantity = Number(input.quantity);
    if (!chosen || quantity > chosen.stock) throw new Refusal('PRODUCT_NOT_FOUND');
    addToCart(world, member, merchant, { ...good, ...chosen, quantity, options });
    return cartsOf(member).length;
  },
  updateCartItem({ input, member, world }) {
    const cart = cartAsShown(member, holding(input.id), input.version);
    const line = cart.lines.find(({ id }) => id === Number(input.id))!;
    const quantity = Number(input.quantity);
    if (quantity > Math.max(line.stock, line.quantity))
      throw new Refusal('out_of_stock', 'There are not so many left.');
    changeLine(member, cart, line.id, { quantity });
    return cartsNow(world, member);
  },
  deleteCartItem({ input, member, world }) {
    const cart = cartAsShown(member, holding(input.cartItemId), input.version);
    changeLine(member, cart, Number(input.cartItemId), { quantity: 0 });
    return cartsNow(world, member);
  },
  validateCartVersionForUser({ input, member }) {
    cartToPay(member, input.cartId, input.version);
    return true;
  },
});
