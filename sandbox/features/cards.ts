import { whenChanged } from '../control';
import { answerMembers, Envelope } from '../operations';
import { pictureAddress } from '../pictures';
import type { World } from '../world';
import { addCard, cardOf, mostCreditCards, subsectionId, type Card } from '../world/cards';
import type { Member } from '../world/members';
import { currency, toAmount } from '../world/money';
import { Refusal } from '../world/refusal';

function cardRecord(world: World, { fname, lname }: Member, card: Card) {
  const isCredit = card.accountType === 'CC';
  const balance = toAmount(card.balance);
  const face = pictureAddress(world, card.brand ?? card.accountType, 'card');
  return {
    // Of the credit cards, the first alone has one of its own.
    accountId: isCredit && card.accountId % 100 > 2 ? 0 : card.accountId,
    tokenValue: card.token,
    accountType: card.accountType,
    tokenStatus: '0',
    last4: card.last4,
    currency,
    accountStatus: 'VERIFIED',
    velmoPlimType: card.accountType === 'VP' ? 'personal_vp' : null,
    firstName: fname,
    lastName: lname,
    cardExpiry: card.expiry,
    city: 'Nassau',
    country: 'Bahamas',
    cardType: card.brand,
    balance,
    timestamp: String(card.addedAt),
    defaultCard: card.isDefault,
    cardStatus: card.status,
    numberOfVerify: 0,
    ocrStatus: 'VERIFIED',
    allowPayment: card.status === 'VERIFIED' ? 'ALLOW' : 'REJECT',
    bankName: card.accountType === 'BA' ? card.name : null,
    cardInfo: {
      code: `${card.accountType}1`,
      name: card.name,
      bgImgUrl: face,
      enabled: true,
      cardType: card.accountType === 'VP' ? 'CASH_CARD' : card.accountType,
      textColor: '#ffffff',
      lastFour: card.last4,
      firstName: fname,
      lastName: lname,
      balance,
      currency,
      accountType: card.accountType,
      logo: card.accountType === 'VP' ? pictureAddress(world, 'VP', 'emblem') : face,
    },
  };
}

const accounts = (world: World, member: Member, cards: Card[]) =>
  new Envelope({ accounts: cards.map((card) => ({ tokens: cardRecord(world, member, card) })) });

const savingCard = { code: 'SAVING_USD', name: 'USD Saving Card' };

declare module '../control' {
  interface MemberChange {
    /** Of the cash card, in cents. */
    balance?: number;
    /** Of the first credit card. */
    creditCardStatus?: string;
    /** Gives the member a saving card that holds as much, in cents. */
    savingCard?: number;
    /** Adds a credit card, as another phone of the member's does. */
    newCreditCard?: true;
    /** Another cash card, which holds as much, in cents, becomes the default in place of the old one. */
    newCashCard?: number;
    /** Removes the card with these last digits. */
    removedCard?: string;
  }
}
whenChanged({
  balance(member, cents) {
    member.cards[0]!.balance = cents;
  },
  creditCardStatus(member, status) {
    const card = member.cards.find(({ accountType }) => accountType === 'CC');
    if (card) card.status = status;
  },
  savingCard: (member, balance) => void addCard(member, ['SA', savingCard.name, null], { balance }),
  newCreditCard: (member) => void addCard(member, ['CC', 'Credit Card', 'AMEX']),
  newCashCard(member, balance) {
    for (const card of member.cards) card.isDefault = false;
    addCard(member, ['VP', 'Cash Card', null], { balance, isDefault: true });
  },
  removedCard(member, last4) {
    member.cards = member.cards.filter((card) => card.last4 !== last4);
  },
});

answerMembers({
  getDefaultVelmoPlim: ({ world, member }) =>
    accounts(
      world,
      member,
      member.cards.filter(({ isDefault }) => isDefault),
    ),
  getWalletCards({ input, world, member }) {
    const wanted = input.accountSpecification ?? 'All';
    const isWanted = ({ accountType }: Card) =>
      (wanted === 'All' || accountType === wanted) &&
      (input.action !== 'WITHDRAW' || accountType === 'BA');
    return accounts(world, member, member.cards.filter(isWanted));
  },
  getBalance({ input, member }) {
    const balance = toAmount(cardOf(member, input.accountToken).balance);
    return new Envelope({ balance, convertedBalance: balance, currency, time: Date.now() });
  },
  getWalletSubsectionId: ({ input, member }) => subsectionId(cardOf(member, input.accountId)),
  deleteCard23({ input, member }) {
    const card = cardOf(member, input.accountToken);
    if (card.isDefault) throw new Refusal('default_card', 'The cash card stays.');
    member.cards = member.cards.filter((held) => held !== card);
    return 'SUCCESS';
  },
  getCreditCardConfiguration: () => ({
    kycLevelRequired: 'LEVEL2',
    limitCreditCard: mostCreditCards,
    creditCardVerificationMethod: 'OCR',
    isCreditCardSupported: true,
    ocrRiskScreenThreshold: 7,
    ocrRiskPhotoThreshold: 7,
  }),
  issueCard: ({ world, member }) =>
    cardRecord(world, member, addCard(member, ['SA', savingCard.name, null])),
  issueCardCheck: ({ world, member }) =>
    member.cards.some(({ accountType }) => accountType === 'SA')
      ? []
      : [
          {
            id: 1,
            ...savingCard,
            enabled: true,
            accountType: 'SA',
            cardType: 'SAVING_CARD',
            bgImgUrl: pictureAddress(world, 'SA', 'card'),
            iconImgUrl: pictureAddress(world, 'SA', 'card'),
            textColor: '#ffffff',
            isSystem: false,
          },
        ],
});
