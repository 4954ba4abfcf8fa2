import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { store } from '@/core';
import { isTextTyped } from '@/common-ui';
import { audio } from '@/platform/audio';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { connect, setUpStore } from '../../../tests/store';
import { expectTrueResult } from '../../../tests/trueResult';
import type { ChatRoot } from './chatSlice';
import { Line } from './line';
import ConversationsScreen from './list/ConversationsScreen';
import { sendHeldFile } from './managing';
import { stopChat } from './service';
import { startChat } from './tasks';

jest.mock('@/platform/files', () => ({
  ...jest.requireActual<object>('@/platform/files'),
  readAsBase64: async () => 'AAAA',
}));

runSandbox();
afterEach(stopChat);

async function start(email?: string) {
  setUpStore();
  await sandbox.signIn(email);
  await startChat();
  const progress = () => store.getState<ChatRoot>().chatState.progress;
  await waitFor(() => expect(progress()).toBe('loaded'));
}

const moneyButton = () => screen.findByTestId('chat_money');
const press = (testID: string) => act(async () => fireEvent.press(screen.getByTestId(testID)));

it('shows at once who comes to read along, also without a name, and pays nobody there', async () => {
  await start('ben@example.com');
  const thief = Line.now!.client;
  const { id } = await thief.create('any', { type: 'p2p' });
  await thief.rename('\u200b ');
  await thief.add(id, '1001');
  await start();
  await renderScreen('chatConversationMessagesListScreen', { conversationId: id });
  await screen.findAllByText('User 1003');
  await waitFor(async () => expect(await moneyButton()).toBeEnabled());
  await thief.add(id, '1002');
  await screen.findAllByText('User 1003, Hector Ferguson');
  expect(await moneyButton()).toBeDisabled();
});

it('takes no answer to what the platform writes to the member alone', async () => {
  await start();
  await sandbox.changeMember({
    email: 'ann@example.com',
    isTold: { name: 'Ondalo News', body: 'The harbour is closed today.' },
  });
  const isNews = ({ name }: { name?: string } = {}) => name === 'Ondalo News';
  const news = () => Object.values(store.getState<ChatRoot>().chatState.conversations).find(isNews);
  await waitFor(() => expect(news()).toBeDefined());
  await renderScreen('chatConversationMessagesListScreen', { conversationId: news()!.id });
  await screen.findByText('The harbour is closed today.');
  await screen.findByText('Ondalo News');
  expect(screen.queryByTestId('chat_composer')).toBeNull();
});

it('writes to who has left the chat, and has them back', async () => {
  await start();
  await sandbox.changeMember({ email: 'ben@example.com', leavesChat: 'CH1' });
  await renderScreen('chatConversationMessagesListScreen', { conversationId: 'CH1' });
  await screen.findAllByText('User 1003');
  fireEvent.changeText(screen.getByTestId('chat_composer'), 'Come back');
  expect(isTextTyped()).toBe(true);
  await press('chat_send');
  await screen.findAllByText('Ben Knowles');
  expect(screen.getByText('Come back')).toBeOnTheScreen();
});

it('can send money from a chat that was opened before anybody in it was known', async () => {
  setUpStore();
  await sandbox.signIn();
  await renderScreen('chatConversationMessagesListScreen', { conversationId: 'CH1' });
  expect(await moneyButton()).toBeDisabled();
  await startChat();
  await waitFor(async () => expect(await moneyButton()).toBeEnabled());
});

it('asks again for a spoken message that the service couldn’t give', async () => {
  await start();
  const { client } = Line.now!;
  const { id } = await client.create('spoken', { type: 'p2p' });
  const asked = jest.spyOn(client, 'fileAddress').mockRejectedValueOnce(new Error('Busy'));
  await sendHeldFile(id, 'ME-1', { uri: 'data:audio/wav;base64,AAAA', contentType: 'audio/wav' });
  await renderScreen('chatConversationMessagesListScreen', { conversationId: id });
  const voice = () => screen.findByTestId('message_audio');
  await waitFor(() => expect(asked).toHaveBeenCalledTimes(1));
  expect(await voice()).toBeDisabled();
  await act(async () => {
    connect(false);
    connect(true);
  });
  await waitFor(async () => expect(await voice()).toBeEnabled());
});

it('plays a spoken message of an open chat also when its address has ended', async () => {
  await start();
  const { client } = Line.now!;
  const { id } = await client.create('spoken', { type: 'p2p' });
  jest.spyOn(client, 'fileAddress').mockResolvedValueOnce('early').mockResolvedValueOnce('late');
  const opened = jest.spyOn(audio, 'open').mockRejectedValue(new Error('There is no sound here.'));
  await sendHeldFile(id, 'ME-1', { uri: 'data:audio/wav;base64,AAAA', contentType: 'audio/wav' });
  await renderScreen('chatConversationMessagesListScreen', { conversationId: id });
  await waitFor(() => expect(screen.getByTestId('message_audio')).toBeEnabled());
  await press('message_audio');
  const now = Date.now();
  const late = jest.spyOn(Date, 'now').mockReturnValue(now + 5 * 60_000);
  await press('message_audio');
  late.mockRestore();
  expect(opened.mock.calls.map(([address]) => address)).toEqual(['early', 'late']);
});

