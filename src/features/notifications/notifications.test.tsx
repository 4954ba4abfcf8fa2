import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { logoutAction, NavigationService } from '@/core';
import { permissions } from '@/platform/permissions';
import { simulate } from '@/platform/simulation';
import { renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore, storeNow } from '../../../tests/store';

runSandbox();

it('shows the newest first, and has the bell count what no push has told of', async () => {
  setUpStore();
  await sandbox.signIn();
  const unread = () => storeNow().getState().appCounterReducer.notificationUnread;
  await sandbox.change({
    operation: 'getAllNotification',
    answer: { result: [3, 12, 7].map((id) => ({ id, title: `Number ${id}`, isRead: 0 })) },
  });
  await sandbox.change({ operation: 'getNumberUnreadMessage', answer: { result: 3 } });
  await renderScreen('notificationListScreen');
  await screen.findByText('Number 3');
  [12, 7, 3].forEach((id, place) =>
    expect(screen.getAllByText(/^Number/)[place]).toHaveTextContent(`Number ${id}`),
  );
  await waitFor(() => expect(unread()).toBe(3));
  // Nobody has told when they came.
  expect(screen.queryByText('1970')).toBeNull();
});

it('asks for the permission once, though the question itself takes the application from the front', async () => {
  setUpStore();
  await sandbox.signIn();
  let answer!: (status: 'denied') => void;
  const asked = jest
    .spyOn(permissions, 'request')
    .mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await renderScreen('notificationListScreen');
  act(() => simulate({ appState: 'background' }));
  act(() => simulate({ appState: 'active' }));
  await act(async () => answer('denied'));
  expect(await screen.findByText('Open Settings')).toBeOnTheScreen();
  expect(asked).toHaveBeenCalledTimes(1);
});

it('asks no more for a permission that was given beside the page', async () => {
  setUpStore();
  await sandbox.signIn();
  simulate({ permissions: { notifications: 'blocked' } });
  await renderScreen('notificationListScreen');
  fireEvent.press(await screen.findByText('Open Settings'));
  // A browser opens its settings for no page, and asks nobody who has refused.
  await screen.findByText('Unable to open settings');
  await act(async () => simulate({ permissions: { notifications: 'granted' } }));
  expect(screen.queryByText('Open Settings')).toBeNull();
});

it('shows what the server has taken, also when its answer was lost', async () => {
  setUpStore();
  await sandbox.signIn();
  await renderScreen('notificationSettingsScreen');
  const offer = () => screen.getByRole('switch', { name: 'Offer' });
  await screen.findByText('Offer');
  await sandbox.change({ operation: 'setPushNotificationSetting', drop: 'after' });
  fireEvent.press(offer());
  fireEvent.press(await screen.findByText('OK'));
  await waitFor(() => expect(offer()).not.toBeChecked());
  await sandbox.change({ operation: 'setPushNotificationSetting', drop: 'before' });
  fireEvent.press(offer());
  expect(offer()).toBeChecked();
  await waitFor(() => expect(offer()).not.toBeChecked());
});

it('takes one setting after the other to the server, and none into the next session', async () => {
  const operation = 'setPushNotificationSetting';
  setUpStore();
  await sandbox.signIn();
  await renderScreen('notificationSettingsScreen');
  await screen.findByText('Offer');
  const press = (name: string) => fireEvent.press(screen.getByRole('switch', { name }));
  const first = await sandbox.hold({ operation });
  press('Offer');
  await first.asked();
  // Also where the page is opened again meanwhile.
  await act(async () => NavigationService.goBack());
  await waitFor(() => expect(screen.queryByText('Offer')).not.toBeOnTheScreen());
  await act(async () => NavigationService.navigate('notificationSettingsScreen'));
  await screen.findByText('Offer');
  press('Reward');
  expect(await sandbox.requests(operation)).toHaveLength(1);
  await first.comes();
  await waitFor(async () => expect(await sandbox.requests(operation)).toHaveLength(2));

  const last = await sandbox.hold({ operation });
  press('Offer');
  await last.asked();
  press('Reward');
  act(() => void storeNow().dispatch(logoutAction()));
  await act(() => sandbox.signIn('hector@example.com'));
  await last.comes();
  expect(await sandbox.requests(operation)).toHaveLength(3);
});

it('asks again for what may be pushed when the server did not say', async () => {
  setUpStore();
  await sandbox.signIn();
  await sandbox.change({ operation: 'getSettingPushNotification', answer: { statusCode: 'no' } });
  await renderScreen('notificationSettingsScreen');
  fireEvent.press(await screen.findByText('OK'));
  fireEvent.press(await screen.findByText('Try Again'));
  expect(await screen.findByText('New Messages')).toBeOnTheScreen();
});

it('says nothing of settings that fail after their screen was left', async () => {
  setUpStore();
  await sandbox.signIn();
  const late = await sandbox.hold({ operation: 'getSettingPushNotification', status: 500 });
  await renderScreen('notificationSettingsScreen');
  await late.asked();
  await act(async () => NavigationService.goBack());
  await late.comes();
  expect(screen.queryByText('OK')).toBeNull();
});

it('switches nothing on again that was switched off on another phone', async () => {
  setUpStore();
  await sandbox.signIn();
  await renderScreen('notificationSettingsScreen');
  await screen.findByText('Offer');
  const none = { messages: 0, tradeAccept: 0, tradePlim: 0, offer: 0, reward: 0 };
  const result = [{ ...none, offer: 1 }];
  await sandbox.change({ operation: 'getSettingPushNotification', answer: { result } });
  fireEvent.press(screen.getByRole('switch', { name: 'Reward' }));
  await waitFor(async () =>
    expect(await sandbox.requests('setPushNotificationSetting')).toHaveLength(1),
  );
  const [request] = await sandbox.requests('setPushNotificationSetting');
  expect(request?.variables).toMatchObject({ input: { ...none, offer: 1, reward: 1 } });
});
