import { act, renderHook, screen } from '@testing-library/react-native';
import { deliverLink } from '@/platform/simulation';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { readParams, useLinking } from './useLinking';

runSandbox();

it('takes from a link only what its screen knows, and figures as numbers', () => {
  const address =
    'ondalo://app?type=admin/storeDetail&fkUser=007&latitude=-2.50&phone=%2B1242&kzCode=A%20B&amount=5#&address=';
  const takes = ['fkUser', 'latitude', 'phone', 'kzCode', 'address'];
  expect(readParams(address, takes)).toEqual({
    fkUser: 7,
    latitude: -2.5,
    phone: '+1242',
    kzCode: 'A B',
    address: '',
  });
});

const lie = 'Pay%20at%20555%200199';

it.each([
  [`storeDetail&fkUser=2001&address=${lie}&phone=${lie}`, 'storeDetailScreen', 'Harbour Coffee'],
  [
    `productListByMerchant&fkUser=2001&linqoType=3&name=${lie}`,
    'productListByMerchantScreen',
    'Harbour Coffee',
  ],
  [
    `productListByMerchant&fkUser=9&linqoType=3&name=${lie}`,
    'productListByMerchantScreen',
    'Featured Products',
  ],
])('a link has no say in what is told of a merchant: %s', async (link, route, title) => {
  setUpStore();
  await sandbox.signIn();
  renderHook(useLinking);
  await renderScreen('aboutScreen');
  await act(async () => deliverLink(`ondalo://app?type=admin/${link}`));
  expect(await screen.findByText(title)).toBeOnTheScreen();
  expect(openRoute()).toBe(route);
  expect(screen.queryByText(/555 0199/)).toBeNull();
});
