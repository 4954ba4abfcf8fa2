import { oneOf } from '../inputFields';
import { money, mutation, query, texts, values } from '../registry';
import {
  biller,
  billOrder,
  mobileCustomer,
  orderPayment,
  paidOrder,
  powerBill,
  wantedOrder,
} from './records/bills';

const traced = ['statusCode', 'status', 'message', 'trace'] as const;
const favorite = {
  input: 'FavoriteBillPayableInput',
  inputFields: { profileId: 'text' },
  envelope: ['code', 'status', 'statusCode'],
  result: 'value',
} as const;

export const PayBillGQL = {
  GetListMerchantMutation: mutation('searchProfile_1', {
    input: 'ListMerchantInput',
    inputFields: {
      ...texts('capability', 'keyword', 'orderDirection', 'userGroup'),
      pageIndex: 'number',
      pageSize: 'number',
    },
    envelope: ['code', 'status', 'statusCode'],
    result: {
      data: [biller],
      ...values('orderBy', 'orderDirection', 'pageIndex', 'pageSize', 'total', 'totalPages'),
    },
  }),
  GetWalletSubsectionList: mutation('getWalletSubsectionList', {
    input: 'WalletSubsectionListInput',
    inputFields: {
      capability: oneOf(
        'TRANSFER',
        'BILL_PAY',
        'MOBILE_PLAN',
        'TOP_UP',
        'ASSOCIATE_DEVICE',
        'PREPAID',
      ),
      'cardProductCodes?': ['text'],
    },
    envelope: ['code', 'statusCode', 'status', 'message'],
    result: [
      {
        ...texts('walletSubsection', 'paymentMethod', 'cardHolder', 'cardNumber', 'brandName'),
        ...values('cardLogo', 'cardBackground', 'currency', 'last4'),
        ...money('balance'),
      },
    ],
  }),
  GetConfirmationTransferFormForBillPay: mutation('getConfirmationTransferFormForBillPay', {
    operation: 'Mutation',
    input: 'GetConfirmationTransferFormForBillPayInput',
    inputFields: {
      amount: 'money',
      ...texts('merchantProfileId', 'orderNo', 'remitterWalletSubsection', 'memo'),
    },
    envelope: ['code', 'message', 'status', 'statusCode'],
    result: { amount: 'money', currency: 'text', fee: 'value', grandTotal: 'money' },
  }),
  AddFavoriteMerchant: mutation('addFavoriteBillPayable', favorite),
  RemoveFavoriteMerchant: mutation('removeFavoriteBillPayable', favorite),
  ConductWithBillPay: mutation('conductWithBillPay', {
    movesMoney: true,
    input: 'ConductWithBillPayInput',
    inputFields: {
      amount: 'money',
      ...texts('memo', 'merchantProfileId', 'orderNo', 'pin', 'remitterWalletSubsection'),
    },
    envelope: ['code', 'message', 'status', 'statusCode'],
    result: {
      ...texts('businessLogo', 'businessName', 'currency'),
      ...values('memo', 'orderNo', 'totalFee', 'transactionId'),
      ...money('grandTotal'),
    },
  }),
  ConductWithBillPayLegacy: mutation('conductBillPayLegacy', {
    movesMoney: true,
    input: 'ConductBillPayLegacyInput',
    inputFields: {
      ...texts('accountNumber', 'memo', 'nameCategory', 'sessionId', 'sourceCardToken'),
      walletPin: 'text',
      amount: 'money',
      merchantNorvaneId: 'number',
    },
    envelope: ['message', 'statusCode', 'status'],
    result: {
      ...values('transactionId', 'currency', 'referenceId', 'memo', 'accountNumber', 'urlPhoto'),
      ...values('totalFee'),
      ...money('balance'),
    },
  }),
  GetBillPayLegacyFee: query('getBillPayLegacyFee', {
    input: 'GetBillPayLegacyFeeInput',
    inputFields: {
      amount: 'money',
      feeType: oneOf(
        'credit_card_bill_pay_use',
        'sd_bill_pay_use',
        'p2p_transfer',
        'sd_p2p_transfer',
      ),
      'merchantId?': 'number',
    },
    envelope: traced,
    result: {
      ...values('subFee', 'vat', 'totalFee'),
      ...money('youPay'),
      currency: {
        ...texts('alpha2Code', 'currencyCode', 'currencySymbol'),
        fractionalLength: 'value',
      },
    },
  }),
  GetOrderById: query('getOrderById', {
    input: 'GetOrderByIdInput',
    inputFields: wantedOrder,
    envelope: [...traced, 'code'],
    result: billOrder,
  }),
  ConductBahamasCable: mutation('payOrder', {
    movesMoney: true,
    input: 'PayOrderInput',
    inputFields: orderPayment,
    envelope: [...traced, 'code'],
    result: paidOrder,
  }),
  GetAlivBalance: mutation('getAlivBalance', {
    input: 'GetAlivBalanceInput',
    inputFields: texts('keyword', 'type'),
    envelope: traced,
    result: { ...values('accountId', 'paymentDueDate'), ...money('amount') },
  }),
  GetAlivCustomerDetail: mutation('getAlivCustomerDetail', {
    input: 'GetAlivCustomerDetailInput',
    inputFields: { accountID: 'value' },
    envelope: traced,
    result: mobileCustomer,
  }),
  ConductAlivPayment: mutation('payOrder', {
    movesMoney: true,
    input: 'PayOrderInput',
    inputFields: orderPayment,
    envelope: [...traced, 'code'],
    result: { ...values('orderNumber'), ...money('amount') },
  }),
  GetOrderBPLById: query('getOrderBPLById', {
    input: 'GetOrderByIdInput',
    inputFields: wantedOrder,
    envelope: [...traced, 'code'],
    result: powerBill,
  }),
  ConfirmBPLCustomers: query('confirmBPLCustomers', {
    input: 'ConfirmBPLCustomersInput',
    inputFields: {
      orderNumber: 'value',
      locationNumber: 'value',
      ...texts('phoneNumber?', 'email?'),
    },
    envelope: [...traced, 'code'],
    result: powerBill,
  }),
};
