import { useState } from 'react';
import { VStack } from '@/common-ui';
import type { BusinessLocation } from '@/domain/merchants/LocationPicker';
import { OrderConfirmationSkeleton } from './confirmation/OrderConfirmationSkeleton';
import { ShippingMethod as Method } from './confirmation/ShippingMethod';
import { ToggleLeaveAtDoor } from './delivery/ToggleLeaveAtDoor';
import { StoreLocationPicker } from './pickup/StoreLocationPicker';
import type { ShippingType } from './shipping';

export default { title: 'Shopping/Checkout' };

const summaries = {
  PICKUP: {
    name: 'Ann Rolle',
    phone: '+12425551001',
    date: 'Saturday, 5/09/2026 04:45 PM',
    address: '1 Main Street, Nassau',
  },
  DELIVERY: {
    name: 'Ann Rolle',
    phone: '+12425551001',
    address: '12 Bay Street, Nassau',
    isLeaveAtDoor: true,
  },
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
        data={[
          { businessLocationId: 1, businessLocation: 'Bay Street 12, Nassau' },
          { businessLocationId: 2, businessLocation: 'Queens Highway, George Town, Exuma' },
        ]}
        onChangeLocation={setStore}
      />
      <StoreLocationPicker label="Store Location" placeholder="Select store location" disabled />
    </VStack>
  );
}

export const Loading = () => <OrderConfirmationSkeleton />;
