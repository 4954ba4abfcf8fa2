import { type AuthRoot, authSelectors, NavigationService, store } from '@/core';
import { getCardList, refreshCardList } from '@/domain/cards/cardCases';
import { chooseCards } from '@/domain/cards/chosenCards';
import { getDefaultVelmoCardState } from '@/domain/cards/paymentSlice';
import { InteractionType } from '@/domain/cards/vocabulary';
import { openPaymentCode } from '@/features/payment-code/offers';
import type { BuilderName } from '@/icons';
import type { TextKey } from '../texts';
import { signIn } from '../header/HeaderActions';

type Root = AuthRoot & Parameters<typeof getDefaultVelmoCardState>[0];

/** The member's own code; a guest is led to the sign-in. */
function openOwnPaymentCode() {
  const root = store.getState<Root>();
  if (!authSelectors.isLoggedIn(root)) return signIn();
  void getCardList({});
  return openPaymentCode(getDefaultVelmoCardState(root));
}

type Shortcut = { key: string; icon: BuilderName; title: TextKey; open: () => unknown };

/** The ways to move money, in their order. */
export const paymentShortcutItems: Shortcut[] = [
  {
    key: 'shortcut-load',
    icon: 'loadWalletCustom',
    title: 'home.paymentShortcuts.load',
    open: () =>
      NavigationService.navigate('paymentMethod', { interactionType: InteractionType.load }),
  },
  {
    key: 'shortcut-withdraw',
    icon: 'withdrawWalletCustom',
    title: 'home.paymentShortcuts.withdraw',
    open() {
      // For the balance of today.
      void refreshCardList({});
      NavigationService.navigate('withdrawAmountInput', {
        interactionType: InteractionType.withdraw,
      });
    },
  },
  {
    key: 'shortcut-payment-qr',
    icon: 'qrCodeCustom',
    title: 'home.paymentShortcuts.paymentQR',
    open: openOwnPaymentCode,
  },
  {
    key: 'shortcut-scan-qr',
    icon: 'scanCustom',
    title: 'home.paymentShortcuts.scanQR',
    open() {
      store.dispatch(chooseCards({ sourceCard: getDefaultVelmoCardState(store.getState<Root>()) }));
      NavigationService.navigate('scanQRCode');
    },
  },
  {
    key: 'shortcut-transfer',
    icon: 'moneyTransferCustom',
    title: 'home.paymentShortcuts.transfer',
    open: () => NavigationService.navigate('transferFormScreen'),
  },
];
