import type { NavigationState } from '@react-navigation/native';
import { act, waitFor } from '@testing-library/react-native';
import { AppConfigurationActions, defaultModuleConfiguration, logoutAction } from '..';
import { keyboard } from '@/platform/keyboard';
import { simulate } from '@/platform/simulation';
import { openRoute, prepareSignedInFrame, renderFrame } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { DestinationBackup } from './DestinationBackup';
import { NavigationService } from './NavigationService';
import { navigationRootRef } from './refs';

let store: ReturnType<typeof setUpStore>;
async function signIn() {
  await act(() => sandbox.signIn());
  // The frame's code comes a moment later.
  await waitFor(() => expect(open()[0]).toMatch(/^bottomTabNavigator/));
}
const does = (step: () => void) => act(async () => step());

/** The open routes of the frame, each tab bar with its tab. */
function open(): string[] {
  const frame = navigationRootRef.current?.getRootState()?.routes[0]?.state as NavigationState;
  return frame.routes.map(({ name, state }) =>
    state ? `${name}/${state.routes[state.index ?? 0]?.name}` : name,
  );
}
const paramsOnTop = () => navigationRootRef.current?.getCurrentRoute()?.params;

runSandbox();
beforeAll(() => prepareSignedInFrame());
beforeEach(async () => {
  DestinationBackup.resetBackup();
  DestinationBackup.reset();
  store = setUpStore();
  const configs = defaultModuleConfiguration;
  store.dispatch(AppConfigurationActions.setAppModuleConfiguration({ configs }));
  renderFrame();
  await waitFor(() => expect(openRoute()).toBe('signInScreen'));
});

// What a test's screens still ask for would find the next one's session over.
afterEach(async () => {
  await act(async () => void store.dispatch(logoutAction()));
  for (let sent = -1; sent !== (await sandbox.requests()).length;)
    sent = (await sandbox.requests()).length;
});

it('brings a guest through the sign-in to where they wanted to go', async () => {
  await does(() => NavigationService.navigate('documentPreviewScreen', { previewPictureSide: 1 }));
  expect(open()).toEqual(['signInScreen']);
  // The sign-in goes on at once, before the main stack is drawn.
  await act(async () => {
    await sandbox.signIn();
    DestinationBackup.restore();
    NavigationService.navigateToDestination();
  });
  await waitFor(() =>
    expect(open()).toEqual(['bottomTabNavigator/HomeTab', 'documentPreviewScreen']),
  );
  expect(paramsOnTop()).toEqual({ previewPictureSide: 1 });
  expect(DestinationBackup.get()).toEqual({});
});

it('reaches tabs, and goes back to what is open already', async () => {
  await signIn();
  await does(() => NavigationService.navigate('aboutScreen'));
  await does(() => NavigationService.navigate('loadInStore', { targetCard: {} }));
  expect(open()).toEqual(['bottomTabNavigator/HomeTab', 'aboutScreen', 'load-in-store']);
  await does(() => NavigationService.navigate('aboutScreen'));
  expect(open()).toEqual(['bottomTabNavigator/HomeTab', 'aboutScreen']);
  await does(() => NavigationService.navigate('WalletTab'));
  expect(open()).toEqual(['bottomTabNavigator/WalletTab']);
});

it('puts the keyboard away before it goes back', async () => {
  await signIn();
  await does(() => NavigationService.navigate('aboutScreen'));
  await does(() => simulate({ keyboardHeight: 300 }));
  const shownAtDismissal: unknown[] = [];
  const dismiss = jest
    .spyOn(keyboard, 'dismiss')
    .mockImplementation(() => void shownAtDismissal.push(openRoute()));
  await does(() => NavigationService.goBack());
  expect([...shownAtDismissal, openRoute()]).toEqual(['aboutScreen', 'HomeTab']);
  dismiss.mockRestore();
  await does(() => simulate({ keyboardHeight: 0 }));
});

it('keeps a destination over an expired session, unless the member asks for another', async () => {
  await signIn();
  await does(() => NavigationService.navigate('aboutScreen'));
  DestinationBackup.backup();
  await act(async () => void store.dispatch(logoutAction()));
  await does(() => NavigationService.navigate('HomeTab'));
  DestinationBackup.restore();
  expect(DestinationBackup.get().screenName).toBe('aboutScreen');

  DestinationBackup.backup();
  await does(() => NavigationService.navigate('WalletTab', { isNeedNavigate: true }));
  DestinationBackup.restore();
  expect(DestinationBackup.get().screenName).toBe('WalletTab');
});

it.each([
  ['the screen that the member is on', () => {}, 'aboutScreen'],
  ['no screen that the member has left', () => NavigationService.goBack(), undefined],
])('keeps %s for after an expired session', async (_, leave, screenName) => {
  await signIn();
  await does(() => NavigationService.navigate('aboutScreen'));
  await does(leave);
  NavigationService.backupDestination();
  DestinationBackup.restore();
  expect(DestinationBackup.get().screenName).toBe(screenName);
});

it.each([
  ['pressed a tab', { isNeedNavigate: true }],
  ['was led to one by a message', { screen: 'giftCards' } as const],
])('brings a guest who %s to that tab', async (_, params) => {
  await does(() => NavigationService.navigate('WalletTab', params));
  await act(async () => {
    await sandbox.signIn();
    NavigationService.navigateToDestination();
  });
  expect(open()).toEqual(['bottomTabNavigator/WalletTab']);
});
