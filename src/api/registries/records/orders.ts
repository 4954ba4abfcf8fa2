import { money, texts, values } from '../../registry';
import { locale } from './locale';

// Some names are spelt as the server spells them.

const deliveryInfo = {
  ...texts('receiverName', 'receiverPhone', 'receiverAddress', 'receiveMethod', 'alpha2Code'),
  ...texts('receiverEmail', 'urlPhoto', 'note', 'businessLocation'),
  ...values('deliveryDate', 'businessLocationId', 'deliveryDateTime'),
} as const;

const chosenValue = { id: 'value', name: 'text', value: { id: 'value', value: 'text' } } as const;
const chosenOptions = {
  ...values('id', 'type'),
  name: 'text',
  attributeValues: [{ id: 'value', value: 'text' }],
} as const;

const listedProduct = {
  ...texts('name', 'imageUrl'),
  ...values('orderItemId', 'productId', 'productVariantId', 'quantity', 'fkUser', 'stockInUse'),
  ...values('stockQuantity', 'haveTax', 'taxPercent', 'isPointRedeem', 'pointToPrice', 'timestamp'),
  ...values('status', 'pointEarnedAmount', 'enablePointEarned'),
  ...money('price', 'priceAfterAddOption', 'priceAfterDiscount', 'priceWithVat', 'vat'),
  ...money('unitPrice'),
  version: 'value',
  listAttribute: [chosenValue],
  productVariantAttributes: [chosenValue],
  attributes: [chosenOptions],
} as const;

const orderedProduct = {
  ...texts('name', 'imageUrl'),
  ...values('qty', 'sellingDate', 'status', 'menuGroup', 'type', 'orderItemId', 'productId'),
  ...values('productVariantId'),
  ...money('unitPrice', 'toltalPrice'),
  attributes: [chosenOptions],
  productVariantAttributes: [chosenValue],
} as const;

/** As a list tells it. */
export const listedOrder = {
  ...texts('merchanName', 'merchantImage', 'deliverOption', 'orderStatus', 'qrCode'),
  ...texts('orderAmountFormat', 'orderDateFormat', 'grandTotalFormat', 'orderNumber'),
  ...values('id', 'orderDate', 'fkUser', 'idCoupon', 'typeCoupon', 'idMerchant'),
  ...values('orderDateTimestamp', 'amountType', 'paymentType'),
  ...money('orderAmount', 'pointUsed'),
  paymentStatus: 'value',
  giftPlims: 'whole',
  plim: 'whole',
  products: [listedProduct],
  deliveryInfo,
} as const;

export const orderDetail = {
  ...texts('merchanName', 'deliverOption', 'orderStatus', 'orderNumber', 'qrCode'),
  ...texts('customerName', 'customerEmail', 'customerPhoneNumber', 'responseDescription'),
  checkoutNote: 'text',
  ...values('merchantId', 'transactionDate', 'terminalId', 'staffId', 'referenceId'),
  ...values('userNorvaneId', 'refundable', 'paymentType', 'paymentStatus'),
  ...values('pointRedemption', 'paymentMethod', 'taxPercent', 'haveTaxProducts', 'linqoZubSubId'),
  ...values('completeOrderTime', 'consumerFee'),
  ...money('toltal', 'amountGiftCardUsed', 'amountCouponUsed', 'subToltal', 'tax', 'toltalFinal'),
  ...money('grandTotal', 'pointUsed'),
  studentInfo: 'whole',
  products: [orderedProduct],
  deliveryInfo,
  locale,
} as const;
