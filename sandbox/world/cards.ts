import type { Member } from './members';
import { Refusal } from './refusal';

/** VP is the cash card, SD the Sand Dollar card, CC a credit card, BA a bank account, SA a saving card. */
export type AccountType = 'VP' | 'SD' | 'CC' | 'BA' | 'SA';

export type Card = {
  accountId: number;
  /** Names the card in every operation. */
  token: string;
  accountType: AccountType;
  name: string;
  brand: string | null;
  last4: string;
  /** In cents; what credit cards and bank accounts hold is known to their banks alone. */
  balance: number;
  isDefault: boolean;
  /** How far a credit card's verification is. */
  status: string;
  addedAt: number;
  /** Of a credit card: its last month. */
  expiry: string | null;
};

/** What a member may have of them. */
export const mostCreditCards = 3;

export const holdsMoney = ({ accountType }: Card) => ['VP', 'SD', 'SA'].includes(accountType);

/** In a payment and in its later questions a card goes by this id instead of its token. */
export const subsectionId = (card: Card) => `subsection-${card.accountId}`;

/** The member's own card that a token names. */
export const cardOf = (member: Member, token: unknown) =>
  findCard(member, (held) => held.token === token);

/** The same, as newer operations name it. */
export const cardBySubsection = (member: Member, id: unknown) =>
  findCard(member, (held) => subsectionId(held) === id);

function findCard({ cards }: Member, isMeant: (card: Card) => boolean): Card {
  const card = cards.find(isMeant);
  if (!card) throw new Refusal('invalid_account_number', 'The member has no such card.');
  return card;
}

type Kind = [AccountType, string, string | null];
const first: Kind[] = [
  ['VP', 'Cash Card', null],
  ['SD', 'Sand Dollar Card', null],
  ['CC', 'Credit Card', 'VISA'],
];
const further: Kind[] = [
  ['CC', 'Credit Card', 'MASTER CARD'],
  ['BA', 'Harbour Bank', null],
  ['CC', 'Credit Card', 'AMEX'],
  ['CC', 'Credit Card', 'VISA'],
];

const cardAt = (idUsers: number, index: number, [accountType, name, brand]: Kind): Card => ({
  accountId: idUsers * 100 + index,
  token: `card-${idUsers}-${index}`,
  accountType,
  name,
  brand,
  last4: String(5526 + index * 37).slice(-4),
  balance: accountType === 'SD' ? 12_000 : 0,
  isDefault: index === 0,
  status: 'VERIFIED',
  addedAt: Date.UTC(2025, 0, 1) + index * 86_400_000,
  expiry: accountType === 'CC' ? '2029-08' : null,
});

/** Another card beside those that the member has. */
export function addCard({ idUsers, cards }: Member, kind: Kind, own: Partial<Card> = {}): Card {
  const newest = Math.max(...cards.map(({ accountId }) => accountId % 100));
  const card = { ...cardAt(idUsers, newest + 1, kind), ...own };
  cards.push(card);
  return card;
}

/** The first three are a cash card, a Sand Dollar card and a credit card. */
export const createCards = (idUsers: number, count: number, balance: number): Card[] =>
  Array.from({ length: count }, (_, index) => {
    const card = cardAt(idUsers, index, first[index] ?? further[index % further.length]!);
    return index === 0 ? { ...card, balance } : card;
  });
