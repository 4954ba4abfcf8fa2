import { createHash } from 'node:crypto';
import { isValidExpireDate, problemsOf, shownExpiry, shownZipCode } from './creditCard';
import { newCard } from './newCard';

const card = {
  cardNum: '4242 4242 4242 4242',
  cardExpiry: '12/49',
  cvv: '123',
  cardName: 'Ann Rolle',
  country: 'BS',
  area: 'New Providence',
  zipCode: '',
  city: '',
  address1: '12 Bay Street',
};
const wrongIn = (change: Partial<typeof card>) =>
  Object.values(problemsOf({ ...card, ...change })).filter(Boolean);

it.each([
  ['13', '12'],
  ['1229', '12/29'],
  ['03/2027', '03/27'],
  ['03 / 2027', '03/27'],
  ['03/27', '03/27'],
])('shows the expiry %p as %p', (text, shown) => {
  expect(shownExpiry(text)).toBe(shown);
});

it.each([
  ['03/27', true],
  ['02/27', false],
  ['01/28', true],
  ['12/26', false],
  ['15/29', false],
  ['00/29', false],
  ['12/2', false],
])('in March 2027, takes the expiry %p: %p', (expiry, isValid) => {
  expect(isValidExpireDate(expiry, new Date(2027, 2, 31))).toBe(isValid);
});

it.each<[Partial<typeof card>, string[]]>([
  [{}, []],
  [{ cardNum: '4242 4242 4242' }, ['Card Number is in an invalid format.']],
  [{ cvv: '12' }, ['Please enter at least 3 characters.']],
  [{ cardName: 'A'.repeat(51) }, ['Please enter no more than 50 characters.']],
  [{ area: '' }, ['Island is required.']],
  [{ country: 'US', area: '' }, ['State is required.']],
  [{ country: 'GY', area: '' }, []],
  [{ country: 'BS', zipCode: '12345678901' }, []],
  [{ country: 'JM', zipCode: '12345678901' }, ['Please enter no more than 10 characters.']],
  [{ country: 'US', area: 'Florida', zipCode: shownZipCode('US', '3280') }, []],
])('has to say of %j: %j', (change, said) => {
  expect(wrongIn(change)).toEqual(said);
});

const digest = (text: string) => createHash('sha3-256').update(text).digest('hex');

describe('what is sent', () => {
  it('vouches for nothing read where the card was typed', () => {
    const sent = newCard(card, { sessionId: 'session' });
    expect(sent).toMatchObject({
      cardNum: '4242424242424242',
      cardExpiry: '2049-12',
      island: 'New Providence',
      stateAbbr: '',
      region: '',
      ocrCardExpiry: '',
      ocrCheckSum: digest('undefined'.repeat(6)),
    });
  });

  it('holds what was read beside what the member made of it', () => {
    const initCardInformation = {
      cardName: 'ANN ROLE',
      cardNum: '4242 4242 4242 4242',
      cardExpiry: '12/2049',
      cvv: '',
      ocrFrontScreenCheck: 'PASS',
      ocrFrontPhotocopyCheck: 'PASS',
      ocrBackScreenCheck: 'FAIL',
      ocrBackPhotocopyCheck: 'PASS',
    };
    const sent = newCard(card, { sessionId: '', read: { initCardInformation } });
    expect(sent).toMatchObject({
      cardName: 'Ann Rolle',
      ocrCardName: 'ANN ROLE',
      ocrCardExpiry: '2049-12',
      ocrCheckSum: digest('ANN ROLE42424242424242422049-12PASSPASSFAILPASS'),
    });
  });
});
