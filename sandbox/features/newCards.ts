import { answerMembers } from '../operations';
import { addCard, cardOf, mostCreditCards } from '../world/cards';
import { kept } from '../world/kept';
import type { Member } from '../world/members';
import { Refusal } from '../world/refusal';

const networks: [start: RegExp, name: string][] = [
  [/^4/, 'VISA'],
  [/^3[47]/, 'AMEX'],
  [/^36/, 'DINER'],
  [/^35/, 'JCB'],
  [/^6/, 'DISCOVER'],
  [/^[25]/, 'MASTER CARD'],
];

/** In what a bank lets through, this code is wrong. */
const wrongSecurityCode = '000';

/** What the card's owner finds on the statement. */
const testCharge = 1.25;
const mostTries = 3;

/** The numbers of the cards that were added, by token, and how often each was verified in vain. */
const addedBy = kept((_member: Member) => ({
  numbers: new Map<string, unknown>(),
  wrongTries: new Map<string, number>(),
}));

function refuseKnown(member: Member, number: unknown) {
  const { numbers } = addedBy(member);
  if (member.cards.some(({ token }) => numbers.get(token) === number))
    throw new Refusal('card_existed', 'This account has been added already.');
}

answerMembers({
  addCreditCard({ input, member }) {
    const number = String(input.cardNum);
    const network = networks.find(([start]) => start.test(number));
    if (!network) throw new Refusal('invalid_card_number', 'No network has such numbers.');
    if (input.cvv === wrongSecurityCode) throw new Refusal('invalid_cvv_code', 'Wrong code.');
    refuseKnown(member, number);
    const creditCards = member.cards.filter(({ accountType }) => accountType === 'CC');
    if (creditCards.length >= mostCreditCards)
      throw new Refusal('reached_maximum_number_of_credit_card', 'There are enough.', {
        result: { maximumNumberOfCreditCard: mostCreditCards },
      });

    const checks = [
      input.ocrFrontScreenCheck,
      input.ocrFrontPhotocopyCheck,
      input.ocrBackScreenCheck,
      input.ocrBackPhotocopyCheck,
    ];
    const { token, status } = addCard(member, ['CC', 'Credit Card', network[1]], {
      last4: number.slice(-4),
      status: checks.every((check) => check === 'PASS') ? 'VERIFIED' : 'PENDING_VERIFY',
      addedAt: Date.now(),
      expiry: String(input.cardExpiry),
    });
    addedBy(member).numbers.set(token, number);
    return { token, status, maximumNumberOfCreditCard: mostCreditCards };
  },

  initCreditCardVerification({ input, member }) {
    cardOf(member, input.cardToken);
  },

  verifyCreditCard({ input, member }) {
    const card = cardOf(member, input.cardToken);
    const { wrongTries } = addedBy(member);
    const before = wrongTries.get(card.token) ?? 0;
    const isRight = before < mostTries && input.amount === testCharge;
    const wrong = isRight ? before : Math.min(before + 1, mostTries);
    wrongTries.set(card.token, wrong);
    const unsettled = wrong === mostTries ? 'VERIFY_FAILED' : 'PENDING_VERIFY';
    card.status = isRight ? 'VERIFIED' : unsettled;
    return {
      cardStatus: card.status,
      numberOfVerify: wrong,
      remainingOfVerify: mostTries - wrong,
    };
  },

  createSubsection({ input, member }) {
    const number = String(input.cardNumber);
    refuseKnown(member, number);
    const { token, last4 } = addCard(member, ['BA', String(input.bankName), null], {
      last4: number.slice(-4),
      addedAt: Date.now(),
    });
    addedBy(member).numbers.set(token, number);
    return { subSectionId: token, cardHolder: input.cardHolderName, cardLast4: last4 };
  },
});
