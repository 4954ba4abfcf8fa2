import { texts, values } from '../../registry';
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
  ...values('orderItemId', 'productId', 'productVariantId', 'quantity', 'fkUser', 'price'),
  ...values('stockInUse', 'stockQuantity', 'haveTax', 'taxPercent', 'isPointRedeem'),
  ...values('priceAfterAddOption', 'priceAfterDiscount', 'priceWithVat', 'vat', 'unitPrice'),
  ...values('pointToPrice', 'timestamp', 'status', 'pointEarnedAmount', 'enablePointEarned'),
  version: 'value',
  listAttribute: [chosenValue],
  productVariantAttributes: [chosenValue],
  attributes: [chosenOptions],
} as const;

const orderedProduct = {
  ...texts('name', 'imageUrl'),
  ...values('qty', 'unitPrice', 'toltalPrice', 'sellingDate', 'status', 'menuGroup', 'type'),
  ...values('orderItemId', 'productId', 'productVariantId'),
  attributes: [chosenOptions],
  productVariantAttributes: [chosenValue],
} as const;

/** As a list tells it. */
export const listedOrder = {
  ...texts('merchanName', 'merchantImage', 'deliverOption', 'orderStatus', 'qrCode'),
  ...texts('orderAmountFormat', 'orderDateFormat', 'grandTotalFormat', 'orderNumber'),
  ...values('id', 'orderAmount', 'orderDate', 'fkUser', 'idCoupon', 'typeCoupon'),
  ...values('idMerchant', 'orderDateTimestamp', 'amountType', 'paymentType', 'pointUsed'),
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
  ...values('merchantId', 'toltal', 'amountGiftCardUsed', 'amountCouponUsed', 'subToltal'),
  ...values('tax', 'toltalFinal', 'transactionDate', 'terminalId', 'staffId', 'referenceId'),
  ...values('userNorvaneId', 'refundable', 'paymentType', 'pointUsed', 'paymentStatus'),
  ...values('pointRedemption', 'paymentMethod', 'taxPercent', 'haveTaxProducts'),
  ...values('linqoZubSubId', 'completeOrderTime', 'consumerFee', 'grandTotal'),
  studentInfo: 'whole',
  products: [orderedProduct],
  deliveryInfo,
  locale,
} as const;
