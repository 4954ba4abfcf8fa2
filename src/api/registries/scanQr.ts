import { written } from '../inputFields';
import { money, mutation, numbers, query, texts, values } from '../registry';
import { campaignCoupon, couponLocation } from './records/coupons';
import { locale } from './records/locale';
import { wantedPage } from './records/lists';
import { linkedMerchant, store } from './records/merchants';
import { cardFee, externalTransfer, paymentReceipt, writtenDiscounts } from './records/payments';

const heldGiftCard = {
  ...texts('redemptionCodeText', 'name', 'message', 'cert_barcode_url', 'cert_barcode_text'),
  ...texts('virtual_cert_landing_link', 'giftango_cert_id_string'),
  ...texts('email_cert_mobile_card_image_url', 'cert_terms_conditions'),
  ...texts('cert_cashier_instructions', 'giftango_pin_id_string', 'partner_cert_id_string'),
  ...texts('imgCard', 'imgThumbnail', 'currency', 'alpha2Code', 'merchantName', 'imgFolder'),
  ...texts('cardNameReceiver', 'cardNameSender', 'email_cert_card_image_url', 'redeemedCode'),
  ...texts('barcodeFormat', 'description', 'redeemInstructions', 'giftCardPin'),
  ...values('idTransaction', 'dateTime', 'delivery_date', 'idGiftItem', 'isDelivery', 'cardNum'),
  ...values('isGiftPlim', 'giftPlimUserId', 'redeemOption', 'expiredDate', 'scope'),
  ...money('cert_value', 'purchase_value'),
  location: couponLocation,
  linkedMerchants: [linkedMerchant],
} as const;

const olderCreditCard = {
  ...texts('cardHolderName', 'address', 'zipCode', 'creditCardType'),
  ...values('idCreditCard', 'fkUserId', 'expireMonth', 'expireYear', 'troutd'),
  Merchant_Contract_ID: 'value',
} as const;

const olderPayment = {
  amountOrigin: 'money',
  pointRedeem: 'number',
  ...texts('paymentMethod', 'sessionId', 'sourceCardToken', 'walletPin'),
  ...writtenDiscounts,
  plimInfo: written({ orderID: 'text', amount: 'money', channel: 'text' }),
} as const;

const eventTicket = {
  thumbnail: 'text',
  ...values('idTicket', 'fkUser', 'idEvents', 'amount', 'startDate', 'endDate', 'dateCreated'),
  checkedTicket: 'value',
  events: {
    ...texts('merchantName', 'title', 'imageUrl', 'address', 'description', 'categoryEventName'),
    ...texts('currency', 'repeatDescription'),
    ...values('idEvents', 'fkUser', 'fkPlim', 'startDate', 'endDate', 'startTime', 'endTime'),
    ...values('DATECREATED', 'latitude', 'longitude', 'costValue', 'cost', 'repeatID'),
    repeatNote: 'value',
    dailyEvent: values('repeatDay', 'repeatEnd', 'repeatTimes', 'dailyeventId'),
    monthlyEvent: {
      ...values('monthlyEventId', 'repeatMonth', 'repeatEndMonth', 'repeatTimesMonth'),
      ...values('savemonthlyrepeatoption', 'saveSomeTimes', 'saveDays', 'saveDate1', 'saveDate2'),
      ...values('saveDate3', 'saveDate4', 'saveDate5', 'saveDate6', 'saveDate7', 'saveDate8'),
      ...values('saveDate9', 'saveDate10', 'saveDate11', 'saveDate12', 'saveDate13', 'saveDate14'),
      ...values('saveDate15', 'saveDate16', 'saveDate17', 'saveDate18', 'saveDate19', 'saveDate20'),
      ...values('saveDate21', 'saveDate22', 'saveDate23', 'saveDate24', 'saveDate25', 'saveDate26'),
      ...values('saveDate27', 'saveDate28', 'saveDate29', 'saveDate30', 'saveDate31'),
    },
    weeklyEvent: {
      ...values('weeklyEventID', 'repeatWeek', 'monD', 'tueD', 'webD', 'thuD', 'friD', 'satD'),
      ...values('sunD', 'repeatEndWeek'),
    },
  },
} as const;

const couponRule = {
  ...texts('couponName', 'description', 'image', 'imagePreview', 'logo', 'offerInfo'),
  ...texts('offerDetail', 'voucherDetail', 'merchantName', 'optionalLocation', 'couponCode'),
  ...values('fkUser', 'isWeeklySpecial', 'displayLevel', 'fkPlim', 'id', 'expireDate', 'enabled'),
  ...values('StartDate', 'EndDate', 'createdBy', 'createdDate', 'lastModifiedBy'),
  ...values('lastModifiedDate', 'fkMerchant', 'fkCouponType', 'percentOff', 'couponType'),
  ...values('isEtcOffer', 'voucherType', 'voucherFees', 'voucherFeeCost', 'impression', 'cost'),
  ...values('idProduct', 'idProductGet', 'dateCreated', 'lastModified', 'latitude', 'longitude'),
  ...values('maxRedemptionTimes', 'maxConsumerRedemptionTimes'),
  ...money('maxOff', 'voucherAmount'),
  showInStore: 'value',
} as const;

