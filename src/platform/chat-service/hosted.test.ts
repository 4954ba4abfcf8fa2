import { EventEmitter as mockEmitter } from 'node:events';
import { hosted } from './hosted';
import { ChatRefusal } from './types';

const mockMessage = {
  conversation: { sid: 'CH1' },
  index: 7,
  author: '1003',
  body: 'Hello',
  dateCreated: new Date(5),
  attributes: { messageId: 'ME-1' },
  attachedMedia: null,
};
const mockConversation = {
  sid: 'CH1',
  uniqueName: '1001-1003',
  friendlyName: null,
  createdBy: '1001',
  attributes: { type: 'p2p' },
  lastMessage: { index: 7, dateCreated: new Date(5) },
  getMessages: jest.fn(async () => ({ items: [mockMessage] })),
  getUnreadMessagesCount: async () => null,
  getMessagesCount: async () => 8,
  sendMessage: jest.fn(),
};
const mockFind = jest.fn(async () => mockConversation);
let mockClient: mockEmitter;
jest.mock('@twilio/conversations', () => ({
  Client: class extends mockEmitter {
    constructor() {
      super();
      // eslint-disable-next-line @typescript-eslint/no-this-alias -- the test speaks through it
      mockClient = this;
    }
    getConversationBySid = mockFind;
    getSubscribedConversations = async () => ({
      items: [mockConversation],
      hasNextPage: true,
      nextPage: async () => ({ items: [mockConversation], hasNextPage: false }),
    });
  },
}));

const listener = {
  onMessage: jest.fn(),
  onRead: jest.fn(),
  onJoined: jest.fn(),
  onMembers: jest.fn(),
  onConnected: jest.fn(),
  onFailure: jest.fn(),
  onTokenEnding: jest.fn(),
};
const told = { conversationId: 'CH1', index: 7, author: '1003', body: 'Hello', sentAt: 5 };

it('tells of the service in our own words', async () => {
  const client = await hosted.open('token', listener);
  // Until it is initialized, a connection is of no use.
  mockClient.emit('connectionStateChanged', 'connected');
  expect(listener.onConnected).not.toHaveBeenCalled();
  mockClient.emit('initialized');
  mockClient.emit('participantJoined', { conversation: mockConversation });
  expect(listener.onMembers).toHaveBeenCalledWith('CH1');
  mockClient.emit('connectionStateChanged', 'connected');
  expect(listener.onConnected).toHaveBeenCalledTimes(2);
  expect(listener.onTokenEnding).not.toHaveBeenCalled();
  mockClient.emit('connectionStateChanged', 'disconnected');
  expect(listener.onTokenEnding).toHaveBeenCalledTimes(1);
  mockClient.emit('messageAdded', mockMessage);
  expect(listener.onMessage).toHaveBeenCalledWith(expect.objectContaining(told));
  const updated = { conversation: mockConversation, updateReasons: ['lastMessage'] };
  mockClient.emit('conversationUpdated', updated);
  expect(listener.onRead).not.toHaveBeenCalled();
  expect(mockConversation.getMessages).not.toHaveBeenCalled();
  mockClient.emit('conversationUpdated', { ...updated, updateReasons: ['lastReadMessageIndex'] });
  expect(listener.onRead).toHaveBeenCalledWith('CH1');

  const known = { id: 'CH1', uniqueName: '1001-1003', lastIndex: 7, changedAt: 5 };
  expect(await client.conversations()).toMatchObject([known, known]);
  expect(await client.page('CH1', { before: 8, size: 30 })).toMatchObject([told]);
  expect(mockConversation.getMessages).toHaveBeenLastCalledWith(30, 7, 'backwards');
  expect(await client.page('CH1', { before: 0, size: 30 })).toEqual([]);
  expect(await client.unread('CH1')).toBe(8);
});

it('tells also of a message that the library has passed over, since it was read before', async () => {
  await hosted.open('token', listener);
  listener.onMessage.mockClear();
  const updated = { conversation: mockConversation, updateReasons: ['lastMessage'] };
  mockClient.emit('conversationUpdated', updated);
  await Promise.resolve();
  expect(listener.onMessage).toHaveBeenCalledWith(expect.objectContaining(told));
});

it.each([
  ['Request responded with a non-success code 403', true],
  ['Request responded with a non-success code 429', false],
  ['request timed out', false],
])('knows a refusal from a failure that may pass: %s', async (message, isRefusal) => {
  const client = await hosted.open('token', listener);
  for (const asked of [mockConversation.sendMessage, mockFind]) {
    asked.mockRejectedValueOnce(new Error(message));
    const failure = await client.send('CH1', 'Hello', {}).catch((error: Error) => error);
    expect(failure instanceof ChatRefusal).toBe(isRefusal);
  }
});
