import { oneOf, written } from '../inputFields';
import { money, mutation, numbers, query, single, texts, values } from '../registry';
import { billOrder, orderPayment, paidOrder, wantedOrder } from './records/bills';
import { cardHolder, externalTransfer, paymentReceipt } from './records/payments';

/** What a payment to a scanned code comes to. */
const paymentForm = {
  ...texts('businessName', 'businessLogo'),
  ...values('discountRate', 'withdrawFee'),
  ...money('paymentAmount', 'grandTotal', 'rewardedAmount'),
  supportedPaymentMethods: ['text'],
} as const;

const paymentByCode = {
  ...texts('qrCode', 'pin', 'walletSubsectionId'),
  amount: 'money',
} as const;

const qrPayment = {
  businessInfo: texts('businessName', 'businessLogo'),
  receipt: { receiptId: 'text', grandTotal: 'money', amount: 'money', currency: 'text' },
} as const;

const wristband = {
  ...texts('firstName', 'lastName', 'phone', 'sdQr', 'sdAddress', 'currency', 'nameCategory'),
  ...texts('sdCustomName', 'last4', 'orgSdAddress'),
  ...values('fee', 'transactionId', 'mainTransactionId', 'bandId', 'status', 'accountId', 'userId'),
  ...values('oneTimePrintable', 'timestamp', 'linkedDate'),
  ...money('sdBalance', 'amount', 'spendingLimit', 'dailyLimit', 'weeklyLimit'),
} as const;

const paymentDevice = {
  ...texts('ownerName', 'phoneNumber', 'sandDollarAddress', 'sandDollarQrCode'),
  ...values('linkedDate', 'status'),
  threshold: money('daily', 'weekly', 'monthly'),
  associatedWalletSubsection: {
    ...texts('cardHolderName', 'cardNumber', 'zipCode', 'last4Digits', 'paymentMethod', 'currency'),
    ...texts('backgroundUrl', 'cardProductName'),
    ...values('id', 'accountId', 'expiry', 'cardNetwork', 'cardProductCode'),
    ...money('balance'),
  },
} as const;

