import { defineCase, MyOrdersGQL, MyOrdersInputQL, recordOf } from '@/api';
import type { listedOrder, orderDetail } from '@/api/registries/records/orders';
import type { Selected } from '@/api/registry';
import { memberId } from '@/core';
import { isNewestQuestion, noteQuestion, noteStatus } from './heldOrders';

/** As the list tells it. */
export type Order = Partial<Selected<typeof listedOrder>>;
export type OrderDetail = Partial<Selected<typeof orderDetail>>;

export const getOrderList = defineCase('myOrders/getOrderList', MyOrdersGQL.GetOrdersList, {
  input: ({ pageIndex, pageSize }: { pageIndex: number; pageSize: number }) => ({
    pageIndex,
    pageSize,
    userId: memberId(),
    status: 3,
    paymentType: MyOrdersInputQL.PaymentTypeOrderEnum.PRODUCT,
  }),
  takes: ({ result }): readonly Order[] => result ?? [],
});

export const getOrderDetail = defineCase('myOrders/getOrderDetail', MyOrdersGQL.GetOrderDetail, {
  input(question: { orderNumber: string }) {
    noteQuestion(question);
    return question;
  },
  takes: recordOf,
  // The list that led here says the same.
  applies({ orderStatus }, question) {
    if (isNewestQuestion(question)) noteStatus(question.orderNumber, orderStatus);
  },
});
