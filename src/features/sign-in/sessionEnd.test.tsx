import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { withHandleSessionTimeOut } from '@/api';
import { useDisAppear } from '@/common-ui/hooks/useDisAppear';
import { navigationRootRef, NavigationService, ScreenName } from '@/core';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { updateAccountCase } from './accountCases';

const accountModel = { fullName: 'Ann', firstName: 'Ann', lastName: '', gender: 1 };
const account = { userId: 1001, accountModel };
const Stack = createNativeStackNavigator();
const Home = () => null;
function ProfileDetails() {
  useDisAppear(undefined, [updateAccountCase]);
  return null;
}

runSandbox();

it('leads home also from a screen that waits for an answer', async () => {
  const store = setUpStore();
  await sandbox.signIn();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRootRef as never}>
        <Stack.Navigator>
          <Stack.Screen name={ScreenName.HomeTab} component={Home} />
          <Stack.Screen name={ScreenName.profileDetailsScreen} component={ProfileDetails} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const current = () => navigationRootRef.current?.getCurrentRoute()?.name;
  await act(async () => NavigationService.push('profileDetailsScreen'));
  await sandbox.change({ operation: 'updateAccount', delayMs: 5_000 });
  await act(async () => void updateAccountCase(account));
  await act(async () => NavigationService.goBack());
  expect(current()).toBe(ScreenName.profileDetailsScreen);

  void withHandleSessionTimeOut();
  await waitFor(() => expect(current()).toBe(ScreenName.HomeTab));
});
