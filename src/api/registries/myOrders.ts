import { mutation, query } from '../registry';
import { listedOrder, orderDetail } from './records/orders';

export const MyOrdersGQL = {
  GetOrdersList: query('getOrdersList', {
    input: 'GetOrdersListInput',
    inputFields: {
      pageIndex: 'number',
      pageSize: 'number',
      userId: 'number',
      status: 'number',
      paymentType: 'text',
    },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [listedOrder],
  }),
  /** Only reads, and still travels as a mutation. */
  GetOrderDetail: mutation('getOrderDetail', {
    input: 'GetOrderDetailInput',
    inputFields: { orderNumber: 'text' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: orderDetail,
  }),
};
