import { answerMembers, type Input, type MembersQuestion } from '../operations';
import { pictureAddress } from '../pictures';
import { cardBySubsection, cardOf } from '../world/cards';
import { merchantBehind, merchantById, merchants, type Merchant } from '../world/merchants';
import { currency, toAmount, toCents } from '../world/money';
import { agreedTo, billFor, namedInTexts, receiptOf } from '../world/named';
import { checkPin, checkPinAhead, pay } from '../world/paying';
import { Refusal } from '../world/refusal';

const record = (value: unknown) => (value ?? {}) as Input;
const records = (value: unknown) => (value ?? []) as Input[];

function paymentForm({ input, world, member }: MembersQuestion, merchant: Merchant) {
  const bill = billFor(member, merchant, toCents(input.paymentAmount), {});
  return {
    paymentAmount: toAmount(bill.amount),
    grandTotal: toAmount(bill.total),
    discountRate: merchant.discountPercent,
    rewardedAmount: bill.cashback,
    withdrawFee: 0,
    businessName: merchant.name,
    businessLogo: pictureAddress(world, merchant.name, 'logo'),
    supportedPaymentMethods: ['CASH_CARD', ...(merchant.takesPoints ? ['REWARD_ACCOUNT'] : [])],
  };
}

function payByCode({ input, world, member }: MembersQuestion, merchant: Merchant) {
  checkPin(member, input.pin, '1011006');
  const card = cardBySubsection(member, input.walletSubsectionId);
  const bill = billFor(member, merchant, toCents(input.amount), {});
  const { id } = pay(world, member, card, merchant, bill);
  const { name } = merchant;
  return {
    businessInfo: { businessName: name, businessLogo: pictureAddress(world, name, 'logo') },
    receipt: {
      receiptId: id,
      grandTotal: toAmount(bill.total),
      amount: toAmount(bill.amount),
      currency,
    },
  };
}

/** The older payments: the receipt inside the accepted answer says whether it was paid. */
function payTheOldWay({ input, world, member }: MembersQuestion, merchant: Merchant) {
  checkPin(member, input.walletPin, 'invalid_wallet_pin');
  const bill = billFor(member, merchant, toCents(input.amountOrigin), namedInTexts(input));
  const card = cardOf(member, input.sourceCardToken);
  const transaction = pay(world, member, card, merchant, bill, agreedTo(input.plimInfo));
  return [{ ...receiptOf(world, merchant, transaction), status: '0', statusCode: 'SUCCESS' }];
}

type Answer = (asked: MembersQuestion, merchant: Merchant) => unknown;
const byMerchantCode = (answer: Answer) => (asked: MembersQuestion) =>
  answer(asked, merchantBehind(asked.member, 'paymentCode', asked.input.qrCode));
const byTerminalCode = (answer: Answer) => (asked: MembersQuestion) =>
  answer(asked, merchantBehind(asked.member, 'terminalCode', asked.input.qrCode));

answerMembers({
  validateWalletPin28: ({ input, member }) => checkPinAhead(member, input.pin),

  getMerchantQrCodePaymentForm: byMerchantCode(paymentForm),
  getTerminalQrCodePaymentForm: byTerminalCode(paymentForm),
  payWithMerchantQrCode: byMerchantCode(payByCode),
  payWithMerchantDeviceQrCode: byTerminalCode(payByCode),

  getConsumerPaymentTransaction({ input, member }) {
    const merchant = merchantById(input.merchantId);
    const bill = billFor(member, merchant, toCents(input.amount), {
      idCoupon: record(input.coupon).id,
      giftCards: records(input.giftCards).map(({ id }) => id),
      points: input.point,
    });
    return {
      originalAmount: toAmount(bill.amount),
      discountRate: merchant.discountPercent,
      coupon: input.coupon,
      couponTotal: toAmount(bill.couponTotal),
      giftCards: input.giftCards,
      giftCardTotal: toAmount(bill.giftCardTotal),
      isAcceptPointRedemption: merchant.takesPoints,
      redeemablePointAmount: bill.redeemable,
      pointUse: bill.points,
      pointAmountTotal: toAmount(bill.pointTotal),
      grandTotal: toAmount(bill.total),
      cashBackPoint: bill.cashback,
    };
  },
  conductRavloPayment({ input, world, member }) {
    checkPin(member, input.pin, '1011006');
    const merchant = merchantById(input.merchantId);
    const bill = billFor(member, merchant, toCents(input.amount), {
      idCampaign: record(input.coupon).couponId,
      giftCards: records(input.giftCards).map(({ id }) => id),
      points: input.point,
    });
    const transaction = pay(world, member, cardOf(member, input.walletSessionId), merchant, bill);
    return { receipt: receiptOf(world, merchant, transaction) };
  },

  paymentRavloLegacy: (asked) => payTheOldWay(asked, merchantById(asked.input.fkMerchantId)),
  ravloV27ByTerminal(asked) {
    const { terminalId } = asked.input;
    const merchant = merchants.find((known) => known.terminalId === terminalId);
    if (!merchant) throw new Refusal('merchant_not_found', 'There is no such terminal.');
    return payTheOldWay(asked, merchant);
  },
});
