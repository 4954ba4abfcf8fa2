import { keyValueStore } from '@/platform/key-value';
import { legacyPreferences } from '@/platform/legacy-prefs';
import { setUpStore } from '../../../tests/store';
import { deregisterAction, logoutAction, setUsername } from '../session/authSlice';
import { memberCaseFunction } from '../session/memberTasks';
import { MigrateLegacyDataUtils } from './MigrateLegacyDataUtils';

const left: Record<string, string> = {
  'bill_pay_pref/acccount_number': 'C-1',
  'bill_pay_pref/case_number': 'K-2',
  'norvan_preference_name/email': 'old@example.com',
};

beforeAll(memberCaseFunction);
beforeEach(() => {
  jest
    .spyOn(legacyPreferences, 'readFile')
    .mockImplementation(async (file, key) => left[`${file}/${key}`]);
  jest.spyOn(legacyPreferences, 'readSetting').mockImplementation(async (key) => `value of ${key}`);
});

function newPhone() {
  keyValueStore.getAllKeys().forEach(keyValueStore.delete);
  return setUpStore();
}
const remembered = (store: ReturnType<typeof setUpStore>) => {
  const { username, previousBahamasCable, previousCourtCaseNumber } = store.getState().auth;
  return [username, previousBahamasCable, previousCourtCaseNumber];
};

it('offers what the earlier application remembered, where the member has nothing newer', async () => {
  const onAndroid = newPhone();
  await MigrateLegacyDataUtils.syncAndroidData();
  expect(remembered(onAndroid)).toEqual(['', '', '']);
  onAndroid.dispatch(setUsername({ username: 'ann@example.com' }));
  await MigrateLegacyDataUtils.syncAndroidData(onAndroid);
  expect(remembered(onAndroid)).toEqual(['ann@example.com', 'C-1', 'K-2']);

  const onIos = newPhone();
  await MigrateLegacyDataUtils.syncIOSCourtPay(31, onIos);
  await MigrateLegacyDataUtils.syncIOSCableBahamasAccountNumber(32, onIos);
  expect(remembered(onIos)).toEqual(['', 'value of 32', 'value of 31']);
});

it('offers each thing once, and nothing after the account is deleted', async () => {
  const store = newPhone();
  await MigrateLegacyDataUtils.syncAndroidData(store);
  expect(remembered(store)).toEqual(['old@example.com', 'C-1', 'K-2']);
  store.dispatch(logoutAction());
  await MigrateLegacyDataUtils.syncAndroidData(store);
  expect(remembered(store)).toEqual(['old@example.com', '', '']);

  store.dispatch(deregisterAction());
  await MigrateLegacyDataUtils.syncAndroidData(store);
  expect(remembered(store)).toEqual(['', '', '']);
  expect(JSON.stringify(store.getState().auth)).not.toContain('old@example.com');
});

it('loses no other value with one that can’t be read', async () => {
  const store = newPhone();
  jest.mocked(legacyPreferences.readFile).mockRejectedValueOnce(new Error('unreadable'));
  await MigrateLegacyDataUtils.syncAndroidData(store);
  expect(store.getState().auth).toMatchObject({
    previousBahamasCable: '',
    previousCourtCaseNumber: 'K-2',
    username: 'old@example.com',
  });
});
