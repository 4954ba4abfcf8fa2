import { CountryUtils } from '@/core';
import {
  type DeliveryInformation,
  deliveryInfoOf,
  nextPickup,
  ownReceiver,
  type PickupInformation,
  type Shipping,
  shippingProblem,
  summaryOf,
} from './shipping';

const receiver = {
  fullName: 'Ann Rolle',
  phoneNumber: '2425551001',
  callingCodes: '+1',
  alpha2Code: 'BS',
};
const storeLocation = { businessLocationId: 7, businessLocation: '1 Main Street, Nassau' };
const both = { isDelivery: true, isPickup: true };

const delivery = (change: Partial<DeliveryInformation> = {}): Shipping => ({
  shippingType: 'DELIVERY',
  deliveryInformation: { ...receiver, address: '12 Bay Street', isLeaveAtDoor: false, ...change },
});
const pickup = (change: Partial<PickupInformation> = {}): Shipping => ({
  shippingType: 'PICKUP',
  pickupInformation: { ...nextPickup(receiver, storeLocation), ...change },
});

it.each<[string, Shipping, boolean, offered?: object]>([
  ['nothing chosen', {}, false],
  ['a delivery', delivery(), true],
  ['a delivery before its form was filled', { ...pickup(), shippingType: 'DELIVERY' }, false],
  ['a delivery that the merchant doesn’t offer', delivery(), false, { isPickup: true }],
  ['a delivery while nobody knows what is offered', delivery(), false, {}],
  ['a delivery to blanks', delivery({ address: '  ' }), false],
  ['a delivery to a novel', delivery({ address: 'x'.repeat(251) }), false],
  ['a delivery to nobody', delivery({ fullName: ' ' }), false],
  ['the shortest phone number', delivery({ phoneNumber: '242555100' }), true],
  ['one that is too short', delivery({ phoneNumber: '24255510' }), false],
  [
    'a short one behind a long code',
    delivery({ phoneNumber: '5551001', callingCodes: '+1876' }),
    true,
  ],
  ['a pickup', pickup(), true],
  ['a pickup that the merchant doesn’t offer', pickup(), false, { isDelivery: true }],
  ['a pickup where no store is listed', pickup({ storeLocation: undefined }), true],
  ['a pickup at no time', pickup({ time: undefined }), false],
  ['a pickup on a day that is over', pickup({ isNext: false, date: new Date(2026, 0, 1) }), false],
  ['a pickup with the longest name', pickup({ fullName: `${'x'.repeat(250)} ` }), true],
])('%s is enough to send an order: %#', (_, shipping, isReady, offered = both) =>
  expect(!shippingProblem(shipping, offered)).toBe(isReady),
);

it('says what is missing for a way that is chosen', () => {
  const nameless = { fullName: ' ', phoneNumber: '' };
  expect(
    [pickup({ phoneNumber: '' }), delivery(nameless), {}].map((one) => shippingProblem(one, both)),
  ).toEqual([
    'Phone Number is required.',
    'Please enter Full Name.',
    'Please select the shipping method',
  ]);
});

it('a pickup is at the time that was chosen, on the day that was chosen', () => {
  const given = pickup({
    isNext: false,
    date: new Date(2026, 4, 9),
    time: new Date(2026, 4, 2, 16, 45, 10),
  });
  expect(summaryOf(given)?.date).toBe('Saturday, 5/09/2026 04:45 PM');
  expect(deliveryInfoOf(given)).toEqual({
    receiverName: 'Ann Rolle',
    receiverPhone: '+12425551001',
    ...storeLocation,
    deliveryDate: String(new Date(2026, 4, 9, 16, 45).getTime() / 1000),
    alpha2Code: 'BS',
  });
});

it('a time that nobody has chosen moves on, and one that was chosen passes', () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 9, 12, 0) });
  const [untouched, chosen] = [pickup(), pickup({ isNext: false })];
  jest.setSystemTime(new Date(2026, 4, 9, 13, 0));
  expect([untouched, chosen].map((one) => shippingProblem(one, both))).toEqual([
    undefined,
    'Your pickup time has passed. Please choose another one.',
  ]);
  const sentAt = String(new Date(2026, 4, 9, 13, 15).getTime() / 1000);
  expect(deliveryInfoOf(untouched)).toMatchObject({ deliveryDate: sentAt });
  jest.useRealTimers();
});

const { liveIn } = globalThis as unknown as { liveIn: (timeZone: string) => void };

it.each([
  ['before clocks go forward', '2026-03-08T06:50Z', '03:05 AM'],
  ['in the first of the two same hours', '2026-11-01T05:30Z', '01:45 AM'],
  ['between the two', '2026-11-01T05:50Z', '01:05 AM'],
  ['in the second one', '2026-11-01T06:30Z', '01:45 AM'],
])('who orders %s picks it up as offered, and as chosen by hand', (_, now, shown) => {
  liveIn('America/Nassau');
  jest.useFakeTimers({ now: new Date(now) });
  for (const one of [pickup(), pickup({ isNext: false })]) {
    expect(shippingProblem(one, both)).toBeUndefined();
    expect(summaryOf(one)?.date).toContain(shown);
    const deliveryDate = String((Date.now() + 15 * 60_000) / 1000);
    expect(deliveryInfoOf(one)).toMatchObject({ deliveryDate });
  }
  jest.useRealTimers();
});

it('who orders shortly before midnight picks it up on the next day', () => {
  jest.useFakeTimers({ now: new Date(2026, 11, 31, 23, 50) });
  expect(summaryOf(pickup())?.date).toBe('Friday, 1/01/2027 12:05 AM');
  jest.useRealTimers();
});

it('shows a phone with the country of its own calling code, wherever the member lives', () => {
  CountryUtils.setCountries([
    { alpha2Code: 'BS', callingCodes: '+1' },
    { alpha2Code: 'CO', callingCodes: '+57' },
    { alpha2Code: 'US', callingCodes: '+1' },
  ]);
  const phoneOf = (callingCodes: string, phoneNumber: string) =>
    ownReceiver({ callingCodes, phoneNumber, locale: { alpha2Code: 'BS' } });
  expect(phoneOf('+57', '+573005551001')).toMatchObject({
    phoneNumber: '3005551001',
    callingCodes: '+57',
    alpha2Code: 'CO',
  });
  expect(phoneOf('+1', '+12425551001')).toMatchObject({ callingCodes: '+1', alpha2Code: 'BS' });
});
