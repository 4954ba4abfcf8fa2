import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/core';
import type { CouponRecord } from '@/domain/coupons/coupon';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { connect, popups, setUpStore } from '../../../tests/store';
import { specialValue } from './campaigns/specialValue';
import type { KnownStore } from './knownStore';
import { openStoreContent } from './openStoreContent';

runSandbox();

const at = (id: string) => screen.getByTestId(id);
const press = (id: string) => act(async () => fireEvent.press(at(id)));
const comes = (id: string) => waitFor(() => expect(at(id)).toBeOnTheScreen());

async function openStore(known: KnownStore) {
  setUpStore();
  await sandbox.signIn();
  await renderScreen('storeDetailScreen', known);
}

it('shows a store as it was known, and its sections, where the store itself doesn’t answer', async () => {
  await sandbox.change({ operation: 'getInfoMerchant', status: 500 });
  await openStore({ fkUser: 2001, idPlims: 9001, plimName: 'The Harbour', idZoneG: 2001 });
  await waitFor(() => expect(screen.getByText('OK')).toBeOnTheScreen());
  await comes('store_campaign_0');
  await waitFor(() => expect(screen.getByText('Gift Cards')).toBeOnTheScreen());
  expect(at('store_name')).toHaveTextContent('The Harbour');
  expect(at('store_PAY')).toBeEnabled();
});

it('names no place that it doesn’t know', async () => {
  await openStore({ fkUser: 2001, idPlims: 9001 });
  await comes('store_campaign_0');
  const [asked] = await act(() => sandbox.requests('getInfoMerchant'));
  expect(asked?.variables).toEqual({ input: { fkUser: 2001, idPlimMerchant: 9001, kzCode: '-1' } });
});

it('offers nothing for a store that nobody knows, until it has been found', async () => {
  await sandbox.change({ operation: 'getInfoMerchant', status: 500 });
  await openStore({ fkUser: -1, idPlims: 9002 });
  await waitFor(() => expect(screen.getByText('OK')).toBeOnTheScreen());
  for (const key of ['CONNECT', 'MESSAGE', 'PAY']) expect(at(`store_${key}`)).toBeDisabled();
  await act(async () => fireEvent.press(screen.getByText('OK')));
  await act(async () => fireEvent.press(screen.getByText('Try Again')));
  await waitFor(() => expect(at('store_PAY')).toBeEnabled());
  await press('store_PAY');
  await waitFor(() => expect(screen.getByText('Island Pharmacy')).toBeOnTheScreen());
  expect(openRoute()).toBe('paymentAtStoreEnterAmountScreen');
});

it('a store’s section that couldn’t be told offers another try', async () => {
  await sandbox.change({ operation: 'getCampaigns', status: 500, times: 2 });
  await openStore({ fkUser: 2001, idPlims: 9001 });
  fireEvent.press(await screen.findByText('Try Again'));
  expect(screen.queryByText('Try Again')).toBeNull();
  fireEvent.press(await screen.findByText('Try Again'));
  await comes('store_campaign_0_add');
});

it('a store that is known can be looked at without a connection', async () => {
  setUpStore();
  await sandbox.signIn();
  connect(false);
  await renderScreen('storeDetailScreen', { fkUser: 2001, idPlims: 9001, plimName: 'The Harbour' });
  expect(await screen.findAllByText('Try Again')).not.toEqual([]);
  expect(popups.shown).toEqual([]);
  await act(async () => connect(true));
  await comes('store_campaign_0_add');
});

it('shows none of another store’s coupons, whatever a link says', async () => {
  await openStore({ fkUser: 2002, idPlims: 9001 });
  await waitFor(() => expect(screen.getAllByText(/off at Island Pharmacy/)).toHaveLength(2));
  expect(screen.queryByText(/off at Harbour Coffee/)).toBeNull();
});

