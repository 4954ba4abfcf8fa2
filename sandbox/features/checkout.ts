import { answerMembers, type Input } from '../operations';
import { cartToPay, subTotalOf, taxOf } from '../world/carts';
import { cardOf } from '../world/cards';
import { merchantById, merchants } from '../world/merchants';
import { agreedTo, billFor, namedInTexts, receiptOf } from '../world/named';
import { type Delivery, placeOrder } from '../world/orders';
import { checkPin, pay } from '../world/paying';
import { Refusal } from '../world/refusal';

const streets = ['1 Main Street', '8 Harbour Road', '25 Queens Highway'];

/** Every third merchant only delivers, the one after it is only there to be visited, and lists no store. */
const waysOf = (merchantId: unknown) => {
  const place = merchants.indexOf(merchantById(merchantId)) % 3;
  return { isDelivery: place !== 2, isPickup: place !== 1 };
};
const streetsOf = (merchantId: unknown) => (waysOf(merchantId).isDelivery ? streets : []);

function deliveryOf({ deliverOption, deliveryInfo }: Input, merchantId: unknown): Delivery {
  const ways = waysOf(merchantId);
  const isDelivery = deliverOption === '2';
  const told = deliveryInfo ? JSON.parse(String(deliveryInfo)) : {};
  const place = isDelivery
    ? told.receiverAddress
    : told.businessLocationId || !streetsOf(merchantId).length;
  if (!place || !told.receiverName || !(isDelivery ? ways.isDelivery : ways.isPickup))
    throw new Refusal('invalid_delivery_information', 'The order can’t be sent like this.');
  return {
    option: isDelivery ? 'DELIVERY' : 'PICKUP',
    receiverName: told.receiverName,
    receiverPhone: told.receiverPhone,
    receiveMethod: told.receiveMethod,
    receiverAddress: told.receiverAddress,
    businessLocation: told.businessLocation,
    at: told.deliveryDate && Number(told.deliveryDate) * 1_000,
  };
}

answerMembers({
  getDeliveryOptionConfig: ({ input }) => waysOf(input.merchantId),
  // A merchant's zone goes by the merchant's own number.
  getBusinessLocation({ input }) {
    const { city, fkUser } = merchantById(input.idZoneGroup);
    return streetsOf(fkUser).map((street, index) => ({
      businessLocationId: fkUser * 10 + index,
      businessLocation: `${street}, ${city}`,
    }));
  },

  paymentCart({ input, member, world }) {
    checkPin(member, input.walletPin, 'invalid_wallet_pin');
    const cart = cartToPay(member, input.cartId, input.version);
    if (cart.lines.some(({ stock, quantity }) => quantity > stock))
      throw new Refusal('out_of_stock', 'There are not so many left.');
    const { merchant } = cart;
    const delivery = deliveryOf(input, merchant.fkUser);
    const bill = billFor(member, merchant, subTotalOf(cart) + taxOf(cart), {
      ...namedInTexts(input),
      discountPercent: 0,
    });
    const card = cardOf(member, JSON.parse(String(input.plimInfo)).cardToken);
    const transaction = pay(world, member, card, merchant, bill, agreedTo(input.plimInfo));
    const { orderNumber } = placeOrder(world, member, cart, {
      bill,
      fee: transaction.fee,
      delivery,
    });
    return [{ ...receiptOf(world, merchant, transaction), orderNumber, status: '0' }];
  },
});
