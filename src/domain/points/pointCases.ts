import { defineCase, HomeGQL, PaymentGQL } from '@/api';
import { AppService, convertToNumberSafely, memberId, store, toldFigure } from '@/core';
import { balanceActions } from './balanceSlice';

/** What the member's wallet holds. */
export const findAccountBalance = defineCase(
  'home/paymentShortcut/findAccountBalance',
  HomeGQL.PaymentShortCut.GetAccountBalanceQuery,
  {
    isBackground: true,
    counts: 'latest',
    takes: ({ result }) => ({
      balance: convertToNumberSafely(result?.balance),
      currency: String(result?.currency || AppService.instance.currency),
    }),
    applies: (balance) => void store.dispatch(balanceActions.setBalanceAction({ balance })),
  },
);

/** The member's points. */
export const findPoint = defineCase(
  'home/paymentShortcut/findPoint',
  HomeGQL.PaymentShortCut.getAllPointUserQuery,
  {
    isBackground: true,
    counts: 'latest',
    input: (_given: object) => ({ fkUser: memberId() }),
    takes: ({ result }) => ({
      // Whoever has none may have no record of them.
      totalPoint: toldFigure(result?.[0]?.totalPoint ?? 0),
      currentPoint: toldFigure(result?.[0]?.currentPoint ?? 0),
      levelUser: result?.[0]?.levelUser,
      ranks: result?.[0]?.ranks,
    }),
    applies: (point) => void store.dispatch(balanceActions.setPointAction({ point })),
  },
);

/** The points that can be spent now, for who is about to: no question for those that are shown overtakes it. */
export const getSpendablePoints = defineCase(
  'payment/getSpendablePoints',
  HomeGQL.PaymentShortCut.getAllPointUserQuery,
  {
    input: (_given: object) => ({ fkUser: memberId() }),
    takes: ({ result }) => toldFigure(result?.[0]?.currentPoint) ?? 0,
  },
);

/** What one point is worth; 0 while they are worth nothing. */
export const getPointRate = defineCase(
  'payment/getPointExchangeRate',
  PaymentGQL.GetPointExchangeQuery,
  {
    isBackground: true,
    takes: ({ result }) => (convertToNumberSafely(result) > 0 ? 1 / Number(result) : 0),
  },
);
