import { waitFor } from '@testing-library/react-native';
import { logoutAction, store } from '@/core';
import { chatService } from '@/platform/chat-service';
import { simulate } from '@/platform/simulation';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { connect, setUpStore } from '../../../tests/store';
import { type ChatRoot, conversationWith } from './chatSlice';
import { loadNewest, meetAgain } from './conversations';
import { Line } from './line';
import {
  clearMessages,
  createGroupConversation,
  deleteConversation,
  joinConversationById,
  sendHeldFile,
  setConversationMuted,
} from './managing';
import { type Address, getOutbox, type OutboxRoot } from './outboxSlice';
import { readPush } from './readPush';
import { sendAll, tryAgain, write } from './sending';
import { followChat, startChat } from './tasks';
import { stopChat, wakeChat } from './service';
import { MessageType } from './vocabulary';

jest.mock('@/platform/files', () => ({ readAsBase64: async () => 'AAAA' }));

runSandbox();
followChat();

const chat = () => store.getState<ChatRoot>().chatState;
const outbox = () => getOutbox(store.getState<OutboxRoot>());
const withBen = () => conversationWith(chat().conversations, '1001', '1003');
const toBen = { userId: '1003' };
const say = (body: string, to: Address = toBen) => write(to, { body, type: MessageType.text });

async function begin(email?: string) {
  setUpStore();
  await sandbox.signIn(email);
  await startChat();
}
async function start(email?: string) {
  await begin(email);
  await waitFor(() => expect(chat().progress).toBe('loaded'));
}
const wordsIn = (id: string) =>
  (chat().threads[id]?.messages ?? []).map(({ body }) => body).reverse();
const lastWords = (count: number) => wordsIn(withBen()!.id).slice(-count);
/** Ben writes to Ann. */
const hearFrom = (id: string, body: string) =>
  sandbox.changeMember({ email: 'ben@example.com', says: { conversationId: id, body } });
afterEach(() => {
  simulate({ network: undefined });
  return stopChat();
});

it('shows who takes part, and what has been said last', async () => {
  await start();
  await waitFor(() => expect(withBen()?.others).toEqual([{ id: '1003', name: 'Ben Knowles' }]));
  await loadNewest(withBen()!.id);
  const thread = chat().threads[withBen()!.id]!;
  expect(thread.isWhole).toBe(true);
  expect(thread.messages.map(({ index }) => index)).toEqual([4, 3, 2, 1, 0]);
});

it.each([
  ['never left', 'before'],
  ['arrived without an answer', 'after'],
] as const)('sends in order and each once, also when one %s', async (_case, drop) => {
  await start();
  await sandbox.change({ operation: 'chat/send', drop });
  ['one', 'two', 'three'].forEach((text) => say(text));
  if (drop === 'before') {
    const allHaveFailed = () => expect(outbox().filter((one) => one.hasFailed)).toHaveLength(3);
    await waitFor(allHaveFailed);
    tryAgain(toBen);
  }
  await waitFor(() => expect(outbox()).toEqual([]));
  await loadNewest(withBen()!.id);
  expect(lastWords(3)).toEqual(['one', 'two', 'three']);
});

it('keeps what is written without a connection, and sends it when there is one', async () => {
  await start();
  connect(false);
  say('Are you there?');
  expect(outbox()).toMatchObject([{ body: 'Are you there?' }]);
  connect(true);
  await hearFrom(withBen()!.id, 'Hello');
  sendAll();
  await waitFor(() => expect(lastWords(2)).toEqual(['Hello', 'Are you there?']));
});

it('opens one conversation with somebody new, and sends all that was written meanwhile', async () => {
  await start('ben@example.com');
  const toHector = { userId: '1002', name: 'Hector Ferguson' };
  ['one', 'two', 'three'].forEach((text) => say(text, toHector));
  await waitFor(() => expect(outbox()).toEqual([]));
  const { id } = conversationWith(chat().conversations, '1003', '1002')!;
  await waitFor(() =>
    expect(conversationWith(chat().conversations, '1003', '1002')!.others).toEqual([
      { id: '1002', name: 'Hector Ferguson' },
    ]),
  );
  expect(wordsIn(id)).toEqual(['one', 'two', 'three']);
  expect(await sandbox.requests('chat/create')).toHaveLength(1);
});

