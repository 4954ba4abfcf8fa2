import { createCipheriv, createHash, randomUUID } from 'node:crypto';
import type { World } from '.';
import { kept } from './kept';
import { merchants } from './merchants';
import { pushToDevices } from './pushes';

/** The service knows everybody by their user id as text. */
type Identity = string;

export type Message = {
  conversationId: string;
  /** Grows by one with every message of a conversation. */
  index: number;
  author: Identity;
  body: string;
  sentAt: number;
  attributes: Record<string, unknown>;
  /** Of a file that the service itself holds. */
  fileType?: string;
  file?: Buffer;
};

export type Conversation = {
  id: string;
  uniqueName: string;
  name?: string;
  createdBy: Identity;
  attributes: Record<string, unknown>;
  messages: Message[];
  /** The last index that each member has read. */
  readUpTo: Map<Identity, number>;
  /** To whom its messages aren't pushed. */
  muted: Set<Identity>;
};

export type Told = { number: number } & (
  | { kind: 'message'; message: Message }
  | { kind: 'read'; id: string; index: number }
  | { kind: 'members'; id: string }
  | { kind: 'joined'; conversation: object }
);

const minute = 60_000;

/** The key of a conversation's texts, as all who take part make it. */
function encipher(text: string, conversationId: string, secretKey: string) {
  const digest = createHash('md5').update(conversationId + secretKey);
  const cipher = createCipheriv('aes-192-ecb', Buffer.from(digest.digest('hex'), 'base64'), null);
  return cipher.update(text, 'utf8', 'base64') + cipher.final('base64');
}

type Author = { author: Identity };
type Script = readonly string[];

/** The one whose chat it is and the other speak by turns. */
const regatta: Script = [
  'Are you coming to the regatta on Saturday?',
  'Yes! I bring the towels, you bring the snacks.',
  'Deal. See you at the harbour at nine.',
  'Perfect. Thanks again for lunch, by the way. What do I owe you?',
  'Twelve dollars. No hurry.',
];
const order: Script = [
  'Good morning! Do you have the dark roast again?',
  'Good morning, Ann. It has just come in: shall we keep a bag for you?',
  'Yes, please. I can be there at noon.',
  'Your order is ready at the counter.',
];
const errands: Script = [
  'Do you have mangoes this week?',
  'Two boxes came in this morning.',
  'I take one, please, and some limes if they are good. I can pick them up after work.',
  'They are. Shall we keep them for you until six?',
  'That would be great!',
  'Done.',
];

