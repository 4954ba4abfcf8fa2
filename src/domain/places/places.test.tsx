import { useState } from 'react';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { authSelectors } from '@/core';
import { TextInputBase } from '@/common-ui/inputs/text-input-base';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { popups, setUpStore } from '../../../tests/store';
import { setLastLocationByLatLng } from './lastLocation';
import { PlaceSuggestions } from './PlaceSuggestions';
import { usePlaceSuggestions } from './usePlaceSuggestions';

runSandbox();

it('remembers a position with its address, and nothing without one', async () => {
  const operation = 'getPlaceDetailByLatLng';
  const store = setUpStore();
  const last = () => authSelectors.getLastLocation(store.getState());
  await sandbox.change({ operation, answer: { statusCode: 'not_found' } });
  expect(await setLastLocationByLatLng(1, 2)).toMatchObject({ kind: 'refused' });
  expect(last()).toBeUndefined();

  await setLastLocationByLatLng(25.07, -77.34);
  expect(last()).toEqual({ lat: 25.07, lng: -77.34, description: 'Bay Street, Nassau, Bahamas' });
  const [, asked] = await sandbox.requests(operation);
  expect(asked?.variables).toEqual({ input: { lat: 25.07, lng: -77.34 } });
});

const choose = jest.fn();
function Search() {
  const [typed, setTyped] = useState('');
  const found = usePlaceSuggestions(typed);
  return (
    <>
      <TextInputBase testID="field" value={typed} onChangeText={setTyped} />
      <PlaceSuggestions {...found} typed={typed} onPress={choose} />
    </>
  );
}
const type = (text: string) => fireEvent.changeText(screen.getByTestId('field'), text);
const asked = async () =>
  (await act(() => sandbox.requests('getPlaceAutocomplete'))).map(({ variables }) => variables);

it('suggests places for what is typed once the typing pauses, and none for an emptied field', async () => {
  setUpStore();
  render(<Search />);
  for (const text of ['b', 'ba', ' bay ']) type(text);
  await waitFor(() => expect(screen.getByText(/Street, Nassau/)).toBeOnTheScreen());
  expect(await asked()).toEqual([{ input: { input: 'bay', types: 'geocode', sensor: false } }]);

  // An answer that comes after its question was wiped out is nobody's.
  await sandbox.change({ operation: 'getPlaceAutocomplete', delayMs: 300 });
  type('port');
  await waitFor(async () => expect(await asked()).toHaveLength(2));
  type('');
  await act(() => new Promise((resolve) => setTimeout(resolve, 700)));
  type('f');
  expect(screen.queryByText(/Port Lucaya/)).toBeNull();

  await sandbox.change({ operation: 'getPlaceAutocomplete', status: 500 });
  type('free');
  await waitFor(() => expect(popups.open).toBeTruthy());
});
