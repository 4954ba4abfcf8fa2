import { __isQwvTenant, NavigationService } from '@/core';
import { LightTheme } from '@/common-ui';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { AccountType, InteractionType } from '@/domain/cards/vocabulary';
import { payWithNfc } from '@/features/nfc/offers';
import { openPaymentCode } from '@/features/payment-code/offers';
import type { IconBuilder } from '@/icons';
import type { TextKey } from '../texts';

declare module '@/core' {
  interface RouteParams {
    accountLimitScreen: { cardInfo: CardRecord };
  }
}

function load(card: CardRecord) {
  const target = { initTargetCardLoadAtStore: card };
  if (!__isQwvTenant)
    NavigationService.navigate('paymentMethod', {
      interactionType: InteractionType.load,
      ...target,
    });
  else if (card.accountType === AccountType.SAVING_CARD)
    NavigationService.navigate('paymentMethod', {
      interactionType: InteractionType.loadToSavingCard,
      ...target,
    });
  else
    NavigationService.navigate('paymentMethodExclusiveToQWV', {
      interactionType: InteractionType.loadToCashCard,
      ...target,
    });
}

type Shortcut = {
  icon: IconBuilder;
  title: TextKey;
  subTitle?: TextKey;
  open: (card: CardRecord) => void;
};

const { icons } = LightTheme.components;

/** What can be done with a card. */
export const shortcuts = {
  'shortcut-load': { icon: icons.loadWalletCustom, title: 'wallet.cardDetail.load', open: load },
  'shortcut-qrCode': {
    icon: icons.qrCodeCustom,
    title: 'wallet.cardDetail.paymentQR',
    open: (card) => void openPaymentCode(card),
  },
  'shortcut-scanQRCode': {
    icon: icons.scanCustom,
    title: 'wallet.cardDetail.scanQR',
    open: (sourceCard) => NavigationService.navigate('scanQRCode', { sourceCard }),
  },
  'shortcut-transfer': {
    icon: icons.moneyTransferCustom,
    title: 'wallet.cardDetail.transfer',
    open: (sourceCard) => NavigationService.navigate('transferFormScreen', { sourceCard }),
  },
  'shortcut-withdraw': {
    icon: icons.withdrawWalletCustom,
    title: 'wallet.cardDetail.withdraw',
    subTitle: 'wallet.cardDetail.withdrawBankOrStoreDesc',
    open: (card) =>
      NavigationService.navigate('withdrawCardListScreen', {
        interactionType: InteractionType.withdraw,
        initTargetCardLoadAtStore: card,
      }),
  },
  /** No card has it yet: a shop's terminal asks for no PIN. */
  'shortcut-payWithNFC': {
    icon: icons.nfcIconCustom,
    title: 'wallet.cardDetail.payWithNFC',
    subTitle: 'wallet.cardDetail.payWithNFCDesc',
    open: (card) => void payWithNfc(card),
  },
  'shortcut-refund': {
    icon: icons.transactionIconCustom,
    title: 'wallet.cardDetail.refund',
    subTitle: 'wallet.cardDetail.refundDesc',
    open: (card) => NavigationService.navigate('refundWidget', { card }),
  },
  'shortcut-receive': {
    icon: icons.receiveCustom,
    title: 'wallet.cardDetail.receive',
    subTitle: 'wallet.cardDetail.receiveDesc',
    open: (cardInfo) => NavigationService.navigate('receiveScreen', { cardInfo }),
  },
  'shortcut-managementNFC': {
    icon: icons.manageNfcCustom,
    title: 'wallet.cardDetail.manageLinkedNfc',
    subTitle: 'wallet.cardDetail.managementNFCDesc',
    open: (srcCard) => NavigationService.navigate('nfcDevicesListScreen', { srcCard }),
  },
  'account-limit': {
    icon: icons.dashboardCustom,
    title: 'wallet.cardDetail.accountLimit',
    subTitle: 'wallet.cardDetail.accountLimitDesc',
    open: (cardInfo) => NavigationService.navigate('accountLimitScreen', { cardInfo }),
  },
} satisfies Record<string, Shortcut>;

type ShortcutKey = keyof typeof shortcuts;
export type OfferedShortcut = Shortcut & { key: ShortcutKey };

const ofBankCards: ShortcutKey[] = ['shortcut-qrCode', 'shortcut-scanQRCode', 'account-limit'];
const moving: ShortcutKey[] = [
  'shortcut-load',
  'shortcut-qrCode',
  'shortcut-scanQRCode',
  'shortcut-transfer',
  'shortcut-withdraw',
  'shortcut-refund',
];

/** What a card offers, the most wanted first. */
export function shortcutsOf({ accountType }: CardRecord): OfferedShortcut[] {
  const isBankCard =
    accountType === AccountType.CREDIT_CARD || accountType === AccountType.BANK_CARD;
  const onSandDollars: ShortcutKey[] =
    accountType === AccountType.SAND_DOLLAR_CARD
      ? ['shortcut-receive', 'shortcut-managementNFC']
      : [];
  const keys = isBankCard ? ofBankCards : [...moving, ...onSandDollars, 'account-limit' as const];
  return keys.map((key) => ({ key, ...shortcuts[key] }));
}