/** Plays the hosted chat service. What it knows is told to everybody who listens, in order. */
function createChat(world: World) {
  const secretKey = randomUUID();
  const conversations: Conversation[] = [];
  let made = 0;
  const told = new Map<Identity, Told[]>();
  const listeners = new Set<(identity: Identity) => void>();
  const devices = new Map<Identity, Set<string>>();
  const names = new Map<Identity, string>([
    ...world.members.map(({ idUsers, fname, lname }): [string, string] => [
      String(idUsers),
      `${fname} ${lname}`,
    ]),
    ...merchants.map(({ fkUser, name }): [string, string] => [String(fkUser), name]),
  ]);

  const toldTo = (identity: Identity) => told.get(identity) ?? [];
  function tell(identity: Identity, news: Omit<Told, 'number'>) {
    const all = toldTo(identity);
    told.set(identity, [...all, { ...news, number: all.length + 1 } as Told]);
    listeners.forEach((listener) => listener(identity));
  }

  /** As the service describes it to those who take part. */
  const recordOf = ({ messages, readUpTo: _, muted: __, ...conversation }: Conversation) => ({
    ...conversation,
    lastIndex: messages.at(-1)?.index,
    changedAt: messages.at(-1)?.sentAt ?? 0,
  });

  function create(createdBy: Identity, uniqueName: string, attributes: object): Conversation {
    const conversation = {
      id: `CH${(made += 1)}`,
      uniqueName,
      createdBy,
      attributes: { ...attributes },
      messages: [],
      readUpTo: new Map(),
      muted: new Set<Identity>(),
    };
    conversations.push(conversation);
    return conversation;
  }
  /** Whoever comes by themselves learns late that they are in. */
  function add(conversation: Conversation, identity: Identity, isOwnStep = false) {
    for (const other of conversation.readUpTo.keys())
      tell(other, { kind: 'members', id: conversation.id } as never);
    conversation.readUpTo.set(identity, -1);
    const tellJoined = () =>
      tell(identity, { kind: 'joined', conversation: recordOf(conversation) } as never);
    if (isOwnStep) setTimeout(tellJoined, 150).unref();
    else tellJoined();
  }
  function leave(conversation: Conversation, identity: Identity) {
    conversation.readUpTo.delete(identity);
    for (const other of conversation.readUpTo.keys())
      tell(other, { kind: 'members', id: conversation.id } as never);
  }
  function write(
    { id, messages }: Conversation,
    { body = '', attributes = {}, sentAt = Date.now(), ...rest }: Partial<Message> & Author,
  ): Message {
    const index = (messages.at(-1)?.index ?? -1) + 1;
    const message = { ...rest, conversationId: id, index, body, sentAt, attributes };
    messages.push(message);
    return message;
  }
  const toldOf = ({ file: _, ...message }: Message) => message;
  /** Reaches everybody who takes part: those who listen, and the devices of the others. */
  function send(conversation: Conversation, written: Parameters<typeof write>[1]): Message {
    const message = write(conversation, written);
    for (const identity of conversation.readUpTo.keys()) {
      tell(identity, { kind: 'message', message: toldOf(message) } as never);
      if (identity === message.author || conversation.muted.has(identity)) continue;
      pushToDevices(devices.get(identity) ?? new Set(), {
        title: names.get(message.author) ?? message.author,
        body: message.body,
        data: {
          twi_message_type: 'twilio.conversations.new_message',
          conversation_sid: conversation.id,
          message_index: String(message.index),
          author: message.author,
          twi_body: message.body,
        },
      });
    }
    return message;
  }

  function markRead({ id, readUpTo }: Conversation, identity: Identity, index: number) {
    const newest = Math.max(index, readUpTo.get(identity) ?? -1);
    readUpTo.set(identity, newest);
    tell(identity, { kind: 'read', id, index: newest } as never);
  }

  /** Two who have been talking until some minutes ago. All of it has been read. */
  function grow(one: number, other: number, script: Script, count: number, minutesAgo: number) {
    const both = [String(one), String(other)];
    const name = [...both].sort().join('-');
    const conversation = create(both[0]!, name, { type: 'p2p', conversationType: 'p2p' });
    const end = Date.now() - minutesAgo * minute;
    for (let index = 0; index < count; index += 1) {
      const author = both[index % 2]!;
      const text = script[index % script.length]!;
      // Businesses write in cipher.
      const isBusiness = author.startsWith('2');
      const body = isBusiness ? encipher(text, conversation.id, secretKey) : text;
      write(conversation, { author, body, sentAt: end - (count - 1 - index) * 17 * minute });
    }
    for (const identity of both) conversation.readUpTo.set(identity, count - 1);
  }
  grow(1001, 1003, regatta, 5, 50);
  grow(1001, 2001, order, 4, 200);
  grow(1002, 2001, errands, 20, 30);
  grow(1002, 2005, errands, 2_000, 90);

  return {
    secretKey,
    names,
    devices,
    create,
    add,
    leave,
    send,
    markRead,
    recordOf,
    toldOf,
    remove: (conversation: Conversation) =>
      void conversations.splice(conversations.indexOf(conversation), 1),
    of: (identity: Identity) => conversations.filter(({ readUpTo }) => readUpTo.has(identity)),
    /** Who has made one sees it also before they are in it. */
    seenBy: (identity: Identity) =>
      conversations.filter(
        ({ createdBy, readUpTo }) => createdBy === identity || readUpTo.has(identity),
      ),
    named: (uniqueName: string) => conversations.find((known) => known.uniqueName === uniqueName),
    toldTo,
    listen(listener: (identity: Identity) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export const chatOf = kept(createChat);
