import { digitsOf } from '@/core';
import { keyValueStore } from '@/platform/key-value';
import { randomUUID } from '@/platform/uuid';

const oneWays = ['payment', 'pack', 'pin', 'password', 'email'] as const;
/** What can't be taken back once it has left. */
export type OneWay = (typeof oneWays)[number];
/** Of these only the newest holds. */
const replaced: OneWay[] = ['pin', 'password', 'email'];

/** How it ended isn't known until the server's answer says that it's done. */
export type Note = {
  key: string;
  what: OneWay;
  at: number;
  /** Which of its member's it is: the time of a phone can be put back. Notes of before have none. */
  turn?: number;
  isDone?: boolean;
  username: number;
  phone?: number;
  /** The new e-mail address, which the member is to sign in with. */
  email?: string;
  /** By which a payment's result is known again. */
  result?: number;
  /** By which the card is known again in whose history a payment stands. */
  card?: number;
};

const everybody = 'untold/';
const placeOf = (member: number) => `${everybody}${member}/`;

/** Tells a text, such as a member's name, from another without saying it. */
export const numberOf = (text: string) =>
  [...text.toLowerCase()].reduce((sum, sign) => (sum * 31 + sign.charCodeAt(0)) | 0, 0);
const numberIfAny = (text: string | null | undefined) =>
  text == null ? undefined : numberOf(text);

/** Who is known by an e-mail address, or by a phone number alone. */
export type Owner = { email?: string | null; phoneNumber?: string | null };

/** Some say it with a "+", others without. */
const numberOfPhone = (phone: string | null | undefined) => numberIfAny(phone && digitsOf(phone));

type Member = Pick<Note, 'email'> & {
  id: number;
  username: string;
  phoneNumber?: string | null;
  result?: string;
  cardToken?: string | null;
};

const turnOf = ({ turn = 0 }: Note) => turn;

const write = ({ key, ...note }: Note) => keyValueStore.set(key, JSON.stringify(note));

/** One that can't be read says nothing, and keeps nobody from signing out. */
function read(key: string): Note[] {
  try {
    const note = { ...JSON.parse(keyValueStore.getString(key) ?? ''), key } as Note;
    return oneWays.includes(note.what) ? [note] : [];
  } catch {
    return [];
  }
}

function notesAt(place: string): Note[] {
  const keys = keyValueStore.getAllKeys().filter((key) => key.startsWith(place));
  return keys.flatMap(read).sort((one, other) => turnOf(one) - turnOf(other) || one.at - other.at);
}

/**
 * What has left in a member's name without a word to that member yet. The application may be closed before
 * there is one, the session may end, and others may sign in meanwhile: so each has a note of its own, under
 * the member's id. None holds a secret.
 */
export const untold = {
  of: (member: number) => notesAt(placeOf(member)),
  /** Who is about to sign in has only a name yet. */
  signInOf: (username: string) =>
    notesAt(everybody).filter(
      (note) => ['password', 'email'].includes(note.what) && note.username === numberOf(username),
    ),

  passwordsOf: ({ email, phoneNumber }: Owner) =>
    notesAt(everybody).filter(
      ({ what, username, phone }) =>
        what === 'password' &&
        (email ? username === numberOf(email) : !!phone && phone === numberOfPhone(phoneNumber)),
    ),

  hasResult: (result: string) =>
    notesAt(everybody).some((note) => note.result === numberOf(result)),

  /** Somebody else has the phone now: whose address it was hears that there is a new one, and not which. */
  forgetAddresses() {
    for (const { email, ...note } of notesAt(everybody)) if (email) write(note);
  },

  /** To be written before it leaves. */
  leaves(what: OneWay, { id, username, phoneNumber, email, result, cardToken }: Member): Note {
    const key = placeOf(id) + randomUUID();
    const turn = 1 + Math.max(0, ...untold.of(id).map(turnOf));
    const note = {
      ...{ key, what, at: Date.now(), turn, username: numberOf(username), email },
      phone: numberOfPhone(phoneNumber),
      result: numberIfAny(result),
      card: numberIfAny(cardToken),
    };
    write(note);
    return note;
  },
  confirm(note: Note) {
    write({ ...note, isDone: true });
    if (!replaced.includes(note.what)) return;
    const isOlder = (other: Note) => other.what === note.what && turnOf(other) < turnOf(note);
    const place = note.key.slice(0, note.key.lastIndexOf('/') + 1);
    notesAt(place).filter(isOlder).forEach(untold.forget);
  },
  /** The member knows what there is to know. */
  forget: (note: Note) => keyValueStore.delete(note.key),
};
