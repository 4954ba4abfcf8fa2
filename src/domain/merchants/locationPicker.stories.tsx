import { useState, type ComponentProps } from 'react';
import { LocationPicker as Picker } from './LocationPicker';
import { OpenDrawer } from '@/common-ui';

export default { title: 'Drawers/LocationPicker' };

const stores = [
  { businessLocationId: 1, businessLocation: 'Bay Street 12, Nassau' },
  { businessLocationId: 2, businessLocation: 'Marina Village, Paradise Island Drive, Nassau' },
  { businessLocationId: 3, businessLocation: 'Queens Highway, George Town, Exuma' },
];

export function LocationPicker() {
  const [chosen, setChosen] =
    useState<ComponentProps<typeof Picker<(typeof stores)[number]>>['locationSelected']>();
  return (
    <OpenDrawer>
      {({ visible, onDismiss }) => (
        <Picker
          data={stores}
          visible={visible}
          setVisible={onDismiss}
          locationSelected={chosen}
          setLocationSelected={setChosen}
        />
      )}
    </OpenDrawer>
  );
}
