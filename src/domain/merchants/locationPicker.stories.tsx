import { useState } from 'react';
import { OpenDrawer, playable } from '@/common-ui';
import { dataStoreLocation } from '@/domain/samples';
import { LocationPicker as PlainLocationPicker } from './LocationPicker';

export default { title: 'Drawers/LocationPicker' };

type StoreLocation = (typeof dataStoreLocation)[number];

const Picker = playable(PlainLocationPicker<StoreLocation>, {
  controls: { isLoading: false, isAlwaysOpen: false },
  actions: ['onRetry'],
});

export function LocationPicker() {
  const [chosen, setChosen] = useState<StoreLocation>();
  return (
    <OpenDrawer>
      {({ visible, onDismiss }) => (
        <Picker
          data={dataStoreLocation}
          visible={visible}
          setVisible={onDismiss}
          locationSelected={chosen}
          setLocationSelected={setChosen}
        />
      )}
    </OpenDrawer>
  );
}
