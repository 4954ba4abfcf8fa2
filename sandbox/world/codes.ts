import type { World } from '.';
import { kept } from './kept';
import { Refusal } from './refusal';

/** What members get by e-mail and as text messages. */
export type Letter = { to: string; text: string; code?: string };

type SentCode = { to: string; code: string; from: number; isUsed: boolean; wrongTries: number };

export const outboxOf = kept((_: World): Letter[] => []);
const codesOf = kept((_: World): SentCode[] => []);
/** Proofs of a right code, each with whom it was sent to. */
const noncesOf = kept((_: World) => new Map<string, string>());

/** In seconds. */
const untilNextCode = 60;
const validFor = 300;

const isLike = (known: string, address: unknown) =>
  known ===
  String(address ?? '')
    .trim()
    .toLowerCase();

const sinceSent = ({ from }: SentCode) => (Date.now() - from) / 1_000;

/** Members read it in the console, journeys at /control/outbox. */
export function deliver(world: World, letter: Letter) {
  outboxOf(world).push(letter);
  if (!process.env.JEST_WORKER_ID && !process.env.TEST_WORKER_INDEX)
    console.log(`  To ${letter.to}: ${letter.text}`);
}

/** Sends a one-time code, unless the last one can still be used. Gives when there may be another. */
export function sendCode(world: World, address: unknown, length = 6) {
  const to = String(address ?? '')
    .trim()
    .toLowerCase();
  if (!to) throw new Refusal('1111011', 'Nobody to send a code to.');
  const last = codesOf(world).findLast((sent) => sent.to === to && !sent.isUsed);
  if (last && sinceSent(last) < untilNextCode) {
    const remainingTime = Math.ceil(untilNextCode - sinceSent(last));
    throw new Refusal('1111014', 'The code that was sent before is still valid.', {
      code: '1111014',
      result: { remainingTime, isOtpNotExpired: true },
    });
  }
  // The same in every run.
  const code = String((world.nextId() * 7_919) % 10 ** length).padStart(length, '0');
  codesOf(world).push({ to, code, from: Date.now(), isUsed: false, wrongTries: 0 });
  deliver(world, { to, text: `Your code is ${code}.`, code });
  return { remainingTime: untilNextCode };
}

/** The same where an earlier code is as good as a new one. */
export function sendCodeOnce(world: World, address: unknown, length?: number) {
  try {
    return sendCode(world, address, length);
  } catch (error) {
    const { remainingTime } = (error as Refusal).more.result as { remainingTime: number };
    return { remainingTime };
  }
}

/** Whether it is the code that was sent there, and can be used. */
export function checkCode(world: World, address: unknown, code: unknown) {
  const sent = codesOf(world).findLast(({ to }) => isLike(to, address));
  const isRight =
    sent && !sent.isUsed && sent.wrongTries < 5 && sinceSent(sent) < validFor && sent.code === code;
  if (!isRight) {
    if (sent) sent.wrongTries += 1;
    throw new Refusal('1111012', 'Invalid verification code.', {
      code: '1111012',
      result: { isOtpInvalid: true },
    });
  }
  return sent;
}

/** Takes a code that was sent there, once. */
export function takeCode(world: World, address: unknown, code: unknown) {
  checkCode(world, address, code).isUsed = true;
}

/** Proofs are good for one use, by whom they were given to. */
export function grantNonce(world: World, address: unknown): string {
  const nonce = `nonce-${world.nextId()}`;
  noncesOf(world).set(nonce, String(address).trim().toLowerCase());
  return nonce;
}

export function takeNonce(world: World, address: unknown, nonce: unknown) {
  const owner = noncesOf(world).get(String(nonce));
  if (!owner || !isLike(owner, address))
    throw new Refusal('1111015', 'Please verify your contact again.');
  noncesOf(world).delete(String(nonce));
}

const provenOf = kept((_: World) => new Set<string>());
const asKnown = (address: unknown) => String(address).trim().toLowerCase();

/** The shorter codes give no proof to take along: the platform itself remembers who had the right one. */
export const proveAddress = (world: World, address: unknown) =>
  void provenOf(world).add(asKnown(address));

export const takeProof = (world: World, address: unknown) =>
  provenOf(world).delete(asKnown(address));