it.each([
  ['the member’s own joining failed once', { operation: 'chat/join', status: 500 }],
  ['bringing in the other one failed once', { operation: 'chat/add', status: 500 }],
  ['nobody knows that it was opened', { operation: 'chat/create', drop: 'after' }],
] as const)('opens a conversation with somebody new also when %s', async (_case, change) => {
  await start('ben@example.com');
  const toHector = { userId: '1002', name: 'Hector Ferguson' };
  await sandbox.change(change);
  say('Hello', toHector);
  await waitFor(() => expect(outbox().some(({ hasFailed }) => !hasFailed)).toBe(false));
  tryAgain(toHector);
  await waitFor(() => expect(outbox()).toEqual([]));
  await start('hector@example.com');
  const { id } = conversationWith(chat().conversations, '1002', '1003')!;
  await loadNewest(id);
  expect(wordsIn(id)).toEqual(['Hello']);
});

it('opens a conversation also when the member is in it before the service has said so', async () => {
  await start('ben@example.com');
  const joining = await sandbox.hold({ operation: 'chat/join' });
  say('Hello', { userId: '1002', name: 'Hector Ferguson' });
  await joining.asked();
  const opened = () => conversationWith(chat().conversations, '1003', '1002');
  await waitFor(() => expect(opened()).toBeDefined());
  await joining.comes();
  await waitFor(() => expect(outbox()).toEqual([]));
  await waitFor(() => expect(opened()!.others).toMatchObject([{ id: '1002' }]));
});

it('brings somebody back who has left', async () => {
  await start();
  await sandbox.changeMember({ email: 'ben@example.com', leavesChat: withBen()!.id });
  await waitFor(() => expect(withBen()?.others).toEqual([]));
  say('Where are you?');
  await waitFor(() => expect(withBen()?.others).toMatchObject([{ id: '1003' }]));
  await waitFor(() => expect(lastWords(1)).toEqual(['Where are you?']));
});

it.each([
  ['who takes part', 'chat/members'],
  ['its conversations', 'chat/conversations'],
])('brings somebody back who had left before the chat knew %s', async (_what, operation) => {
  await start();
  const { id } = withBen()!;
  await sandbox.changeMember({ email: 'ben@example.com', leavesChat: id });
  await waitFor(() => expect(withBen()?.others).toEqual([]));
  await stopChat();
  const answer = await sandbox.hold({ operation });
  await begin();
  await answer.asked();
  say('Where are you?', { conversationId: id });
  await answer.comes();
  await waitFor(() => expect(lastWords(1)).toEqual(['Where are you?']));
  await waitFor(() => expect(withBen()?.others).toMatchObject([{ id: '1003' }]));
});

it('goes by the later of two questions about who takes part, whichever answer comes first', async () => {
  await start();
  const { id } = withBen()!;
  await waitFor(() => expect(withBen()?.others).toHaveLength(1));
  const older = await sandbox.hold({ operation: 'chat/members' });
  const asked = meetAgain(id);
  await older.asked();
  await sandbox.changeMember({ email: 'ben@example.com', leavesChat: id });
  await waitFor(() => expect(withBen()?.others).toEqual([]));
  await older.comes();
  await asked;
  expect(withBen()?.others).toEqual([]);
});

it('asks anew for who signs in again while a question is open', async () => {
  await start();
  const { id } = withBen()!;
  await loadNewest(id);
  const older = await sandbox.hold({ operation: 'chat/page' });
  void loadNewest(id);
  await older.asked();
  store.dispatch(logoutAction());
  await start();
  await loadNewest(id);
  expect(wordsIn(id)).not.toEqual([]);
  await older.comes();
});

it('renews a token that is always about to end every few seconds, and no more often', async () => {
  await sandbox.changeMember({ email: 'ann@example.com', chatTokenMs: 50_000 });
  const tokens = async () => (await sandbox.requests('getChatToken')).length;
  await start();
  await waitFor(async () => expect(await tokens()).toBe(2));
  await waitFor(() => expect(Line.now!.renewableAt).toBeGreaterThan(0));
  await waitFor(() => expect(Line.now!.renewal).toBeDefined());
  await loadNewest(withBen()!.id);
  expect(await tokens()).toBe(2);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5_000);
  wakeChat();
  await waitFor(async () => expect(await tokens()).toBeGreaterThan(2));
});

