import type { World } from '.';
import type { Bill } from './bill';
import { type Cart, type CartLine, markPaid, subTotalOf, taxOf } from './carts';
import { kept } from './kept';
import type { Member } from './members';
import { type Merchant, merchants } from './merchants';
import { goods } from './products';

export type OrderStatus = 'NEW' | 'PREPARING' | 'READY' | 'SHIPPING' | 'COMPLETE';

export type Delivery = {
  option: 'PICKUP' | 'DELIVERY';
  receiverName: string;
  receiverPhone: string;
  receiveMethod?: 'SCAN_QR_CODE' | 'LEAVE_AT_DOOR';
  receiverAddress?: string;
  businessLocation?: string;
  /** When it is picked up. */
  at?: number;
};

type Taken = Pick<Bill, 'couponTotal' | 'giftCardTotal' | 'points' | 'pointTotal'>;

/** Amounts are in cents. */
export type Order = Partial<Taken> & {
  orderNumber: string;
  merchant: Merchant;
  lines: CartLine[];
  status: OrderStatus;
  delivery: Delivery;
  at: number;
  completedAt?: number;
  subTotal: number;
  tax: number;
  fee: number;
  /** What was charged to the card, with the fee. */
  total: number;
};

const day = 86_400_000;
const first: [status: OrderStatus, option: Delivery['option']][] = [
  ['READY', 'PICKUP'],
  ['SHIPPING', 'DELIVERY'],
  ['COMPLETE', 'PICKUP'],
];

function earlier(member: Member, index: number): Order {
  const [status, option] = first[index] ?? first[2]!;
  const merchant = merchants[index % merchants.length]!;
  const lines = goods
    .filter((good) => good.merchant === merchant)
    .map((good, line) => ({ ...good, id: line + 1, quantity: line + 1 }));
  const cart: Cart = { cartId: 0, version: 0, merchant, lines };
  const at = Date.now() - (index + 0.25) * day;
  return {
    orderNumber: `${member.idUsers}${String(9_000 - index)}`,
    merchant,
    lines,
    status,
    delivery: {
      option,
      receiverName: `${member.fname} ${member.lname}`,
      receiverPhone: member.phoneNumber,
      receiveMethod: 'SCAN_QR_CODE',
      ...(option === 'PICKUP'
        ? { businessLocation: `1 Main Street, ${merchant.city}`, at: at + day }
        : { receiverAddress: '12 Shirley Street, Nassau' }),
    },
    at,
    completedAt: status === 'COMPLETE' ? at + day : undefined,
    subTotal: subTotalOf(cart),
    tax: taxOf(cart),
    fee: 0,
    total: subTotalOf(cart) + taxOf(cart),
  };
}

/** The newest first. Who isn't verified yet has bought nothing. */
export const ordersOf = kept((member: Member): Order[] => {
  const count = member.isBusy ? 60 : first.length;
  const isNew = member.kycStatus !== 'APPROVED_VERIFIED';
  return Array.from({ length: isNew ? 0 : count }, (_, index) => earlier(member, index));
});

/** Makes an order of a cart whose bill has been paid; the cart is gone then. */
export function placeOrder(
  world: World,
  member: Member,
  cart: Cart,
  { bill, fee = 0, delivery }: { bill: Bill; fee?: number; delivery: Delivery },
): Order {
  const { couponTotal, giftCardTotal, points, pointTotal, total } = bill;
  const order: Order = {
    orderNumber: String(world.nextId()),
    merchant: cart.merchant,
    lines: cart.lines,
    status: 'NEW',
    delivery,
    at: Date.now(),
    subTotal: subTotalOf(cart),
    tax: taxOf(cart),
    couponTotal,
    giftCardTotal,
    points,
    pointTotal,
    fee,
    total: total + fee,
  };
  markPaid(member, cart);
  ordersOf(member).unshift(order);
  return order;
}
