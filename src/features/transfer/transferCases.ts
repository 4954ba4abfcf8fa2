import {
  answers,
  defineCase,
  defineMoneyCase,
  invoke,
  PayBillGQL,
  PaymentGQL,
  TransferGQL,
} from '@/api';
import { convertToNumberSafely, store } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { AccountType } from '@/domain/cards/vocabulary';
import { FeeType, getBillPayLegacyFee } from '@/domain/paying/feeCases';
import { toldFee } from '@/domain/paying/figures';
import { priceChanged } from '@/domain/paying/outcomes';
import type { RecipientRecord } from '@/domain/recipients/recipient';
import { setFriendList } from './friendsSlice';

type Priced = { amount: number; card: CardRecord };
type Sent = Priced & { memo: string; pin: string };
/** With the fee that the member was shown. */
type Agreed = Sent & { fee: number };

const pricedBy = ({ amount, card: { accountType } }: Priced) => {
  const isCashCard = accountType === AccountType.DEFAULT_CASH_CARD;
  return { amount, feeType: FeeType[isCashCard ? 'CASH_CARD_TRANSFER' : 'SAND_DOLLAR_TRANSFER'] };
};
export const getTransferFee = (priced: Priced) => getBillPayLegacyFee(pricedBy(priced));

/** The server isn't told which fee the member agreed to, and its answer doesn't say what was charged. */
async function checkFee(sent: Agreed) {
  answers.outdate();
  const { result } = await invoke(PayBillGQL.GetBillPayLegacyFee, pricedBy(sent));
  if (toldFee(result?.totalFee) !== sent.fee) throw priceChanged;
}

/** To another member. Each try has a token of its own. */
export const processTransferMoney = defineMoneyCase(
  'transferMoney/processTransferMoney',
  TransferGQL.SendMoneyToFriendWithToken,
  {
    async input({ recipient, ...sent }: Agreed & { recipient: RecipientRecord }) {
      const { amount, memo, card, pin } = sent;
      const [{ result: paymentToken }] = await Promise.all([
        invoke(TransferGQL.GenerateTransactionRequestToken, { requestType: 'SEND_MONEY' }),
        checkFee(sent),
      ]);
      if (!paymentToken) throw new Error('There is no token for the transfer');
      return {
        amount,
        memo: memo || undefined,
        nameCategory: 'Transfer money',
        srcCardToken: card.tokenValue ?? '',
        friendId: convertToNumberSafely(recipient.fkUser),
        friendEmail: recipient.email ?? '',
        paymentToken,
        walletPin: pin,
      };
    },
    takes({ result }) {
      if (!result) throw new Error('The answer says neither sent nor refused');
    },
  },
);

type ToAddress = Sent & { address: string };

/** To somebody's address outside the platform. */
export const transferExternalSandDollarAddress = defineMoneyCase(
  'transferMoney/transferExternalSandDollarAddress',
  TransferGQL.TransferExternalSandDollar,
  {
    async input({ address, ...sent }: ToAddress & Agreed) {
      await checkFee(sent);
      const { amount, memo, card, pin } = sent;
      return {
        amount,
        memo,
        recipient: address,
        cardToken: card.tokenValue ?? '',
        walletPin: pin,
      };
    },
    takes: () => undefined,
  },
);

/** To a merchant's till or for an invoice, by its address. Gives what was charged, where that is told. */
export const ravloSanddollar = defineMoneyCase(
  'transferMoney/ravloSanddollar',
  PaymentGQL.RavloSanddollar,
  {
    input: ({ amount, memo, card, pin, address }: ToAddress) => ({
      amount,
      memo,
      qrCode: address,
      sourceCardToken: card.tokenValue ?? '',
      walletPin: pin,
    }),
    takes: ({ result }) => result?.[0]?.amount,
  },
);

/** A page of the member's friends who have a card. It joins those that have come before. */
export const getFriendList = defineCase(
  'transferMoney/getFriendList',
  TransferGQL.GetFriendWithCardQuery,
  {
    takes: ({ result }) => result ?? [],
    applies: (friendList) => void store.dispatch(setFriendList({ friendList })),
  },
);

/** Whether the limits of a card leave room for an amount; the server refuses where they don't. */
export const verifyPaymentLimit = defineCase(
  'transferMoney/verifyPaymentLimit',
  PaymentGQL.VerifyPaymentLimit,
  { takes: ({ status }) => status },
);

/** To whoever shows a Sand Dollar code, from a wallet without a card. The form is that of the wallet. */
export const sendMoneyToExternalBySDQRCode = defineMoneyCase(
  'transferMoney/sendMoneyToExternalBySDQRCode',
  PaymentGQL.SendMoneyToExternalBySDQRCode,
  { takes: (answer) => answer },
);
