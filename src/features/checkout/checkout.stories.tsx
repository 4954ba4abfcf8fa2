import { useState } from 'react';
import { playable, VStack } from '@/common-ui';
import { dataStoreLocation, shippingInformationMock } from '@/domain/samples';
import type { BusinessLocation } from '@/domain/merchants/LocationPicker';
import { OrderConfirmationSkeleton } from './confirmation/OrderConfirmationSkeleton';
import { ShippingMethod as PlainMethod } from './confirmation/ShippingMethod';
import { ToggleLeaveAtDoor as PlainToggleLeaveAtDoor } from './delivery/ToggleLeaveAtDoor';
import { StoreLocationPicker as PlainStoreLocationPicker } from './pickup/StoreLocationPicker';
import type { ShippingType } from './shipping';

export default { title: 'Shopping/Checkout' };

const Method = playable(PlainMethod, {
  controls: { isDisablePickup: false, isDisableDelivery: false },
});
const ToggleLeaveAtDoor = playable(PlainToggleLeaveAtDoor, { controls: { disabled: false } });
const StoreLocationPicker = playable(PlainStoreLocationPicker, {
  controls: {
    label: '',
    status: ['Normal', 'Active', 'Success', 'Error', 'Disabled', 'Readonly'],
    messageError: '',
    isLoading: false,
    disabled: false,
  },
});

const summaries = {
  PICKUP: shippingInformationMock,
  DELIVERY: { ...shippingInformationMock, date: undefined, isLeaveAtDoor: true },
};

export function ShippingMethod() {
  const [type, setType] = useState<ShippingType>('DELIVERY');
  return (
    <VStack spacing="4">
      <Method
        shippingTypeSelect={type}
        shippingInformation={summaries[type]}
        onSelected={setType}
      />
      <Method isDisablePickup isDisableDelivery onSelected={setType} />
    </VStack>
  );
}

export function Fields() {
  const [isLeft, setLeft] = useState(false);
  const [store, setStore] = useState<BusinessLocation>();
  return (
    <VStack spacing="4">
      <ToggleLeaveAtDoor value={isLeft} onChangeValue={setLeft} />
      <StoreLocationPicker
        label="Store Location"
        placeholder="Select store location"
        value={store}
        data={dataStoreLocation}
        onChangeLocation={setStore}
      />
      <StoreLocationPicker label="Store Location" placeholder="Select store location" disabled />
    </VStack>
  );
}

export const Loading = () => <OrderConfirmationSkeleton />;
