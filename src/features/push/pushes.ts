import { EventKeys, type Place, type RouteKey } from '@/core';
import { PaymentService } from '@/domain/paying/result';

type Data = Record<string, unknown>;

type Push = {
  /** The screen on which the member waits for it: there it isn't shown, and opens at once. */
  awaitedOn?: RouteKey;
  opens(data: Data): Place;
  /** What there is to be asked for anew. */
  tells?: string;
};

// What a message holds is taken by name, and only where it is what it should be.
const text = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

/** What a message leads to, by its `pushType`. */
export const pushes: Partial<Record<number, Push>> = {
  /** A cashier has taken the member's payment code. */
  29: {
    awaitedOn: 'paymentQRCode',
    opens: (data) => ({
      opens: 'paymentStatusNewScreen',
      params: {
        paymentService: PaymentService.payToMerchant,
        amountValue: text(data.moneySpent),
        feeValue: text(data.totalAmountFee) || text(data.totalFee),
        storeInfo: {
          name: text(data.senderName),
          storeImage: text(data.logo) || text(data.businessLogo),
        },
      },
    }),
    tells: EventKeys.walletScreenRefresh,
  },
};