export const PaymentGQL = {
  GetPaymentQRCodeMutation: mutation('getKeyQrCode', {
    input: 'GetKeyQrCodeInput',
    inputFields: { phoneNumber: 'text' },
    envelope: ['statusCode', 'status', 'message'],
    result: 'text',
  }),
  GetMerchantQRCodePaymentForm: query('getMerchantQrCodePaymentForm', {
    input: 'GetMerchantQrCodePaymentFormInput',
    inputFields: { qrCode: 'text', paymentAmount: 'money' },
    envelope: ['statusCode', 'status', 'message', 'code'],
    result: paymentForm,
  }),
  GetMerchantTerminalQRCodePaymentForm: query('getTerminalQrCodePaymentForm', {
    operation: 'GetTerminalQRCodePaymentForm',
    input: 'GetTerminalQrCodePaymentFormInput',
    inputFields: { qrCode: 'text', paymentAmount: 'money' },
    envelope: ['statusCode', 'status', 'message', 'code'],
    result: paymentForm,
  }),
  GetMerchantInfoByQRCode: query('getMerchantInfoByMerchantPaymentQRCode', {
    input: 'GetMerchantInfoByMerchantPaymentQRCodeInput',
    inputFields: texts('paymentCode', 'cardType?'),
    envelope: ['statusCode', 'status', 'message', 'clientMessage', 'code', 'countRecord', 'trace'],
    result: {
      ...texts('imageMedium', 'plimName', 'paymentQrCode'),
      ...numbers('fkUser', 'storeDiscount'),
      enableRavlo: 'value',
    },
  }),
  GetConsumerPaymentTransaction: mutation('getConsumerPaymentTransaction', {
    input: 'GetConsumerPaymentTransactionInput',
    inputFields: {
      ...numbers('merchantId', 'point'),
      ...money('amount'),
      'giftCards?': [{ id: 'value', balance: 'money', typeGift: 'value', name: 'text' }],
      'coupon?': {
        ...numbers('id', 'couponType', 'percentOff?'),
        ...money('voucherAmount?', 'maxOff?'),
        ...texts('image?', 'couponName?', 'couponCode?'),
      },
    },
    envelope: ['statusCode', 'status', 'message', 'code'],
    result: {
      ...money('originalAmount', 'giftCardTotal', 'redeemablePointAmount', 'grandTotal'),
      ...money('pointAmountTotal', 'couponTotal', 'cashBackPoint', 'pointUse'),
      ...values('isAcceptPointRedemption', 'discountRate'),
      giftCards: [{ ...texts('name', 'image'), ...values('id', 'typeGift'), ...money('balance') }],
      coupon: {
        ...texts('image', 'couponName', 'couponCode'),
        ...values('id', 'couponType', 'percentOff'),
        ...money('voucherAmount', 'maxOff'),
      },
    },
  }),
  ConductRavloPayment: mutation('conductRavloPayment', {
    movesMoney: true,
    input: 'ConductRavloPaymentInput',
    inputFields: {
      ...numbers('merchantId', 'point'),
      ...money('amount'),
      ...texts('walletSessionId', 'paymentMethod', 'paymentFlow', 'sessionId', 'terminalId', 'pin'),
      'coupon?': { couponId: 'number', couponCode: 'text' },
      'giftCards?': [{ id: 'value', typeGift: 'value' }],
    },
    envelope: ['statusCode', 'status', 'message', 'code'],
    result: {
      receipt: {
        ...texts('last4', 'referenceId', 'currency', 'cardType'),
        ...values('timestamp', 'fee', 'transactionId', 'taxId'),
        ...money('amount'),
        userInfo: cardHolder,
      },
    },
  }),
  PayWithMerchantQrCode: mutation('payWithMerchantQrCode', {
    movesMoney: true,
    input: 'PayWithMerchantQrCodeInput',
    inputFields: paymentByCode,
    envelope: ['statusCode', 'status', 'message', 'code', 'trace'],
    result: qrPayment,
  }),
  PayWithMerchantDeviceQrCode: mutation('payWithMerchantDeviceQrCode', {
    movesMoney: true,
    input: 'PayWithMerchantQrCodeInput',
    inputFields: paymentByCode,
    envelope: ['statusCode', 'status', 'message', 'code', 'trace'],
    result: qrPayment,
  }),
  GetLinkedDevicesQuery: query('getLinkedDevices', {
    input: 'GetLinkedDevicesInput',
    inputFields: numbers('accountId', 'pageIndex', 'pageSize'),
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: [wristband],
  }),
  GetAllLinkedDevicesQuery: query('getPaymentDevice', {
    input: 'GetPaymentDeviceInput',
    inputFields: { ...numbers('pageIndex', 'pageSize'), 'associatedWalletSubsection?': 'value' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: { content: [{ deviceId: 'value', name: 'text', linkedDate: 'value' }] },
  }),
  GetPaymentDeviceDetailQuery: query('getPaymentDeviceDetail', {
    input: 'GetPaymentDeviceDetailInput',
    inputFields: texts('rawCode'),
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: paymentDevice,
  }),
  GetDetailWristBandQuery: query('getDetailWristBand', {
    input: 'GetDetailWristBandInput',
    inputFields: values('bandId'),
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: wristband,
  }),
  GetPointExchangeQuery: query('getPointExchangeRate', {
    operation: 'getPointExchangeRate',
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: 'number',
  }),
  GetQrCodeMutation: mutation('generateCardLoadQrCode', {
    input: 'GenerateCardLoadQrCodeInput',
    inputFields: {
      ...texts('velmoplimToken', 'os', 'deviceToken', 'deviceID', 'token'),
      fkUserApp: 'number',
    },
    envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
    result: 'text',
  }),
  SetDetailWristBandMutation: mutation('setDetailWristBand', {
    input: 'SetDetailWristBandInput',
    inputFields: {
      bandId: 'value',
      wristBandUpdateRequestDto: {
        ...money('spending_limit?', 'daily_limit?', 'weekly_limit?'),
        status: oneOf('ACTIVE', 'INACTIVE'),
      },
    },
    envelope: ['statusCode', 'status', 'message'],
    result: wristband,
  }),
  UpdatePaymentDeviceDetailMutation: mutation('updatePaymentDeviceDetail', {
    input: 'PutPaymentDeviceDetailInput',
    inputFields: {
      rawCode: 'text',
      updatePaymentDeviceInfo: {
        'status?': oneOf('ACTIVE', 'INACTIVE'),
        'threshold?': money('daily?', 'weekly?', 'monthly?'),
      },
    },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: paymentDevice,
  }),
  UnlinkMutation: mutation('unlink', {
    input: 'UnlinkInput',
    inputFields: values('bandId'),
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: 'whole',
  }),
  UnlinkPaymentDeviceMutation: mutation('unlinkPaymentDeviceDetail', {
    input: 'DeletePaymentDeviceDetailInput',
    inputFields: texts('rawCode'),
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: texts('ownerName'),
  }),
  VerifyPaymentLimit: mutation('verifyPaymentLimit', {
    input: 'VerifyPaymentLimitInput',
    inputFields: { ...texts('accountType', 'recipient', 'sourceCardToken'), amount: 'money' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: 'whole',
  }),
  RavloSanddollar: mutation('ravloSanddollar', {
    movesMoney: true,
    input: 'RavloSanddollarInput',
    inputFields: {
      ...texts('memo', 'qrCode', 'sourceCardToken', 'walletPin', 'phoneNumber?'),
      amount: 'money',
    },
    envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
    result: paymentReceipt,
  }),
  SendMoneyToExternalBySDQRCode: mutation('sendMoneyToExternalBySDQRCode', {
    movesMoney: true,
    input: 'SendMoneyToExternalBySDQRCodeInput',
    inputFields: { qrCode: 'text', sDCardlessSendMoneyForm: 'whole' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: externalTransfer,
  }),
  ProcessPayWithNfc: mutation('processNFC', {
    movesMoney: true,
    input: 'ProcessNFCInput',
    inputFields: {
      /** What the terminal has played. */
      nfcToken: 'text',
      isNfc: 'flag',
      paymentMethod: 'text',
      plimInfo: written({
        ...texts('token', 'deviceID', 'orderID', 'channel', 'cardToken'),
        ...numbers('userApp'),
        ...money('amountOrigin', 'amount'),
      }),
      userInfo: written({ ...texts('token', 'deviceID'), userIdReceiver: 'number' }),
    },
    envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
    result: single({
      ...texts('statusCode', 'message', 'referenceId', 'logo', 'merchantName', 'currency'),
      ...values('status', 'transactionId', 'fkPlimMerchant'),
      ...money('amount'),
    }),
  }),
  GetPaymentMethodConfig: query('getPaymentMethodConfig', {
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: {
      isShowCard: 'flag',
      isShowLoadWithStore: 'flag',
      isShowLoadWithPoints: 'flag',
      isShowExchange: 'flag',
    },
  }),
  BuyGiftCardByMoney: mutation('buyGiftCardByMoney', {
    movesMoney: true,
    input: 'BuyGiftCardByMoneyInput',
    inputFields: {
      ...texts('amount', 'amountOrigin', 'giftId', 'isGiftPlim?', 'merchantId?', 'senderPlimId?'),
      ...texts('receiverPlimId?', 'userId', 'sourceCardToken?', 'paymentMethod?'),
      ...texts('memo', 'walletPin'),
      ...texts('deviceID?', 'sourceVelmoPlimToken?', 'token?', 'amountPoint?'),
    },
    envelope: ['statusCode', 'status', 'message', 'code', 'trace'],
    result: { amount: 'money', currency: 'text' },
  }),
  GenerateSandDollarLoadPOSQrCode: mutation('generateSandDollarLoadPOSQrCode', {
    input: 'SandDollarLoadPOSQrCodeInput',
    inputFields: { sandDollarCardToken: 'text' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: 'text',
  }),
  GetWalletSubsectionIdQuery: query('getWalletSubsectionId', {
    input: 'GetWalletSubsectionIdInput',
    inputFields: { accountId: 'text' },
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: 'text',
  }),
  GetAccountLimitInfo: mutation('getAccountLimitInfo', {
    input: 'GetAccountLimitInfoInput',
    inputFields: texts('token', 'paymentMethod'),
    envelope: ['statusCode', 'status', 'message', 'trace'],
    result: {
      currency: 'text',
      ...values('limitLoadPerDay', 'level', 'loadPerDay', 'transactionPerMonth'),
      ...values('transactionPerDay', 'limitTransactionPerDay', 'limitHold'),
      ...values('limitTransactionPerMonth', 'limitTransactionPerYear', 'transactionPerYear'),
      ...money('balance'),
    },
  }),
  GetOrdersByCaseNumber: query('getOrdersByCaseNumber', {
    input: 'GetOrdersByCaseNumberInput',
    inputFields: texts('caseNumber', 'clientName'),
    envelope: ['statusCode', 'status', 'message', 'code', 'trace'],
    result: [billOrder],
  }),
  GetOrderPaymentFee: query('getOrderPaymentFee', {
    input: 'GetOrderPaymentFeeInput!',
    inputFields: {
      ...numbers('merchantId'),
      ...money('amount'),
      ...texts('clientName', 'paymentMethod'),
    },
    envelope: ['statusCode', 'status', 'clientMessage', 'countRecord', 'trace'],
    result: { ...values('fees', 'originalFees'), ...money('amount', 'finalAmount') },
  }),
  GetOrderById: query('getOrderById', {
    input: 'GetOrderByIdInput',
    inputFields: wantedOrder,
    envelope: ['statusCode', 'status', 'message', 'code', 'trace'],
    result: billOrder,
  }),
  PayOrder: mutation('payOrder', {
    movesMoney: true,
    input: 'PayOrderInput',
    inputFields: orderPayment,
    envelope: ['statusCode', 'status', 'message', 'code', 'trace'],
    result: paidOrder,
  }),
};
