import type { ComponentType } from 'react';
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import type { ParamsOf } from '@/core';
import { sampleCards } from '@/domain/samples';
import type { PaymentResult } from '@/domain/paying/result';
import { createStack } from '@/platform/stack';
import PaymentStatusNewScreen from './PaymentStatusNewScreen';
import PaymentStatusScreen from './PaymentStatusScreen';

export default { title: 'Paying/Result', isScreen: true };

const Stack = createStack();

const opened = (screen: ComponentType, params: object) => (
  <NavigationIndependentTree>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="result" component={screen} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>
  </NavigationIndependentTree>
);
const result = (params: PaymentResult) => opened(PaymentStatusNewScreen, params);
const receipt = (params: ParamsOf<'paymentStatus'>) => opened(PaymentStatusScreen, params);

export const Paid = () =>
  result({
    amountValue: 12.5,
    paymentService: 'payToMerchant',
    storeInfo: { name: 'Harbour Coffee', address: 'Bay Street, Nassau' },
  });

export const Transferred = () =>
  result({
    amountValue: 1250,
    feeValue: 0.5,
    paymentService: 'transfer',
    statusLabel: 'transferSuccess',
    receiverInfo: { name: 'Ben Knowles', phoneNumber: '+1 242 555 1003' },
    memoValue: 'For the boat, the fuel and the fish that we never caught',
  });

export const Failed = () =>
  result({
    isPaymentSuccess: false,
    amountValue: 80,
    paymentService: 'cardWithdraw',
    statusLabel: 'withdrawSuccess',
  });

export const Receipt = () =>
  receipt({
    amountValue: 12.5,
    feeValue: 0.41,
    sourceCard: sampleCards[1],
    referenceId: 'REF100042',
    merchantInfo: { plimName: 'Harbour Coffee', cityName: 'Nassau' },
  });
