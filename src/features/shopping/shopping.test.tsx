import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { authSelectors, NavigationService, setLastLocation } from '@/core';
import { keyValueStore } from '@/platform/key-value';
import { location } from '@/platform/location';
import { forgetSimulation, simulate } from '@/platform/simulation';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import ShoppingScreen from './ShoppingScreen';
import { branchOf } from './shoppingCases';

// Here no system moves the header.
jest.mock('../../common-ui/helpers/nativeDriver', () => ({ useNativeDriver: false }));

runSandbox();
beforeEach(() => {
  forgetSimulation();
  keyValueStore.delete('has_first_checked_permission');
});

const nassau = { lat: 25.08, lng: -77.34, description: 'Nassau' };
const open = (Tab = ShoppingScreen) => renderScreen(() => <Tab asTabLayout />);
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
const appears = (text: string) => waitFor(() => expect(screen.getByText(text)).toBeOnTheScreen());
const asked = async (operation: string) =>
  (await act(() => sandbox.requests(operation))).map(
    ({ variables }) => (variables as { input: Record<string, unknown> }).input,
  );
/** Of each list, its first question. */
const merchantsAsked = async () =>
  (await asked('getStoreNearBy')).filter(({ pageIndex }) => pageIndex === 1);
const search = async (field: string, text: string) => {
  fireEvent(screen.getByTestId(field), 'focus');
  fireEvent.changeText(screen.getByTestId(field), text);
  await act(async () => fireEvent(screen.getByTestId(field), 'submitEditing'));
};

it('shows merchants once the member lets it know the position, or names a merchant', async () => {
  const store = setUpStore();
  simulate({
    permissions: { location: 'blocked' },
    position: { latitude: 25.07, longitude: -77.34 },
  });
  await open();
  await appears('Open Settings');
  expect(await merchantsAsked()).toEqual([]);

  await search('nearby_search/input', 'palm');
  await appears('Palm Grocers');
  expect(await merchantsAsked()).toEqual([
    { radius: 10, categoryId: -1, keyword: 'palm', pageIndex: 1, pageSize: 10 },
  ]);
  const offset = { nativeEvent: { contentOffset: { y: 500 } } };
  act(() => void fireEvent.scroll(screen.getByTestId('nearby_merchants'), offset));
  expect(screen.getByText('Shopping')).not.toBeVisible();
  await search('nearby_search/input', '');
  await appears('Open Settings');
  // Nothing is left that would bring it back when it is scrolled.
  expect(screen.getByText('Shopping')).toBeVisible();

  await act(async () => simulate({ permissions: { location: 'granted' } }));
  await appears('Harbour Coffee');
  await appears('Bay Street, Nassau, Bahamas');
  expect(authSelectors.getLastLocation(store.getState())).toMatchObject({ lat: 25.07 });
  // The address alone asks for nothing anew.
  expect(await merchantsAsked()).toHaveLength(2);
});

it('leaves whoever refuses Android’s question alone, whether to switch positions on', async () => {
  setUpStore();
  simulate({ os: 'android', permissions: { location: 'granted' } });
  const asks: unknown[] = [];
  const phone = jest.spyOn(location, 'current').mockImplementation(async (options) => {
    asks.push(options.showLocationDialog);
    throw new Error('Positions are switched off.');
  });
  await open();
  // The question lies over the application, which comes back when it goes.
  for (const appState of ['background', 'active'] as const)
    await act(async () => simulate({ appState }));
  expect(asks).toEqual([true, false]);
  phone.mockRestore();
});

it('keeps what merchants are narrowed by around another place', async () => {
  // A page may be short. Only an empty one is the last.
  const askFor = (...pages: number[]) =>
    waitFor(async () => {
      const sent = await asked('getStoreNearBy');
      expect(sent.map(({ pageIndex }) => pageIndex)).toEqual(pages);
    });
  const store = setUpStore();
  store.dispatch(setLastLocation(nassau));
  await open();
  await appears('Harbour Coffee');
  await askFor(1, 2);
  await act(async () => fireEvent.press(screen.getByLabelText('Filter by Category')));
  await press('Restaurant');
  await waitFor(() => expect(screen.queryByText('Harbour Coffee')).not.toBeOnTheScreen());
  await appears('Conch Kitchen');
  await askFor(1, 2, 1, 2);
  await act(async () => store.dispatch(setLastLocation({ ...nassau, lat: 26.5 })));
  await waitFor(async () => expect(await merchantsAsked()).toHaveLength(3));
  const [, narrowed, moved] = await merchantsAsked();
  expect(moved).toEqual({ ...narrowed, latitude: 26.5 });
});

