import { act, renderHook } from '@testing-library/react-native';
import { CountryUtils, getListCountryCode } from '@/core';
import { answers } from '@/api';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { connect, popups, setUpStore } from '../../../tests/store';
import { getSupportedMultiCurrencies, loadMissingCountries } from './countriesCases';
import { useAreas } from './useCountries';

runSandbox();

it('keeps the countries for phone fields before its caller hears of them', async () => {
  const store = setUpStore();
  const known = () => getListCountryCode(store.getState()).map(({ alpha2Code }) => alpha2Code);
  await getSupportedMultiCurrencies();
  expect(known()).toContain('BS');
  expect(CountryUtils.getCallingCodesByAlpha2Code('GY')).toBe('+592');

  const before = known();
  const answer = { statusCode: 'not_now' };
  await sandbox.change({ operation: 'getSupportedMultiCurrencies', answer });
  answers.outdate();
  expect(await getSupportedMultiCurrencies()).toMatchObject({ kind: 'refused' });
  expect(known()).toEqual(before);
});

it('says nothing of a lost connection beside the start', async () => {
  setUpStore();
  connect(false);
  expect(await loadMissingCountries()).toEqual({ kind: 'notSent', reason: 'offline' });
  expect(popups.shown).toEqual([]);
});

it('finds the islands also where the countries didn’t come with the start', async () => {
  setUpStore();
  const { result } = renderHook(useAreas);
  await act(() => result.current.load('BS'));
  expect(result.current.areasOf('BS').map(({ name }) => name)).toContain('Exuma');
});
