import type { ComponentType } from 'react';
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import type { ParamsOf } from '@/core';
import { playable } from '@/common-ui';
import { sampleCards } from '@/domain/samples';
import type { PaymentResult } from '@/domain/paying/result';
import { createStack } from '@/platform/stack';
import PaymentStatusNewScreen from './PaymentStatusNewScreen';
import PaymentStatusScreen from './PaymentStatusScreen';

export default { title: 'Paying/Result', isScreen: true };

const Stack = createStack();

const opened = (screen: ComponentType, params: object) => (
  <NavigationIndependentTree>
    <NavigationContainer key={JSON.stringify(params)}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="result" component={screen} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>
  </NavigationIndependentTree>
);
const controls = { isPaymentSuccess: true, amountValue: 0, feeValue: 0, memoValue: '' };
const Result = playable((params: PaymentResult) => opened(PaymentStatusNewScreen, params), {
  controls,
});
const WithReceipt = playable(
  (params: ParamsOf<'paymentStatus'>) => opened(PaymentStatusScreen, params),
  { controls },
);

export const Paid = () => (
  <Result
    amountValue={12.5}
    paymentService="payToMerchant"
    storeInfo={{ name: 'Harbour Coffee', address: 'Bay Street, Nassau' }}
  />
);

export const Transferred = () => (
  <Result
    amountValue={1250}
    feeValue={0.5}
    paymentService="transfer"
    statusLabel="transferSuccess"
    receiverInfo={{ name: 'Ben Knowles', phoneNumber: '+1 242 555 1003' }}
    memoValue="For the boat, the fuel and the fish that we never caught"
  />
);

export const Failed = () => (
  <Result
    isPaymentSuccess={false}
    amountValue={80}
    paymentService="cardWithdraw"
    statusLabel="withdrawSuccess"
  />
);

export const Receipt = () => (
  <WithReceipt
    amountValue={12.5}
    feeValue={0.41}
    sourceCard={sampleCards[1]}
    referenceId="REF100042"
    merchantInfo={{ plimName: 'Harbour Coffee', cityName: 'Nassau' }}
  />
);
