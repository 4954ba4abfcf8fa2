import { changed, showError, withHandleLoginOtherApp } from '@/api';
import {
  type AuthRoot,
  authSelectors,
  memberId,
  type Place,
  type RouteKey,
  routeNameRef,
  ScreenName,
  screenInFront,
  store,
  type ToldOfChange,
  translatorOf,
} from '@/core';
import { Toast } from '@/common-ui';
import { kycLook } from '@/domain/identity/look';
import { openKyc } from '@/domain/identity/openKyc';
import { chatPlaceOf, isChatInSight } from '@/features/chat/offers';
import { findKycStatusCase, getKycStatusCase } from '@/features/sign-in/offers';
import type { PushData } from '@/domain/notifications/pushData';
import { PUSH_TYPE } from '@/domain/notifications/pushTypes';
import { getRewardInfo, newsOfRewards } from '@/domain/points/rewardCases';
import { PaymentService, type PaymentResult, StatusLabel } from '@/domain/paying/result';

const translate = translatorOf({
  punchCardDetail: { youHaveEarned: "You've earned 1 punch!" },
});

type Push = {
  /** The screen on which the member waits for it: there it isn't shown, and opens at once. */
  awaitedOn?: RouteKey;
  /** It is never shown, and acts at once wherever the member is. */
  isNeverShown?: boolean;
  /** Nothing where the screen in front shows it already, or where there is no screen for it. */
  opens?(data: PushData): Place | undefined;
  /** The screen in front shows it already: there it isn't shown a second time. */
  isInSight?: (data: PushData) => boolean;
  /** Says what has changed. */
  tells?(data: PushData): void;
  /** The notification centre keeps it, and the bell counts it. */
  isKept?: boolean;
  /** The member has paid, and is to know of it whatever becomes of the session. */
  isPayment?: boolean;
  /** It is about the session that it reached, and means nothing in a later one. */
  isOfSession?: boolean;
};

// What a message holds is taken by name, and only where it is what it should be.
export const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

const feeOf = (data: PushData) => textOf(data.totalAmountFee) || textOf(data.totalFee);
const logoOf = (data: PushData) => textOf(data.logo) || textOf(data.businessLogo);

/** A cashier has taken a code off the screen on which the member waits. */
const ended = (awaitedOn: RouteKey, resultOf: (data: PushData) => PaymentResult): Push => ({
  awaitedOn,
  opens: (data) => ({ opens: 'paymentStatusNewScreen', params: resultOf(data) }),
  tells: () => changed('walletScreenRefresh'),
});

/** Cash that a store takes costs the member nothing. */
const freeLoads = ['topup-vp-by-cash', 'topup-sd-by-cash'];

const withdrawalOf = (data: PushData): PaymentResult => ({
  paymentService: PaymentService.cardWithdraw,
  statusLabel: StatusLabel.withdrawSuccess,
  amountValue: textOf(data.amount),
  feeValue: Number(textOf(data.amountFee)) ? textOf(data.amountFee) : feeOf(data),
});

/** A merchant goes by other names in other messages. */
const merchantOf = (data: PushData) => ({
  name: textOf(data.merchantName) || textOf(data.business_name),
  storeImage: logoOf(data),
});

const paidAtTill = (data: PushData): PaymentResult => ({
  paymentService: PaymentService.payToMerchant,
  amountValue: textOf(data.moneySpent),
  feeValue: feeOf(data),
  storeInfo: { name: textOf(data.senderName), storeImage: logoOf(data) },
});

/** The notification centre says more about it than the message did. */
const toldInCentre: Push = {
  opens: () => ({ opens: 'notificationListScreen' }),
  tells: () => changed('walletScreenRefresh'),
};

const orderOf = (data: PushData) => ({ orderNumber: textOf(data.orderNumber) });
/** A merchant has moved an order on. */
const moved = (...changes: (keyof ToldOfChange)[]): Push => ({
  opens: (data) => ({ opens: 'ordersDetailScreen', params: orderOf(data) }),
  tells: (data) => changes.forEach((change) => changed(change, orderOf(data))),
  isKept: true,
});

/** Leads by what the server says now: the message may be older than another verdict. */
async function openVerdict() {
  const asker = screenInFront();
  const asked = await findKycStatusCase({ userId: memberId() });
  // Who has gone elsewhere meanwhile stays there.
  if (screenInFront() !== asker) return;
  if (asked.kind === 'accepted') openKyc(asked.result, kycLook(asked.result));
  else showError(asked);
}

