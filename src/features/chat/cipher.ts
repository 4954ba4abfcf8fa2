import { ecb } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

const fromBase64 = (text: string) => Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));

/** Every conversation has a key of its own, which all clients make in this way. */
const keyOf = (conversationId: string, secretKey: string) =>
  fromBase64(bytesToHex(md5(utf8ToBytes(conversationId + secretKey))));

const salted = 'Salted__';
/** Stands before a cipher text at times, and has no part in it. */
const withoutSalt = (bytes: Uint8Array) =>
  String.fromCharCode(...bytes.subarray(0, salted.length)) === salted ? bytes.subarray(16) : bytes;

/** A text that was written in cipher. Undefined for one that wasn't, or not with this key. */
export function decipher(text: string, conversationId: string, secretKey: string) {
  try {
    const bytes = ecb(keyOf(conversationId, secretKey)).decrypt(withoutSalt(fromBase64(text)));
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes) || undefined;
  } catch {
    return undefined;
  }
}

/** The reverse, as other clients read it. A text for which there is no key stays as it is. */
export function encipher(text: string, conversationId: string, secretKey: string) {
  try {
    const bytes = ecb(keyOf(conversationId, secretKey)).encrypt(utf8ToBytes(text));
    return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
  } catch {
    return text;
  }
}
