import { createElement, type ReactNode } from 'react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { CountryUtils, getListCountryCode } from '@/core';
import { answers } from '@/api';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { connect, popups, setUpStore } from '../../../tests/store';
import { getSupportedMultiCurrencies, loadMissingCountries } from './countriesCases';
import { useAreas, useCountries } from './useCountries';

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

it('offers all countries where another try to get the platform’s has failed too', async () => {
  const store = setUpStore();
  answers.outdate();
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(Provider, { store, children });
  await sandbox.change({ operation: 'getSupportedMultiCurrencies', status: 500, times: 'every' });
  const { result } = renderHook(() => useCountries({ orAll: true }), { wrapper });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.choices).toEqual([]);
  await act(async () => result.current.reload());
  const colombia = expect.objectContaining({ title: 'Colombia', value: 'CO' });
  await waitFor(() => expect(result.current.choices).toContainEqual(colombia));
  expect(popups.shown).toEqual([]);
});
