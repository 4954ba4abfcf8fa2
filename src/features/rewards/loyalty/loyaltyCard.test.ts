import { type LoyaltyCardRecord, offerOf, punchCardOf, standOf } from './loyaltyCard';

const card = (told: Partial<LoyaltyCardRecord>) => told as LoyaltyCardRecord;

it.each<[string, Partial<LoyaltyCardRecord>, string]>([
  [
    'stamps',
    { categoryCard: 4, numberStamp: 8, amountGift: 1234.5 },
    'Collect 8 stamps to earn BSD\u00a01,234.50 Gift Card',
  ],
  [
    'one stamp',
    { categoryCard: '4', numberStamp: 1, amountGift: '5' },
    'Collect 1 stamp to earn BSD\u00a05.00 Gift Card',
  ],
  ['stamps for nobody knows what', { categoryCard: 4, numberStamp: 8, amountGift: 'soon' }, ''],
  ['punches', { categoryCard: 3, timeBuy: '5' }, 'Collect 5 punches to earn a reward'],
  ['a card of no known kind', { timeBuy: null }, 'Collect 1 punch to earn a reward'],
])('says what a card with %s brings', (_, told, offer) => {
  expect(offerOf(card(told))).toBe(offer);
});

it('reads figures however they come, and none where there are none', () => {
  expect(standOf(card({ categoryCard: 3, timeBuy: '5', currentBuy: '2' }))).toEqual({
    all: 5,
    collected: 2,
  });
  expect(standOf(card({ categoryCard: 4, timeBuy: 5 }))).toEqual({ all: 0, collected: 0 });
});

it('names a punch card as the server takes it: with its ids crossed', () => {
  expect(punchCardOf(card({ idCampaignSpecail: 1, idCoupon: 2 }))).toMatchObject({
    idCampaignSpecail: 2,
    idCoupon: 1,
  });
});
