import { defineCase, defineMoneyCase, invoke, PaymentGQL, TransferGQL } from '@/api';
import { convertToNumberSafely, store } from '@/core';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { AccountType } from '@/domain/cards/vocabulary';
import { FeeType, getBillPayLegacyFee } from '@/domain/paying/feeCases';
import type { RecipientRecord } from '@/domain/recipients/recipient';
import { setFriendList } from './friendsSlice';

type Priced = { amount: number; card: CardRecord };
type Sent = Priced & { memo: string; pin: string };

export function getTransferFee({ amount, card: { accountType } }: Priced) {
  const isCashCard = accountType === AccountType.DEFAULT_CASH_CARD;
  const feeType = FeeType[isCashCard ? 'CASH_CARD_TRANSFER' : 'SAND_DOLLAR_TRANSFER'];
  return getBillPayLegacyFee({ amount, feeType });
}

/** To another member. Each try has a token of its own. */
export const processTransferMoney = defineMoneyCase(
  'transferMoney/processTransferMoney',
  TransferGQL.SendMoneyToFriendWithToken,
  {
    async input({ amount, memo, card, pin, recipient }: Sent & { recipient: RecipientRecord }) {
      const { result: paymentToken } = await invoke(TransferGQL.GenerateTransactionRequestToken, {
        requestType: 'SEND_MONEY',
      });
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
    input: ({ amount, memo, card, pin, address }: ToAddress) => ({
      amount,
      memo,
      recipient: address,
      cardToken: card.tokenValue ?? '',
      walletPin: pin,
    }),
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
    takes: ({ result }) => result?.amount,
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