export const ScanQrGQL = {
  getTerminalByQrCodeQuery: query('getTerminalByQrCode', {
    input: 'GetTermialByQrCodeInput',
    inputFields: texts('qrCode', 'cardToken?', 'cardType?'),
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: store,
  }),
  getPointRedemptionStatusQuery: query('getPointRedemptionStatus', {
    input: 'GetPointRedemptionStatusInput',
    inputFields: { merchantId: 'number' },
    envelope: ['status', 'statusCode'],
    result: 'flag',
  }),
  getUserProcessingFeeQuery: query('getUserProcessingFee', {
    input: 'GetUserProcessingFeeInput',
    inputFields: {
      merchantNorvaneId: 'number',
      amount: 'money',
      ...texts('currency', 'paymentMethod', 'customFeeType?'),
    },
    envelope: ['status', 'statusCode'],
    result: cardFee,
  }),
  getCouponSpecialForWalletUserQuery: query('getCouponSpecialforWalletUser', {
    input: 'GetCouponSpecialforWalletUserInput',
    inputFields: { ...wantedPage, keyword: 'text' },
    envelope: ['status', 'statusCode'],
    result: [campaignCoupon],
  }),
  getWalletDisplayByReceiverUserIdQuery: query('getWalletDisplayByReceiverUserId', {
    input: 'GetWalletDisplayByReceiverUserIdInput',
    inputFields: texts('receiverUserId', 'keyword', 'pageIndex', 'pageSize', 'filter'),
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: { transDisplay: [heldGiftCard], creditCards: [olderCreditCard] },
  }),
  getTicketEventForUserQuery: query('getTicketEventforUser', {
    input: 'GetTicketEventforUserInput',
    inputFields: 'whole',
    envelope: ['statusCode', 'status'],
    result: [eventTicket],
  }),
  getPaymentCodeQuery: query('getPaymentCode', {
    input: 'GetPaymentCodeInput',
    inputFields: texts('paymentCode', 'cardToken?', 'cardType?'),
    envelope: ['status', 'statusCode'],
    result: store,
  }),
  cashbackAmountByMerchantIdQuery: query('cashbackAmountByMerchantId', {
    input: 'CashbackAmountByMerchantIdInput',
    inputFields: { merchantId: 'number', amount: 'money' },
    envelope: ['status', 'statusCode'],
    result: 'money',
  }),
  ravloV27ByTerminalMutation: mutation('ravloV27ByTerminal', {
    movesMoney: true,
    input: 'RavloV27ByTerminalInput',
    inputFields: { ...olderPayment, terminalId: 'text' },
    envelope: ['statusCode', 'status', 'trace'],
    result: paymentReceipt,
  }),
  ravloV27Mutation: mutation('ravloV27', {
    movesMoney: true,
    input: 'RavloV27Input',
    inputFields: 'whole',
    envelope: ['status', 'statusCode', 'trace'],
    result: paymentReceipt,
  }),
  verifyPaymentLimitMutation: mutation('verifyPaymentLimit', {
    input: 'VerifyPaymentLimitInput',
    envelope: ['statusCode', 'status'],
    result: 'whole',
  }),
  ravloSanddollarMutation: mutation('ravloSanddollar', {
    movesMoney: true,
    input: 'RavloSanddollarInput',
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: paymentReceipt,
  }),
  sendMoneyToExternalBySDQrCodeMutation: mutation('sendMoneyToExternalBySDQRCode', {
    movesMoney: true,
    input: 'SendMoneyToExternalBySDQRCodeInput',
    envelope: ['status', 'statusCode'],
    result: externalTransfer,
  }),
  getGiftPlimByUserAndMerchantIdQuery: query('getGiftPlimByUserAndMerchantId', {
    input: 'GetGiftPlimByUserAndMerchantIdInput',
    inputFields: numbers('userId', 'merchantId'),
    envelope: ['clientMessage', 'countRecord', 'status', 'statusCode', 'trace'],
    result: [
      {
        ...texts('name', 'img', 'thumb', 'currency'),
        ...values('id', 'type', 'campaignType', 'merchantId', 'fkGiftId', 'redeemOption'),
        ...values('expiredDate'),
        ...money('cert_value', 'purchase_value'),
        locale,
      },
    ],
  }),
  getCouponByUserAndProductQuery: query('getCouponByUserAndProduct', {
    input: 'GetCouponByUserAndProductInput',
    inputFields: { ...numbers('userId', 'merchantId'), idProducts: 'text' },
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: [campaignCoupon],
  }),
  checkApplyCouponForUserQuery: query('checkApplyCouponForUser', {
    input: 'CheckApplyCouponForUserInput',
    inputFields: numbers('fkUser', 'couponId'),
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: couponRule,
    isAlwaysSent: true,
  }),
  getCouponInMerchantByCouponCodeQuery: query('getCouponInMerchantByCouponCode', {
    input: 'GetCouponInMerchantByCodeInput',
    inputFields: { ...texts('couponCode', 'idProducts'), ...numbers('fkMerchant', 'fkUser') },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: campaignCoupon,
    isAlwaysSent: true,
  }),
  paymentRavloLegacyMutation: mutation('paymentRavloLegacy', {
    movesMoney: true,
    input: 'PaymentRavloLegacyInput',
    inputFields: { ...olderPayment, fkMerchantId: 'number', isScanToPay: 'flag' },
    envelope: ['clientMessage', 'countRecord', 'statusCode', 'status', 'trace'],
    result: paymentReceipt,
  }),
};