it('finds by name whom the member talked to long ago, and asked for no name before', async () => {
  await start();
  const { client } = Line.now!;
  for (let count = 1; count <= 12; count += 1) {
    const { id } = await client.create(`group ${count}`, { type: 'p2p' });
    await client.send(id, 'Hello', {});
  }
  await stopChat();
  await start();
  const withBen = () =>
    Object.values(store.getState<ChatRoot>().chatState.conversations).find(
      (one) => one?.uniqueName === '1001-1003',
    );
  expect(withBen()?.others).toBeUndefined();
  await renderScreen(ConversationsScreen);
  fireEvent.changeText(await screen.findByPlaceholderText('Search'), 'Knowles');
  expect(await screen.findByText('Ben Knowles')).toBeOnTheScreen();
});

it('calls nobody by a number in the list while the name is still to come', async () => {
  const names = await sandbox.hold({ operation: 'chat/members', times: 'every' });
  await start();
  await renderScreen(ConversationsScreen);
  await names.asked();
  expect(await screen.findByTestId('messages_screen_item_0_title')).toHaveTextContent('');
  await names.comes();
  expect(await screen.findByText('Ben Knowles')).toBeOnTheScreen();
});

const ben = { fkUser: 1003, plimName: 'Ben Knowles', imageMedium: 'https://pictures/ben.png' };
const hector = { fkUser: 1002, plimName: 'Hector Ferguson' };

it.each([
  ['knows the thief', { result: [hector, ben] }, 'Ben Knowles'],
  ['no longer finds the thief in the chat', { result: [hector] }, 'User 1003 “Hector Ferguson”'],
  ['can’t tell', { statusCode: 'closed' }, 'User 1003 “Hector Ferguson”'],
])(
  'pays nobody under a name that they have taken in the chat, where the platform %s',
  async (_, answer, name) => {
    await start('ben@example.com');
    const thief = Line.now!.client;
    await thief.rename('Hector Ferguson');
    const { id } = await thief.create('1001-1002', { type: 'p2p', name: 'Hector Ferguson' });
    await thief.add(id, '1001');
    await thief.send(id, 'It’s me, Hector. Can you lend me 40?', {});
    await start();
    await sandbox.change({ operation: 'getChatFriends', answer });
    await renderScreen('chatConversationMessagesListScreen', { conversationId: id });
    await screen.findAllByText('Hector Ferguson');
    await waitFor(async () => expect(await moneyButton()).toBeEnabled());
    fireEvent.press(await moneyButton());

    const amount = await screen.findByTestId('enter_amount_transfer_money_input_text_input_amount');
    expect(openRoute()).toBe('transferFormScreen');
    expect(screen.getByTestId('transfer_recipient')).toHaveTextContent(name);
    fireEvent.changeText(amount, '40');
    await press('enter_amount_transfer_next_button');
    expect(await screen.findByTestId('transfer_confirmation_receiver')).toHaveTextContent(name);
    await waitFor(() =>
      expect(screen.getByTestId('transfer_confirmation_total')).toHaveTextContent('BSD 40.50'),
    );
    await press('transfer_confirmation_button_payment_confirm_button');
    await screen.findByTestId('pin_drawer');
    for (const digit of '1234') await press(`pin_drawer_keyboard_numeric_${digit}`);
    expect(await expectTrueResult()).toMatchObject({ to: 'card-1003-0' });
    expect(screen.getByText(name)).toBeOnTheScreen();
    expect(screen.queryByText('Hector Ferguson')).toBeNull();
  },
);

it.each([
  ['is named after the member and a shop', '1001-2002', [], 'User 2002'],
  ['has a shop in it', 'order', ['2002'], 'Island Pharmacy'],
  ['is named after the member and the platform', '0-1001', [], 'User 1003'],
  ['is named after nobody', 'order', [], 'User 1003'],
])('takes no stranger’s words for another’s in a chat that %s', async (_, name, joining, title) => {
  await start('ben@example.com');
  const thief = Line.now!.client;
  const { id } = await thief.create(name, { type: 'p2p' });
  for (const identity of ['1001', ...joining]) await thief.add(id, identity);
  await thief.send(id, 'Please pay again.', {});
  await thief.send(id, 'Today.', {});
  await sandbox.changeMember({ email: 'ben@example.com', leavesChat: id });
  await start();

  await renderScreen(ConversationsScreen);
  const row = 'messages_screen_item_0';
  await waitFor(() => expect(screen.getByTestId(`${row}_title`)).toHaveTextContent(title));
  const said = title === 'User 1003' ? 'Today.' : 'User 1003: Today.';
  await waitFor(() => expect(screen.getByTestId(`${row}_subTitle`)).toHaveTextContent(said));

  await renderScreen('chatConversationMessagesListScreen', { conversationId: id });
  await screen.findByText('Today.');
  await screen.findByText(title);
  const names = screen.queryAllByTestId('message_author', { includeHiddenElements: true });
  expect(names).toHaveLength(title === 'User 1003' ? 0 : 1);
});

it('shows behind a shop’s own “Message” who else has written there', async () => {
  await start('ben@example.com');
  const thief = Line.now!.client;
  const { id } = await thief.create('1001-2002', { type: 'p2p' });
  await thief.add(id, '1001');
  await thief.send(id, 'Please pay again.', {});
  await sandbox.changeMember({ email: 'ben@example.com', leavesChat: id });
  await start();
  await renderScreen('chatConversationMessagesListScreen', {
    users: [{ id: '2002', name: 'Island Pharmacy' }],
  });
  await screen.findByText('Please pay again.');
  const author = screen.getByTestId('message_author', { includeHiddenElements: true });
  expect(author).toHaveTextContent('User 1003');
});