it('knows a merchant who stands in two pages, but no other branch and nobody without an id', () => {
  const one = { idPlims: 1, fkUser: 2, latitude: 3, longitude: 4 };
  const other = { ...one, latitude: 34, longitude: null };
  expect(branchOf({ ...one, plimName: 'Renamed' })).toBe(branchOf(one));
  expect(branchOf(other)).not.toBe(branchOf(one));
  expect(branchOf({ ...one, idPlims: 0, fkUser: null })).toBe(false);
});

it('lists products as they were sorted last, whichever answer comes first', async () => {
  setUpStore();
  await sandbox.signIn();
  await open();
  expect(await asked('loadShoppingTabs')).toEqual([]);
  const late = { result: { content: [{ idProducts: 1, title: 'late' }] } };
  const first = await sandbox.hold({ operation: 'loadShoppingTabs', answer: late });
  await press('Products');
  await first.asked();
  await press('Newest');
  await press('Newest');
  await appears('Straw Hat');
  await first.comes();
  expect(screen.queryByText(/late/i)).toBeNull();

  await press('Price');
  await press('Price');
  await search('_search', ' hat ');
  await waitFor(() => expect(screen.queryByText('Rum Cake')).not.toBeOnTheScreen());
  const sorts = [
    'DISCOUNT DESC 1 ',
    'DATE_CREATED DESC 1 ',
    'PRICE DESC 1 ',
    'PRICE ASC 1 ',
    'PRICE ASC 1 hat',
  ];
  // What was overtaken arrives when it likes.
  await waitFor(async () => {
    const sent = (await asked('loadShoppingTabs')).map((input) =>
      [input.sortField, input.sortDirection, input.page, input.q].join(' '),
    );
    expect(sent.sort()).toEqual(sorts.sort());
  });

  // Another tab in between asks for nothing, and changes nothing.
  await press('Nearby');
  await press('Products');
  expect(screen.getByTestId('_search').props.value).toBe(' hat ');
  await appears('Straw Hat');
  expect(await asked('loadShoppingTabs')).toHaveLength(sorts.length);
});

it('takes a chosen place, unless the member has left before its position came', async () => {
  const store = setUpStore();
  const last = () => authSelectors.getLastLocation(store.getState());
  await renderScreen('setLocationScreen');
  const choose = async () => {
    fireEvent.changeText(screen.getByPlaceholderText('Search Location'), 'andros');
    await waitFor(() => expect(screen.getByText(/Andros Town/)).toBeOnTheScreen());
    await act(async () => fireEvent.press(screen.getByText(/Andros Town/)));
  };
  const position = await sandbox.hold({ operation: 'getPlaceDetail' });
  await choose();
  await act(async () => NavigationService.goBack());
  await position.comes();
  expect(last()).toBeUndefined();

  await act(async () => NavigationService.push('setLocationScreen'));
  await choose();
  await waitFor(() => expect(openRoute()).not.toBe('setLocationScreen'));
  expect(last()).toEqual({
    lat: 24.7,
    lng: -77.7833,
    description: 'Queen’s Highway, Andros Town, Bahamas',
  });
});

it('shows a list as soon as it is known how high what covers it is, though nothing else changes', async () => {
  setUpStore().dispatch(setLastLocation(nassau));
  const merchants = await sandbox.hold({ operation: 'getStoreNearBy' });
  await open();
  const layout = { nativeEvent: { layout: { height: 100 } } };
  act(() => void fireEvent(screen.getByTestId('nearby_location'), 'layout', layout));
  expect(screen.getByTestId('nearby_merchants')).toBeVisible();
  await act(() => merchants.comes());
});
