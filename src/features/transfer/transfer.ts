import {
  __isOndaloTenant,
  convertToNumberSafely,
  type ParamsOf,
  SAND_DOLLAR_ZUDO_PATTERN,
  roundMoney,
} from '@/core';
import { isSameCard, type CardRecord } from '@/domain/cards/cardRecord';
import { AccountType, InteractionType } from '@/domain/cards/vocabulary';
import { nameOf, type Person } from '@/domain/connections/person';
import type { RecipientRecord } from '@/domain/recipients/recipient';

/** A member of the platform, or an address of the Sand Dollar network: somebody's, or a merchant's till. */
export type Receiver = { recipient: RecipientRecord } | { address: string; isTill: boolean };

/** What the member wants to send. It never changes, so that whoever is shown is who gets it. */
export type Transfer = { id: string; amount: number; memo: string; receiver: Receiver };

/** Whom a scanned code pays, and how much where it says so. */
export function readAddress({ qrCode, interactionType }: ParamsOf<'transferFormScreen'>) {
  if (!qrCode) return undefined;
  const [address = ''] = qrCode.replace(SAND_DOLLAR_ZUDO_PATTERN, '').split('?');
  // A code can say more than its amount, and none that is endless.
  const amount = roundMoney(Number(qrCode.split('amount=')[1]?.split('&')[0]));
  return {
    address,
    isTill: interactionType === InteractionType.scanTerminalSDQRCodeBySDCard,
    amount: amount > 0 && amount < Infinity ? amount : undefined,
  };
}

export const recipientOf = (friend: Person, email = ''): RecipientRecord => ({
  email,
  idPlims: convertToNumberSafely(friend.fkPlim ?? friend.idPlims),
  fkUser: convertToNumberSafely(friend.fkUser),
  name: nameOf(friend),
  imageUrl: friend.imageMedium ?? '',
});

const { DEFAULT_CASH_CARD, SAND_DOLLAR_CARD } = AccountType;
const toMembers: unknown[] = __isOndaloTenant
  ? [DEFAULT_CASH_CARD, SAND_DOLLAR_CARD]
  : [DEFAULT_CASH_CARD];
const toAddresses: unknown[] = [__isOndaloTenant ? SAND_DOLLAR_CARD : DEFAULT_CASH_CARD];

/** The cards that can pay a receiver. The one that the member came from is always among them. */
export function cardsFor(receiver: Receiver, cards: CardRecord[], source?: CardRecord) {
  const kinds = 'address' in receiver ? toAddresses : toMembers;
  const offered = cards.filter(
    (card) => kinds.includes(card.accountType) || isSameCard(card, source),
  );
  const isThere = !source || offered.some((card) => isSameCard(card, source));
  return isThere ? offered : [source, ...offered];
}
