import { useState } from 'react';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  ApplicationActions,
  type LayoutEntry,
  logoutAction,
  NavigationService,
  store,
} from '@/core';
import { answers, changed } from '@/api';
import { renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { connect, popups, setUpStore } from '../../../tests/store';
import { loadMerchants } from './homeCases';
import HomeScreen from './HomeScreen';
import { homeActions, type HomeState } from './homeSlice';
import { sections } from './sections';
import { wayOf as serviceWay } from './services/openService';
import { wayOf as contentWay } from './shelves/openContent';

runSandbox();

const layoutOf = (...keys: (string | LayoutEntry)[]) =>
  keys.map((key): LayoutEntry => (typeof key === 'string' ? { key } : key));
const hidden = (key: string) => ({ key, isHidden: true });

const openHome = (layout: LayoutEntry[]) =>
  renderScreen(() => <HomeScreen layoutConfig={layout} />);
const headings = () => screen.queryAllByRole('heading').map(({ props }) => props.children[0]);
/** Sections go on loading meanwhile. */
const requests = (operation: string) => act(() => sandbox.requests(operation));
const home = () => (store.getState() as { homeTab: HomeState }).homeTab;

it('draws the sections that it knows in the layout’s order, each as often as it stands there', async () => {
  setUpStore();
  await sandbox.signIn();
  await openHome(
    layoutOf(
      'featured-gift-cards',
      'from-next-year',
      hidden('featured-products'),
      'services',
      'global-search',
      'services',
    ),
  );
  await waitFor(() => expect(headings()).toEqual(['Featured Gift Cards', 'Services', 'Services']));
  expect(await requests('loadShoppingTabs')).toEqual([]);
});

it('shows at once what it showed last, and a section that fails keeps it', async () => {
  setUpStore();
  await sandbox.signIn();
  const known = [{ name: 'Ferries', provider: 'ferry' }];
  store.dispatch(homeActions.show({ homeServices: known, featuredProducts: [{ title: 'Kite' }] }));
  await sandbox.change({ operation: 'getBillPayCategories', status: 500 });
  const products = await sandbox.hold({ operation: 'loadShoppingTabs' });
  await openHome(layoutOf('services', 'featured-products'));
  expect(screen.getByText('Ferries')).toBeOnTheScreen();
  expect(screen.getByText('Kite')).toBeOnTheScreen();

  await products.comes();
  await waitFor(() => expect(screen.getByText('Straw Hat')).toBeOnTheScreen());
  expect(screen.getByText('Ferries')).toBeOnTheScreen();
});

it('an answer draws its own section, and none of the others', async () => {
  setUpStore();
  await sandbox.signIn();
  const draw = jest.fn(() => null);
  sections.set('another', { Section: draw });
  const services = await sandbox.hold({ operation: 'getBillPayCategories' });
  await openHome(layoutOf('another', 'services'));
  await services.asked();
  draw.mockClear();
  await services.comes();
  expect(await screen.findByText('Top Up')).toBeOnTheScreen();
  expect(draw).not.toHaveBeenCalled();
});

it('a section that couldn’t be told offers another try, and comes by itself', async () => {
  setUpStore();
  await sandbox.signIn();
  await sandbox.change({ operation: 'getBillPayCategories', status: 500, times: 2 });
  await openHome(layoutOf('services'));
  const tryAgain = await screen.findByText('Try Again');
  fireEvent.press(tryAgain);
  expect(screen.queryByText('Try Again')).toBeNull();
  await screen.findByText('Try Again');
  await act(async () => connect(true));
  expect(await screen.findByText('Top Up')).toBeOnTheScreen();
});

it('an answer that was overtaken changes nothing, nor does one that says the same', async () => {
  setUpStore();
  const operation = 'getStoreNearBy';
  const slow = { result: [{ plimName: 'Closed for good' }] };
  const late = await sandbox.hold({ operation, answer: slow });
  const first = loadMerchants();
  await late.asked();
  answers.outdate();
  await loadMerchants();
  await late.comes();
  await first;
  const known = home().featuredMerchants;
  expect(known?.[0]?.plimName).toBe('Harbour Coffee');
  answers.outdate();
  await loadMerchants();
  expect(home().featuredMerchants).toBe(known);
});

it('waits for a connection without a word, and loads what a new layout shows', async () => {
  setUpStore();
  await sandbox.signIn();
  const online = (isConnected: boolean) => {
    connect(isConnected);
    store.dispatch(ApplicationActions.setConnected({ isConnected }));
  };
  online(false);
  let layOut = (_: LayoutEntry[]) => undefined as void;
  await renderScreen(() => {
    const [layout, setLayout] = useState([hidden('services'), ...layoutOf('featured-products')]);
    layOut = setLayout;
    return <HomeScreen layoutConfig={layout} />;
  });
  expect([await requests('loadShoppingTabs'), popups.shown]).toEqual([[], []]);
  await act(async () => online(true));
  await waitFor(() => expect(headings()).toEqual(['Featured Products']));
  expect(await requests('getBillPayCategories')).toEqual([]);
  await act(async () => layOut(layoutOf('services')));
  await waitFor(() => expect(screen.getByText('Top Up')).toBeOnTheScreen());
});

it('asks nothing of a member for a guest, who is led to the sign-in, until there is one', async () => {
  setUpStore();
  await openHome([
    { key: 'header', actions: ['nfc-device'] },
    ...layoutOf('payment-shortcut', 'featured-contents'),
  ]);
  await waitFor(() => expect(screen.getByText('Weekly Specials')).toBeOnTheScreen());
  for (const operation of ['getAccountBalance', 'getAllPointUser1', 'getLinqoZoneAtHomeUser'])
    expect(await requests(operation)).toEqual([]);
  expect(screen.queryByTestId('home_icon_nfc_device')).toBeNull();
  const open = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => undefined);
  for (const testID of ['home_icon_login', 'shortcut-payment-qr'])
    fireEvent.press(screen.getByTestId(testID));
  const signIn = ['HomeTab', { isNeedNavigate: true, forceCheckAuthentication: true }];
  expect(open.mock.calls).toEqual([signIn, signIn]);
  // The session of a slow start comes when home is there.
  expect(screen.getByText('– Points')).toBeOnTheScreen();
  const points = await sandbox.hold({ operation: 'getAllPointUser1' });
  await act(() => sandbox.signIn());
  await points.asked();
  expect(screen.queryByText('– Points')).toBeNull();
  await points.comes();
  expect(await screen.findByText('1,500 Points')).toBeOnTheScreen();
});

