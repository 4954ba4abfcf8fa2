import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { navigationRootRef, NavigationService, ScreenName } from '@/core';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { SignInScreen } from './SignInScreen';

const Stack = createNativeStackNavigator();
const Home = () => null;

function open() {
  const store = setUpStore();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRootRef as never}>
        <Stack.Navigator>
          <Stack.Screen name="home" component={Home} />
          <Stack.Screen name={ScreenName.signInScreen} component={SignInScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return () => store.getState().auth;
}

async function signIn(email: string) {
  await act(async () => NavigationService.push('signInScreen'));
  fireEvent.changeText(screen.getByPlaceholderText('Email'), email);
  fireEvent.changeText(screen.getByPlaceholderText('Password'), 'Passw0rd!');
  fireEvent.press(screen.getByText('Sign In'));
}

/** Leaves the screen once the question for this operation's answer is under way. */
async function leaveDuring(operation: string) {
  await waitFor(async () => expect(await sandbox.requests(operation)).toHaveLength(1));
  await act(async () => NavigationService.goBack());
}
const pass = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

runSandbox();

const operations = ['loginV2', 'getUserProfileDetail'];

it.each(operations)('a late answer to %s signs nobody in who has left', async (operation) => {
  const member = open();
  await sandbox.change({ operation, delayMs: 500 });
  await signIn('ann@example.com');
  await leaveDuring(operation);
  expect(member().profile?.loginInformation).toBeUndefined();
  await pass(1_000);
  expect(member()).toMatchObject({ isLoggedIn: false, username: '' });
});

it.each(operations)(
  'a late answer to %s puts out nobody who has signed in since',
  async (operation) => {
    const member = open();
    await sandbox.change({ operation, delayMs: 2_000 });
    await signIn('ann@example.com');
    await leaveDuring(operation);

    await signIn('ben@example.com');
    await waitFor(() => expect(member().isLoggedIn).toBe(true));
    await pass(2_500);
    expect(member()).toMatchObject({ isLoggedIn: true, username: 'ben@example.com' });
    expect(member().profile?.accountInfo?.email).toBe('ben@example.com');
  },
);