it('marks the special that was added, and no other without a coupon’s number', async () => {
  const specials = [1, 2].map((id) => ({ idCampaignSpecail: id, idCoupon: 0, campaignType: 5 }));
  await sandbox.change({ operation: 'getCampaigns', answer: { result: specials } });
  await sandbox.change({
    operation: 'addSpecialToWallet',
    answer: { result: { messages: 'SUCCESS' } },
  });
  await openStore({ fkUser: 2001, idPlims: 9001 });
  await comes('store_campaign_1_add');
  await press('store_campaign_1_add');
  await waitFor(() => expect(screen.getByText('Added')).toBeOnTheScreen());
  expect(at('store_campaign_0_add')).toBeEnabled();
  const [asked] = await act(() => sandbox.requests('addSpecialToWallet'));
  expect(asked?.variables).toMatchObject({ input: { idSpecial: 2, type: 5, fkPlim: 9001 } });
});

it('tells more of a store, and shows on the map where it is', async () => {
  const open = jest.fn();
  Object.assign(window, { open });
  await openStore({ fkUser: 2001, idPlims: 9001, phone: 12425550199 });
  await comes('store_location');
  await waitFor(() => expect(at('store_location')).toBeEnabled());
  await press('store_location');
  await press('store_name');
  await waitFor(() => expect(screen.getByText('Store Locations')).toBeOnTheScreen());
  expect(screen.getByText('08:00-20:00')).toBeOnTheScreen();
  await act(async () => fireEvent.press(screen.getByText('12 Bay Street, Nassau')));
  expect(open.mock.calls.map(([address]) => address)).toEqual([
    expect.stringContaining('mlat=25.06&'),
    expect.stringContaining('mlat=25.07&'),
  ]);
});

it('takes its open drawer along when a message or a link opens another screen', async () => {
  await openStore({ fkUser: 2001, idPlims: 9001 });
  await comes('store_cashback');
  await press('store_cashback');
  const drawer = () => screen.queryByText('Cashback Reward', { includeHiddenElements: true });
  expect(drawer()).toBeOnTheScreen();
  await act(async () => NavigationService.navigate('shoppingCartScreen'));
  await waitFor(() => expect(drawer()).not.toBeOnTheScreen());
});

const dollars = { currency: 'USD' } as CouponRecord['locale'];

it.each<[CouponRecord, string]>([
  [{ couponType: 2, percentOff: 15 }, '15% OFF'],
  [{ couponType: 2, percentOff: 0 }, ''],
  [{ couponType: 3, offerDetail: 'Two for one' }, ''],
  [{ couponType: 4, voucherAmount: 10, locale: dollars }, 'USD 10.00'],
  [{ campaignType: 5, couponType: 2, percentOff: 15, maxOff: 7.5, locale: dollars }, 'USD 7.50'],
  [{ campaignType: 5, couponType: 2, percentOff: 15, maxOff: 0 }, ''],
])('a campaign %j is worth "%s"', (campaign, value) => {
  expect(specialValue(campaign)).toBe(value);
});

const group = { fkUser: 2001, groupID: 3, linqogroup: 3, idPlims: 9001 };

it('leads from a promotion to the content behind it', async () => {
  const named = { groupID: 'G-3', linqogroup: 'L-3' };
  const subCategory = { ...group, ...named, linqoType: 2 };
  const result = [{ name: 'Summer Sale', linqoType: 16, subCategory }];
  await sandbox.change({ operation: 'getLinqoCategories', answer: { result } });
  await openStore({ fkUser: 2001, idPlims: 9001, idZoneG: 2001 });
  fireEvent.press(await screen.findByText('Summer Sale'));
  await waitFor(() => expect(openRoute()).toBe('couponsListScreen'));
  await screen.findByText('Coupons');
  // Its keys may be of any kind.
  await waitFor(async () => {
    const [asked] = await sandbox.requests('getLinqoGroupCategory');
    expect(asked?.variables).toMatchObject({ input: named });
  });
});

const place = { latitude: 25.1, longitude: -77.3 };

it.each([
  [{ ...group, linqoType: 3 }, 'productListByMerchantScreen', place],
  [{ linqoType: 16, subCategory: { ...group, linqoType: 2 } }, 'couponsListScreen', group],
  [{ linqoType: 16 }, undefined, undefined],
  [{ ...group, linqoType: 14 }, undefined, undefined],
])('content %j leads to %s', (tile, route, params) => {
  const push = jest.spyOn(NavigationService, 'push').mockReturnValue(undefined);
  openStoreContent(tile, place);
  expect(push.mock.calls[0]?.[0]).toBe(route);
  if (params) expect(push.mock.calls[0]?.[1]).toMatchObject(params);
  push.mockRestore();
});
