import { answerAnyone, answerMembers, type MembersQuestion } from '../operations';
import { cashbackOf, processingFee } from '../world/bill';
import { merchantBehind, merchantByCard, merchantById } from '../world/merchants';
import { toAmount, toCents } from '../world/money';
import { storeInfo } from '../world/stores';

const storeBehindCode = (asked: MembersQuestion) =>
  storeInfo(asked.world, merchantBehind(asked.member, 'paymentCode', asked.input.paymentCode));

answerMembers({
  getPaymentCode: storeBehindCode,
  getMerchantInfoByMerchantPaymentQRCode: storeBehindCode,
  getTerminalByQrCode(asked) {
    const merchant = merchantBehind(asked.member, 'terminalCode', asked.input.qrCode);
    return { ...storeInfo(asked.world, merchant), terminalId: merchant.terminalId };
  },
  getPointRedemptionStatus: ({ input }) => merchantById(input.merchantId).takesPoints,
  cashbackAmountByMerchantId: ({ input }) =>
    Number(input.amount) ? cashbackOf(merchantById(input.merchantId), toCents(input.amount)) : 0,
  getUserProcessingFee({ input }) {
    const cents = Number(input.amount) ? toCents(input.amount) : 0;
    const { fees, feesVAT, totalFee } = processingFee(cents);
    return {
      amount: toAmount(cents),
      totalAmount: toAmount(cents + totalFee),
      feeInfo: {
        convenienceFee: 0,
        fees: toAmount(fees),
        feesVAT: toAmount(feesVAT),
        totalFee: toAmount(totalFee),
      },
    };
  },
});

answerAnyone({
  getInfoMerchant: ({ input, world }) =>
    storeInfo(
      world,
      input.fkUser ? merchantById(input.fkUser) : merchantByCard(input.idPlimMerchant),
    ),
});
