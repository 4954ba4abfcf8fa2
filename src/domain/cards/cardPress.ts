import { __isOndaloTenant, NavigationService, PopupManager, type Place } from '@/core';
import type { CardRecord } from './cardRecord';
import { translate } from './texts';
import { AccountType, CreditCardStatus, type InteractionType } from './vocabulary';
import { WalletItem } from './WalletItem';

declare module '@/core' {
  interface RouteParams {
    cashCardDetailScreen: { card: CardRecord };
  }
}

const unsettled: unknown[] = [
  CreditCardStatus.PENDING_VERIFY,
  CreditCardStatus.PENDING_APPROVE,
  CreditCardStatus.VERIFY_FAILED,
];

/** Whether a credit card waits for its verification or has failed it, where the tenant verifies them. */
export const isUnsettled = ({ accountType, cardStatus }: CardRecord): boolean =>
  __isOndaloTenant && accountType === AccountType.CREDIT_CARD && unsettled.includes(cardStatus);

function tellWhy(card: CardRecord) {
  const isInReview = card.cardStatus === CreditCardStatus.PENDING_APPROVE;
  const cardName = new WalletItem(card).getNameOfAccountType();
  PopupManager.instance?.show({
    title: translate('information'),
    message: isInReview
      ? translate('validationMessages.addcc003')
      : translate('payment.errorMessage.verifyCard', { cardName }),
    confirmButton: { text: translate('ok') },
  });
}

type Press = { interactionType?: InteractionType; targetCard?: CardRecord };

/** Where a touch on a card leads; nowhere for some. */
export function placeBehind(
  card: CardRecord,
  { interactionType, targetCard }: Press,
): Place | undefined {
  const { accountType } = card;
  switch (interactionType) {
    case 'view': {
      const isAccount =
        accountType === AccountType.BANK_CARD || accountType === AccountType.BANK_TRANSFER;
      return isAccount ? undefined : { opens: 'cashCardDetailScreen', params: { card } };
    }
    case 'load':
      return {
        opens:
          accountType === AccountType.CREDIT_CARD
            ? 'loadFromPaymentAccountScreen'
            : 'loadFromAnotherCard',
        params: { sourceCard: card, targetCard },
      };
    case 'loadToSavingCard':
      return {
        opens: 'loadWithSavingCardScreen',
        params: { sourceCard: card, loadType: interactionType },
      };
    case 'withdraw':
      return { opens: 'withdrawAmountInput', params: { interactionType } };
    case 'withdrawToBankAccount':
      return {
        opens: 'withdrawToBankAccount',
        params: { bankAccount: card, sourceCard: targetCard },
      };
    default:
      return undefined;
  }
}

/** What a touch on a card's face does; nothing for a face that answers none. */
export function pressOf(card: CardRecord, press: Press): (() => void) | undefined {
  if (isUnsettled(card)) return () => tellWhy(card);
  const place = placeBehind(card, press);
  return place && (() => NavigationService.navigate(place.opens, place.params));
}
