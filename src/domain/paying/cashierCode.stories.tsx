import { useState } from 'react';
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { playable, VStack } from '@/common-ui';
import { steadyNow } from '@/platform/clock';
import { createStack } from '@/platform/stack';
import { CashierCode as PlainCashierCode } from './CashierCode';

export default { title: 'Paying/CashierCode', isScreen: true };

const CashierCode = playable(PlainCashierCode, {
  controls: { isReadable: false, isAsking: false, hint: '' },
});

const Stack = createStack();

function Codes() {
  const [now] = useState(steadyNow);
  return (
    <VStack spacing="4" padding="4">
      <CashierCode code={{ text: '100100100001', endsAt: now + 120_000 }} />
      <CashierCode code={{ text: '100100100002', endsAt: now }} onAskAgain={() => undefined} />
      <CashierCode />
      <CashierCode isAsking={false} onAskAgain={() => undefined} />
    </VStack>
  );
}

export const States = () => (
  <NavigationIndependentTree>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="codes" component={Codes} />
      </Stack.Navigator>
    </NavigationContainer>
  </NavigationIndependentTree>
);