it.each(['before', 'after'])(
  'shows and counts once what somebody new writes %s the member is in',
  async (order) => {
    await start('hector@example.com');
    const hector = Line.now!.client;
    await start();
    const { id } = await hector.create('1001-1002', { type: 'p2p' });
    const write = () => hector.send(id, 'Hello', {});
    if (order === 'before') await write();
    await hector.add(id, '1001');
    if (order === 'after') await write();
    const known = () => chat().conversations[id];
    await waitFor(() => expect(known()).toMatchObject({ lastIndex: 0, unread: 1 }));
    await waitFor(() => expect(wordsIn(id)).toEqual(['Hello']));
    await hector.send(id, 'Are you there?', {});
    await waitFor(() => expect(known()).toMatchObject({ lastIndex: 1, unread: 2 }));
  },
);

it('has read what came before the member’s own words, and nothing that comes after them', async () => {
  await start();
  const { id } = withBen()!;
  await loadNewest(id);
  say('Are you there?');
  await waitFor(() => expect(outbox()).toEqual([]));
  await waitFor(async () => expect(await sandbox.requests('chat/read')).toHaveLength(1));
  await hearFrom(id, 'Yes');
  await waitFor(() => expect(withBen()!.unread).toBe(1));
  expect(await Line.now!.client.unread(id)).toBe(1);
});

it('says nothing for one member where another reads along, whatever that conversation is called', async () => {
  await start('ben@example.com');
  const thief = Line.now!.client;
  const { id } = await thief.create('1001-1002', { type: 'p2p' });
  await thief.rename('Hector Ferguson');
  await thief.add(id, '1001');
  await start();
  say('For Hector alone', { userId: '1002' });
  await waitFor(() => expect(outbox()).toEqual([]));
  const withHector = () => conversationWith(chat().conversations, '1001', '1002');
  await waitFor(() => expect(withHector()?.others).toMatchObject([{ id: '1002' }]));
  expect(withHector()!.id).not.toBe(id);
  expect(await Line.now!.client.page(id, { size: 1 })).toEqual([]);
});

it('goes on with a fresh token when the old one ends, and sends what was written meanwhile', async () => {
  await start();
  await sandbox.changeMember({ email: 'ann@example.com', endChatTokens: true });
  say('Do you still hear me?');
  await waitFor(() => expect(outbox()).toEqual([]));
  await hearFrom(withBen()!.id, 'Yes');
  await waitFor(() => expect(lastWords(2)).toEqual(['Do you still hear me?', 'Yes']));
});

it.each([
  ['an hour after a refusal that says why', { statusCode: 'chat_closed' }, 3_600_000],
  ['soon where too much was asked', { status: 429, statusCode: 'too_many_requests' }, 2_000],
])('asks for a token again %s, or when the member wants it', async (_case, answer, pause) => {
  const pauses: unknown[] = [];
  const { setTimeout: begins } = globalThis;
  const noted = (step: () => void, time?: number) => {
    pauses.push(time);
    return begins(step, time);
  };
  // What waits for something takes a mock for a clock that stands.
  Object.assign(globalThis, { setTimeout: noted });
  await sandbox.change({ operation: 'getChatToken', answer });
  await begin();
  await waitFor(() => expect(chat().progress).toBe('failed'));
  await waitFor(() => expect(pauses).toContain(pause));
  Object.assign(globalThis, { setTimeout: begins });
  wakeChat();
  await waitFor(() => expect(chat().progress).toBe('loaded'));
});

it('keeps a client that has connected by itself after a first try that failed', async () => {
  const open = jest.spyOn(chatService, 'open');
  await start();
  const [, listener] = open.mock.calls[0]!;
  const { service } = Line.now!;
  listener.onFailure();
  listener.onConnected();
  wakeChat();
  await loadNewest(withBen()!.id);
  expect(open).toHaveBeenCalledTimes(1);
  expect(Line.now!.service).toBe(service);
});

it('ends with the session, and sends nothing of its member through the next one', async () => {
  await start();
  const upload = await sandbox.hold({ operation: 'uploadFileInChat' });
  const file = { uri: 'data:image/png;base64,AAAA', contentType: 'image/png' };
  write(toBen, { body: 'sent an image.', type: MessageType.image, file });
  await upload.asked();
  store.dispatch(logoutAction());
  expect(chat().conversations).toEqual({});
  await sandbox.signIn('ben@example.com');
  await startChat();
  await waitFor(() => expect(chat().progress).toBe('loaded'));
  expect(outbox()).toEqual([]);
  await upload.comes();
  expect(await sandbox.requests('chat/send')).toEqual([]);
});

