import { act, screen, waitFor } from '@testing-library/react-native';
import { NavigationService, store } from '@/core';
import { renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import type { ChatRoot } from './chatSlice';
import { Line } from './line';
import { stopChat } from './service';
import { startChat } from './tasks';

runSandbox();
afterEach(stopChat);

async function start(email?: string) {
  setUpStore();
  await sandbox.signIn(email);
  await startChat();
  const progress = () => store.getState<ChatRoot>().chatState.progress;
  await waitFor(() => expect(progress()).toBe('loaded'));
}

it('shows who reads along without a name, and pays nobody there', async () => {
  await start('ben@example.com');
  const thief = Line.now!.client;
  const { id } = await thief.create('any', { type: 'p2p' });
  await thief.rename('\u200b ');
  await thief.add(id, '1001');
  await thief.add(id, '1002');
  await start();
  const pay = () => screen.findAllByTestId('chat_money').then((all) => all.at(-1));
  // What kind of member the thief is, is known from here on.
  await renderScreen('chatConversationMessagesListScreen', { conversationId: 'CH1' });
  await waitFor(async () => expect(await pay()).toBeEnabled());
  act(() => NavigationService.push('chatConversationMessagesListScreen', { conversationId: id }));
  await screen.findAllByText('User 1003, Hector Ferguson');
  expect(await pay()).toBeDisabled();
});
