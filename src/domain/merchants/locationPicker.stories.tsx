import { useState, type ComponentProps } from 'react';
import { dataStoreLocation } from '@/domain/samples';
import { LocationPicker as Picker } from './LocationPicker';
import { OpenDrawer } from '@/common-ui';

export default { title: 'Drawers/LocationPicker' };

export function LocationPicker() {
  const [chosen, setChosen] =
    useState<
      ComponentProps<typeof Picker<(typeof dataStoreLocation)[number]>>['locationSelected']
    >();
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