it('shows the balance only when asked to', async () => {
  setUpStore();
  await sandbox.signIn();
  await openHome(layoutOf('payment-shortcut'));
  await waitFor(() => expect(screen.getByText('1,500 Points')).toBeOnTheScreen());
  expect(screen.queryByText(/BSD/)).toBeNull();
  fireEvent.press(screen.getByTestId('home_balance'));
  expect(await screen.findByText('BSD 2,450.75')).toBeOnTheScreen();
});

it('has 0 points where the server has no record of any', async () => {
  setUpStore();
  await sandbox.signIn();
  await sandbox.change({ operation: 'getAllPointUser1', answer: { result: [] } });
  await openHome(layoutOf('payment-shortcut'));
  expect(await screen.findByText('0 Points')).toBeOnTheScreen();
});

it('asks anew for what changes often when it is told to', async () => {
  setUpStore();
  await sandbox.signIn();
  await openHome(layoutOf('payment-shortcut', 'featured-merchants', 'services'));
  const own = ['getAccountBalance', 'getAllPointUser1', 'getStoreNearBy', 'getBillPayCategories'];
  const asked = async () => {
    const received = await act(() => Promise.all(own.map(sandbox.requests)));
    return received.map(({ length }) => length);
  };
  await waitFor(async () => expect(await asked()).toEqual([1, 1, 1, 1]));
  await act(async () => changed('homeScreenRefresh'));
  await waitFor(async () => expect(await asked()).toEqual([2, 2, 2, 1]));
});

it('tells every story, whatever ids the server gives them, and none to guests', async () => {
  setUpStore();
  await sandbox.signIn();
  const names = ['Cat Island Sailing', 'Sun & Sea'];
  await sandbox.change({
    operation: 'getNewsFeedADVForUserScreenActive4',
    answer: { result: names.map((fullName) => ({ idNews: 0, fullName })) },
  });
  await openHome(layoutOf('featured-stories'));
  for (const name of names) expect(await screen.findByText(name)).toBeOnTheScreen();
  expect(home().featuredStories).toHaveLength(2);
  await act(async () => store.dispatch(logoutAction()));
  expect(headings()).toEqual([]);
});

it('what is for sale stays when the member goes, all else goes too', () => {
  setUpStore();
  const featuredProducts = [{ title: 'Kite' }];
  store.dispatch(
    homeActions.show({
      featuredProducts,
      homeServices: [{ name: 'Ferries' }],
      defaultMerchant: { fkUser: 1 },
    }),
  );
  store.dispatch(logoutAction());
  expect(home()).toEqual({ featuredProducts, defaultMerchant: {} });
});

const group = { fkUser: 7, groupID: 3, linqogroup: 5, idPlims: 9 };
const wanted = { fkUser: 7, groupID: 3, linqogroup: 5, activePlim: 9 };
const url = 'https://example.com/a';

it.each([
  [1, { opens: 'contentGiftcardListScreen', params: { ...wanted, linqoType: 1 }, isPublic: true }],
  [8, { opens: 'weeklySpecialList' }],
  [11, { opens: 'WebViewScreen', params: { url, title: 'example.com/a' }, isPublic: true }],
  [101, { opens: 'imagesContentScreen', params: { ...wanted, linqoType: 101 } }],
  [13, undefined],
])('content of kind %d leads to its screen, also within a promotion', (linqoType, way) => {
  const tile = { ...group, url, linqoType };
  expect(contentWay(tile)).toEqual(way);
  expect(contentWay({ linqoType: 16, subCategory: tile })).toEqual(way);
});

it('hands a biller its name, its logo and the category of its bills', () => {
  const service = { provider: 'power-limited', name: 'Power', merchantId: '12' };
  const billPayCategory = 'power-limited';
  const selectedMerchant = { billPayCategory, norvaneId: 12, businessName: 'Power', logo: '' };
  expect(serviceWay(service)).toEqual({
    opens: 'bplBillCheckScreen',
    params: { selectedMerchant },
  });
  expect(serviceWay({ provider: 'pay-bills' })).toBeUndefined();
});
