import { whenChanged } from '../control';
import { answerMembers } from '../operations';
import { pageOf } from '../pages';
import { pictureAddress } from '../pictures';
import type { World } from '../world';
import type { CartLine } from '../world/carts';
import { bahamas, shown, toAmount } from '../world/money';
import { type Delivery, type Order, ordersOf, type OrderStatus } from '../world/orders';
import { pushTo } from '../world/pushes';
import { Refusal } from '../world/refusal';

declare module '../control' {
  interface MemberChange {
    /** The merchant moves an order on; the newest when none is named. */
    order?: { status: OrderStatus; orderNumber?: string };
  }
}

const handOverCode = ({ orderNumber }: Order) => `ORDER${orderNumber}`;

const deliveryInfo = ({ at, ...told }: Delivery) => ({
  ...told,
  deliveryDateTime: at && new Date(at).toISOString(),
});

const lineOf = (world: World, line: CartLine) => ({
  name: line.title,
  imageUrl: pictureAddress(world, line.title),
  productId: line.idProducts,
  unitPrice: toAmount(line.discounted),
  productVariantAttributes: line.variant ?? [],
  attributes: line.options?.map(({ lstAttributeValue, ...group }) => ({
    ...group,
    attributeValues: lstAttributeValue.map(({ id, valueAttribute }) => ({
      id,
      value: valueAttribute,
    })),
  })),
});

const listed = (world: World, order: Order) => ({
  orderNumber: order.orderNumber,
  orderStatus: order.status,
  deliverOption: order.delivery.option,
  merchanName: order.merchant.name,
  merchantImage: pictureAddress(world, order.merchant.name, 'logo'),
  grandTotalFormat: shown(order.total),
  products: order.lines.map((line) => ({ ...lineOf(world, line), quantity: line.quantity })),
  deliveryInfo: deliveryInfo(order.delivery),
});

const detailed = (world: World, order: Order) => ({
  orderNumber: order.orderNumber,
  orderStatus: order.status,
  deliverOption: order.delivery.option,
  qrCode: handOverCode(order),
  merchantId: order.merchant.fkUser,
  merchanName: order.merchant.name,
  products: order.lines.map((line) => ({ ...lineOf(world, line), qty: line.quantity })),
  toltal: toAmount(order.subTotal),
  tax: toAmount(order.tax),
  consumerFee: toAmount(order.fee),
  amountCouponUsed: toAmount(order.couponTotal ?? 0),
  amountGiftCardUsed: toAmount(order.giftCardTotal ?? 0),
  pointUsed: order.points ?? 0,
  pointRedemption: toAmount(order.pointTotal ?? 0),
  grandTotal: toAmount(order.total),
  transactionDate: new Date(order.at).toISOString(),
  completeOrderTime: order.completedAt && String(order.completedAt),
  deliveryInfo: deliveryInfo(order.delivery),
  locale: bahamas,
});

const said: Record<OrderStatus, string> = {
  NEW: 'has your order',
  PREPARING: 'is preparing your order',
  READY: 'has your order ready',
  SHIPPING: 'has sent your order',
  COMPLETE: 'has handed over your order',
};

whenChanged({
  order(member, { status, orderNumber }, world) {
    const orders = ordersOf(member);
    const order = orders.find((known) => known.orderNumber === (orderNumber ?? known.orderNumber));
    if (!order) throw new Error('The member has no such order');
    const isComplete = status === 'COMPLETE';
    Object.assign(order, { status, completedAt: isComplete ? Date.now() : undefined });
    pushTo(world, member, {
      title: 'Your order',
      body: `${order.merchant.name} ${said[status]}.`,
      data: { pushType: isComplete ? '39' : '105', orderNumber: order.orderNumber },
    });
  },
});

answerMembers({
  getOrdersList: ({ input, member, world }) =>
    pageOf(ordersOf(member), input).map((order) => listed(world, order)),
  getOrderDetail({ input, member, world }) {
    const order = ordersOf(member).find(({ orderNumber }) => orderNumber === input.orderNumber);
    if (!order) throw new Refusal('order_not_found', 'There is no such order.');
    return detailed(world, order);
  },
});
