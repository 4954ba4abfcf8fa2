// What must not compile. Nothing runs this file: the check of the types reads it.
import {
  CardGQL,
  defineCase,
  defineMoneyCase,
  invoke,
  LocationGQL,
  PaymentGQL,
  ScanQrGQL,
} from '.';

const { GetBalanceMutation, GetWalletCardsQuery } = CardGQL;
const { PayWithMerchantQrCode } = PaymentGQL;
const payment = { amount: 1, pin: '1234', qrCode: 'code', walletSubsectionId: '1' };

export const calls = [
  // @ts-expect-error a misspelt field
  () => invoke(GetBalanceMutation, { accountTokn: 'card' }),
  // @ts-expect-error a missing one
  () => invoke(LocationGQL.getFormattedAddressByLatLng, { lat: 25 }),
  // @ts-expect-error another kind
  () => invoke(GetBalanceMutation, { accountToken: 1 }),
  // @ts-expect-error no input at all
  () => invoke(GetBalanceMutation),
  // @ts-expect-error an operation whose input is not typed yet
  () => invoke(ScanQrGQL.verifyPaymentLimitMutation, {}),
];

const asksTooMuch = () => ({ accountToken: 'card', pin: '1234' });
const getSubsection = defineCase('test/subsection', PaymentGQL.GetWalletSubsectionIdQuery);

export const cases = [
  // @ts-expect-error a misspelt field that may be left out
  defineCase('test/cards', GetWalletCardsQuery, { input: () => ({ storId: 1 }) }),
  // @ts-expect-error a field that the operation doesn't know
  defineCase('test/balance', GetBalanceMutation, { input: asksTooMuch }),
  // @ts-expect-error an operation whose input is not typed yet
  defineCase('test/limit', ScanQrGQL.verifyPaymentLimitMutation),
  // @ts-expect-error a shared answer that is changed
  defineCase('test/cards', GetWalletCardsQuery, { takes: ({ accounts }) => accounts?.reverse() }),
  // @ts-expect-error what such a use case is given is the operation's own input
  () => getSubsection({ acountId: 'card' }),
];

const asksTooMuchLater = async () => ({ ...payment, token: 'card' });

export const payments = [
  defineMoneyCase('test/pay', PayWithMerchantQrCode, { input: async () => payment }),
  // @ts-expect-error a payment that a newer one overtakes
  defineMoneyCase('test/pay', PayWithMerchantQrCode, { counts: 'latest' }),
  // @ts-expect-error one that travels as an ordinary use case
  defineCase('test/pay', PayWithMerchantQrCode),
  // @ts-expect-error or as a step among others
  () => invoke(PayWithMerchantQrCode, payment),
  // @ts-expect-error an operation that moves nothing
  defineMoneyCase('test/balance', GetBalanceMutation),
  // @ts-expect-error a field that the operation doesn't know, after other steps
  defineMoneyCase('test/pay', PayWithMerchantQrCode, { input: asksTooMuchLater }),
];
