import { CountryUtils, getListCountryCode } from '@/core';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { connect, popups, setUpStore } from '../../../tests/store';
import { getSupportedMultiCurrencies, loadSupportedCountries } from './offers';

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
  expect((await loadSupportedCountries()).kind).not.toBe('unknown');
  expect(known()).toEqual(before);
});

it('says nothing of a lost connection beside the start', async () => {
  setUpStore();
  connect(false);
  expect(await loadSupportedCountries()).toEqual({ kind: 'notSent', reason: 'offline' });
  expect(popups.shown).toEqual([]);
});