it.each([
  ['ran out, sends what has waited', undefined, ['Wait for me']],
  ['the member has ended, sends nothing of it', { isWanted: true }, []],
])('after a session that %s', async (_case, ending, sent) => {
  await start();
  connect(false);
  say('Wait for me');
  store.dispatch(logoutAction(ending));
  connect(true);
  await sandbox.signIn();
  await startChat();
  await waitFor(() => expect(chat().progress).toBe('loaded'));
  await waitFor(() => expect(outbox()).toEqual([]));
  const bodies = (await sandbox.requests('chat/send')).map(({ variables }) => variables);
  expect(bodies).toEqual(sent.map((body) => expect.objectContaining({ body })));
});

it('learns in the end what it couldn’t at first', async () => {
  await sandbox.change({ operation: 'chat/members', status: 500, times: 2 });
  await start();
  await waitFor(async () => expect(await sandbox.requests('chat/members')).toHaveLength(2));
  wakeChat();
  await waitFor(() => expect(withBen()?.others).toEqual([{ id: '1003', name: 'Ben Knowles' }]));
});

it('says in plain words what was pushed in cipher, and who has written it', async () => {
  await start();
  await loadNewest('CH2');
  await waitFor(() => expect(chat().conversations.CH2?.others).toHaveLength(1));
  const [newest] = chat().threads.CH2!.messages;
  const data = { conversation_sid: 'CH2', author: '2001', twi_body: newest!.body };
  const words = { title: 'Harbour Coffee', body: 'Your order is ready at the counter.' };
  expect(newest!.body).not.toBe(words.body);
  expect(readPush({ data })).toMatchObject(words);
  expect(readPush({ ...words, data })).toMatchObject(words);
  // A phone may start the program for the message alone.
  store.dispatch(logoutAction());
  expect(readPush({ data })).toMatchObject({ title: '2001', body: 'New message' });
});

it('mutes, clears and deletes a conversation, and holds a file itself', async () => {
  await start();
  const { id } = withBen()!;
  await loadNewest(id);
  clearMessages(id);
  expect(chat().threads[id]).toBeUndefined();
  expect(await joinConversationById(id)).toMatchObject({ id });

  await setConversationMuted(id, true);
  const file = { uri: 'data:audio/wav;base64,AAAA', contentType: 'audio/wav' };
  const index = await sendHeldFile(id, 'ME-1', file);
  await waitFor(() => expect(chat().threads[id]?.messages[0]).toMatchObject({ index }));
  expect(chat().threads[id]!.messages[0]!.fileType).toBe('audio/wav');
  expect(await Line.now!.client.fileAddress(id, index)).toBe(file.uri);

  await deleteConversation(id);
  expect(withBen()).toBeUndefined();
  await expect(joinConversationById(id)).rejects.toThrow(`Conversation with SID "${id}" not found`);
  await expect(createGroupConversation(['1', '2'], 'Regatta')).rejects.toThrow('At least 3');
  expect(await createGroupConversation(['1', '2', '3'], 'Regatta')).toMatchObject({
    name: 'Regatta',
  });
});

it('asks no more for what it is refused', async () => {
  await sandbox.change({ operation: 'chat/members', status: 409, times: 2 });
  await start();
  const asked = () => sandbox.requests('chat/members');
  await waitFor(async () => expect(await asked()).toHaveLength(2));
  wakeChat();
  await loadNewest(withBen()!.id);
  expect(await asked()).toHaveLength(2);
});

it('finds what has arrived behind everything that was written since', async () => {
  await start();
  const { id } = withBen()!;
  await sandbox.change({ operation: 'chat/send', drop: 'after' });
  // Nothing is heard of it, as on a phone that sleeps.
  await Line.now!.client.close();
  say('Only once', { conversationId: id });
  await waitFor(() => expect(outbox()).toMatchObject([{ hasFailed: true }]));
  for (let count = 1; count <= 31; count += 1) await hearFrom(id, `${count}`);
  tryAgain({ conversationId: id });
  await waitFor(() => expect(outbox()).toEqual([]));
  expect(await sandbox.requests('chat/send')).toHaveLength(1);
});
