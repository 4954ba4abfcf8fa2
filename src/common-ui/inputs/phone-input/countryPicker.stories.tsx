import { useState } from 'react';
import { Provider } from 'react-redux';
import { configureStore } from '@reduxjs/toolkit';
import { countryCodeSlice, type CountryCode } from '@/core';
import { OpenDrawer } from '../../drawers/OpenDrawer';
import { playable } from '../../helpers/playable';
import { CountryPicker as PlainPicker } from '.';

export default { title: 'Inputs/CountryPicker' };

const Picker = playable(PlainPicker, {
  controls: {
    title: '',
    displayOnlyCountryName: false,
    alwayShowSelectedEvenSearch: false,
    isAlwaysOpen: false,
  },
});

// The platform has told of no country here: the picker offers them all.
const store = configureStore({
  reducer: { [countryCodeSlice.reducerPath]: countryCodeSlice.reducer },
});

export function CountryPicker() {
  const [chosen, setChosen] = useState<CountryCode>();
  return (
    <Provider store={store}>
      <OpenDrawer>
        {({ visible, onDismiss }) => (
          <Picker
            visible={visible}
            setVisible={onDismiss}
            countrySelected={chosen}
            setCountrySelected={setChosen}
          />
        )}
      </OpenDrawer>
    </Provider>
  );
}
