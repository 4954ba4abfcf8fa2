import { useState } from 'react';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { authSelectors, setLastLocation } from '@/core';
import { TextInputBase } from '@/common-ui';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { popups, setUpStore } from '../../../tests/store';
import { setLastLocationByLatLng } from './lastLocation';
import { PlaceSuggestions } from './PlaceSuggestions';
import { usePlaceSuggestions } from './usePlaceSuggestions';

runSandbox();

it('remembers a position at once, its address when that is known, and rather a place chosen meanwhile', async () => {
  const store = setUpStore();
  const last = () => authSelectors.getLastLocation(store.getState());
  const position = { lat: 25.07, lng: -77.34 };
  const known = setLastLocationByLatLng(position.lat, position.lng);
  expect(last()).toEqual(position);
  await known;
  expect(last()).toEqual({ ...position, description: 'Bay Street, Nassau, Bahamas' });

  const late = setLastLocationByLatLng(26.5, -78.7);
  const chosen = { lat: 24.7, lng: -77.78, description: 'Andros Town' };
  store.dispatch(setLastLocation(chosen));
  await late;
  expect(last()).toEqual(chosen);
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
  const late = await sandbox.hold({ operation: 'getPlaceAutocomplete' });
  type('port');
  await late.asked();
  type('');
  await late.comes();
  type('f');
  expect(screen.queryByText(/Port Lucaya/)).toBeNull();

  await sandbox.change({ operation: 'getPlaceAutocomplete', status: 500 });
  type('free');
  await waitFor(() => expect(popups.open).toBeTruthy());
});
