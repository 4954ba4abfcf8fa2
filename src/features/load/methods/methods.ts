import type { Place } from '@/core';
import type { LightTheme } from '@/common-ui';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { translate } from '../texts';

type Picture = keyof typeof LightTheme.images;

export type Method = {
  flag: 'isShowCard' | 'isShowLoadWithStore' | 'isShowLoadWithPoints' | 'isShowExchange';
  /** Nothing for an exchange, which has a tile of its own. */
  looks?: { title: string; subTitle: string; picture: Picture; ground: Picture };
  leadsTo: (targetCard: CardRecord) => Place;
  testID: string;
};

const testID = 'payment_method_exclusive_to_qwv_screen_load_with';

/** The ways to load a card, in their order, each by the flag with which the platform offers it. */
export const methods: Method[] = [
  {
    flag: 'isShowCard',
    looks: {
      title: translate('payment.paymentMethodQWV.loadWithCard'),
      subTitle: translate('payment.paymentMethodQWV.loadWithCardSub'),
      picture: 'payment-method-card',
      ground: 'bg-payment-method-card',
    },
    testID: `${testID}_card`,
    leadsTo: (initTargetCardLoadAtStore) => ({
      opens: 'paymentMethod',
      params: { initTargetCardLoadAtStore, interactionType: 'load', isQWV: true },
    }),
  },
  {
    flag: 'isShowLoadWithStore',
    looks: {
      title: translate('payment.paymentMethodQWV.loadWithStore'),
      subTitle: translate('payment.paymentMethodQWV.loadWithStoreSub'),
      picture: 'payment-method-store',
      ground: 'bg-payment-method-store',
    },
    testID: `${testID}_store`,
    leadsTo: (targetCard) => ({ opens: 'loadInStore', params: { targetCard } }),
  },
  {
    flag: 'isShowLoadWithPoints',
    looks: {
      title: translate('payment.paymentMethodQWV.loadWithPoints'),
      subTitle: translate('payment.paymentMethodQWV.loadWithPointsSub'),
      picture: 'payment-method-points',
      ground: 'bg-payment-method-points',
    },
    testID: `${testID}_points`,
    leadsTo: (targetCard) => ({ opens: 'loadWithPointsScreen', params: { targetCard } }),
  },
  {
    flag: 'isShowExchange',
    testID: `${testID}_exchange`,
    leadsTo: (targetCard) => ({
      opens: 'loadWithSavingCardScreen',
      params: { targetCard, loadType: 'loadToCashCard' },
    }),
  },
];