/** What a message leads to, by its `pushType`. */
export const pushes: Partial<Record<number, Push>> = {
  /** A message in a chat. */
  [PUSH_TYPE.PUSH_NEW_MESSAGE_CHAT]: { opens: chatPlaceOf, isInSight: isChatInSight },
  /** A gift card. */
  [PUSH_TYPE.PUSH_REDEEM_GIFT_PLIM]: {
    ...ended('giftCardDetailScreen', (data) => ({ ...paidAtTill(data), feeValue: undefined })),
    isPayment: true,
    tells() {
      changed('giftCardDetailListFetching');
      changed('walletScreenRefresh');
    },
  },
  /** The member's payment code. */
  [PUSH_TYPE.PUSH_TYPE_CASH_CARD]: { ...ended('paymentQRCode', paidAtTill), isPayment: true },
  /** The same with a gift card's share in it. */
  [PUSH_TYPE.PUSH_TYPE_REDEEMED_CASH_CARD_GP]: {
    ...ended('paymentQRCode', (data) => ({ ...paidAtTill(data), storeInfo: merchantOf(data) })),
    isPayment: true,
    isNeverShown: true,
  },
  /** The member's documents have been looked at. */
  [PUSH_TYPE.PUSH_TYPE_KYC_VERIFY]: {
    // What they have found is for the server to say.
    tells: () => void getKycStatusCase({ userId: memberId() }),
    opens() {
      // The tab says it by itself, also to whoever signs in first.
      if (routeNameRef.current === ScreenName.MoreTab) return undefined;
      if (!authSelectors.isLoggedIn(store.getState<AuthRoot>()))
        return {
          opens: 'MoreTab',
          params: { isNeedNavigate: true, forceCheckAuthentication: true },
        };
      void openVerdict();
      return undefined;
    },
  },
  /** A merchant has punched a card. */
  [PUSH_TYPE.PUSH_REDEEM_PUNCH_PLIM]: {
    isNeverShown: true,
    tells(data) {
      Toast.globalToast?.show(translate('punchCardDetail.youHaveEarned'));
      changed('refreshPunchCardList', {
        allStar: textOf(data.allStar),
        countBuy: textOf(data.countBuy),
        merchantLogo: logoOf(data),
        merchantName: textOf(data.senderName),
      });
    },
  },
  /** A friend has sent money. */
  [PUSH_TYPE.PUSH_TYPE_RECEIVE_MONEY_FROM_FRIEND]: {
    opens(data) {
      const id = textOf(data.transactionId);
      return id
        ? { opens: 'transactionDetails', params: { id } }
        : { opens: 'notificationListScreen' };
    },
    tells: () => changed('walletScreenRefresh'),
  },
  /** A gift card was given to the member. */
  [PUSH_TYPE.PUSH_TYPE_RECEIVE_GIFT_CARD]: {
    opens: () => ({ opens: 'WalletTab', params: { screen: 'giftCards' } }),
    tells: () => changed('giftCardDetailListFetching'),
  },
  /** The account is in use on another phone now. */
  [PUSH_TYPE.PUSH_TYPE_LOGGED_OUT]: {
    isNeverShown: true,
    isOfSession: true,
    tells: () => void withHandleLoginOtherApp(),
  },
  /** A credit card was approved or refused, or a card was taken away. */
  [PUSH_TYPE.PUSH_TYPE_CREDIT_CARD_APPROVED_REJECTED]: toldInCentre,
  [PUSH_TYPE.PUSH_TYPE_REMOVE_CARD]: toldInCentre,
  [PUSH_TYPE.PUSH_TYPE_TOPUP_QDR]: ended('loadInStore', (data) => ({
    paymentService: PaymentService.cardLoad,
    statusLabel: StatusLabel.loadSuccess,
    amountValue: Number(textOf(data.moneySpent)) ? textOf(data.moneySpent) : textOf(data.amount),
    feeValue: freeLoads.includes(textOf(data.type)) ? '' : feeOf(data),
    storeInfo: merchantOf(data),
  })),
  [PUSH_TYPE.PUSH_TYPE_WITHDRAW_COMPLETED]: ended('withdrawInStore', (data) => ({
    ...withdrawalOf(data),
    // An empty fee is none.
    feeValue: textOf(data.amountFee ?? feeOf(data)),
    storeInfo: {
      name: textOf(data.businessName),
      storeImage: textOf(data.businessLogo),
      address: textOf(data.businessLocation),
    },
  })),
  [PUSH_TYPE.PUSH_TYPE_WITHDRAW_FAIL]: ended('withdrawInStore', (data) => ({
    ...withdrawalOf(data),
    isPaymentSuccess: false,
  })),
  [PUSH_TYPE.PUSH_TYPE_REFUND_COMPLETED]: ended('refundWidget', (data) => ({
    paymentService: PaymentService.refund,
    statusLabel: StatusLabel.refundSuccess,
    amountValue: textOf(data.amount),
    storeInfo: textOf(data.senderName)
      ? { name: textOf(data.senderName), storeImage: logoOf(data) }
      : undefined,
  })),
  /** A refund was refused: whoever waits for it with the code open sees at the till that none comes. */
  [PUSH_TYPE.PUSH_TYPE_REFUND_REJECTED]: {
    isInSight: () => routeNameRef.current === ScreenName.refundWidget,
  },
  /** It has been handed over. */
  [PUSH_TYPE.PUSH_TYPE_UPDATE_ORDER_COMPLETED]: moved(
    'orderListScreenFetching',
    'orderDetailScreenFetching',
  ),
  /** Points were gained. */
  [PUSH_TYPE.PUSH_GAIN_POINT]: {
    opens: newsOfRewards,
    tells() {
      void getRewardInfo();
      changed('walletScreenRefresh');
    },
    isKept: true,
  },
  [PUSH_TYPE.PUSH_TYPE_ORDER_STATUS_CHANGE]: moved('orderDetailScreenFetching'),
  /** Something about a ticket has changed. */
  [PUSH_TYPE.PUSH_TYPE_UPDATE_STATUS_TICKET]: {
    opens: (data) => ({ opens: 'ticketDetailScreen', params: { id: textOf(data.ticketId) } }),
    isKept: true,
  },
};
