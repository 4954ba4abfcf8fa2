// Heavy: it is loaded when the first token is to be checked.
import { p256, p384, p521 } from '@noble/curves/nist.js';
import { sha256, sha384, sha512 } from '@noble/hashes/sha2.js';
import { concatBytes } from '@noble/hashes/utils.js';
import forge from 'node-forge';
import { failure, Log } from '../client/Log';
import { fromBase64Url } from './base64Url';

/** A key as key sets tell it, with its private half where that is known. */
export type Jwk = {
  readonly kty?: string;
  readonly kid?: string;
  readonly alg?: string;
  readonly use?: string;
  readonly crv?: string;
  readonly [member: string]: unknown;
};

export const hashes = { 256: sha256, 384: sha384, 512: sha512 };
const digests = { 256: forge.md.sha256, 384: forge.md.sha384, 512: forge.md.sha512 };
const curves = {
  'P-256': { bits: 256, curve: p256, size: 32 },
  'P-384': { bits: 384, curve: p384, size: 48 },
  'P-521': { bits: 512, curve: p521, size: 66 },
};

type Algorithm = { family: string; bits: keyof typeof hashes };

/** Neither a token without a signature nor one that is signed with a shared secret has any. */
function algorithmOf(name: unknown): Algorithm {
  const [, family, bits] = /^([RPE]S)(256|384|512)$/.exec(String(name)) ?? [];
  if (!family) throw failure(`Unsupported alg: ${name}`);
  return { family, bits: Number(bits) } as Algorithm;
}

export type Key = {
  /** Whether the key's owner has signed the text, in the way that the algorithm names. */
  isSigned(alg: unknown, text: Uint8Array, seal: Uint8Array): boolean;
  sign(alg: unknown, text: Uint8Array): Uint8Array;
};

const binary = (bytes: Uint8Array) => forge.util.binary.raw.encode(bytes);
const numberIn = (member: unknown) =>
  new forge.jsbn.BigInteger(forge.util.bytesToHex(binary(fromBase64Url(String(member)))), 16);

function publicKeyOf({ n, e, x5c }: Jwk): forge.pki.rsa.PublicKey {
  if (n && e) return forge.pki.setRsaPublicKey(numberIn(n), numberIn(e));
  const [certificate] = (x5c as string[] | undefined) ?? [];
  if (!certificate) throw failure('RSA key missing key material');
  const der = forge.asn1.fromDer(forge.util.decode64(certificate));
  return forge.pki.certificateFromAsn1(der).publicKey as forge.pki.rsa.PublicKey;
}

function rsaKey(jwk: Jwk): Key {
  const publicKey = publicKeyOf(jwk);

  function prepare(alg: unknown, text: Uint8Array) {
    const { family, bits } = algorithmOf(alg);
    if (family === 'ES') throw failure('The algorithm asks for another kind of key');
    const md = digests[bits].create().update(binary(text));
    const mgf = forge.mgf.mgf1.create(digests[bits].create());
    const pss = { md: digests[bits].create(), mgf, saltLength: bits / 8 };
    return { md, scheme: family === 'PS' ? forge.pss.create(pss) : undefined };
  }
  return {
    isSigned(alg, text, seal) {
      const { md, scheme } = prepare(alg, text);
      return publicKey.verify(md.digest().getBytes(), binary(seal), scheme);
    },
    sign(alg, text) {
      const { md, scheme } = prepare(alg, text);
      // All but the first three only make it faster.
      const parts = ['n', 'e', 'd', 'p', 'q', 'dp', 'dq', 'qi'].map((name) =>
        jwk[name] ? numberIn(jwk[name]) : undefined,
      );
      const privateKey = forge.pki.setRsaPrivateKey(
        ...(parts as Parameters<typeof forge.pki.setRsaPrivateKey>),
      );
      return forge.util.binary.raw.decode(privateKey.sign(md, scheme));
    },
  };
}

function curveKey({ crv, x, y, d }: Jwk): Key {
  if (!crv || !x || !y) throw failure('EC key missing key material');
  const { bits, curve, size } = curves[crv as keyof typeof curves];
  const bytesOf = (member: unknown) => {
    const bytes = fromBase64Url(String(member));
    return concatBytes(new Uint8Array(size - bytes.length), bytes);
  };
  function check(alg: unknown) {
    const asked = algorithmOf(alg);
    if (asked.family !== 'ES' || asked.bits !== bits)
      throw failure('The algorithm asks for another kind of key');
  }
  return {
    isSigned(alg, text, seal) {
      check(alg);
      const point = concatBytes(Uint8Array.of(4), bytesOf(x), bytesOf(y));
      return curve.verify(seal, text, point, { lowS: false });
    },
    sign(alg, text) {
      check(alg);
      return curve.sign(text, bytesOf(d), { lowS: false });
    },
  };
}

/** Makes a key of what a key set tells. */
export function getKey(jwk: Jwk): Key {
  const kinds: Record<string, ((jwk: Jwk) => Key) | undefined> = { RSA: rsaKey, EC: curveKey };
  const make = kinds[jwk.kty ?? ''];
  if (!make) throw failure(`Unsupported key type: ${jwk.kty}`);
  const { isSigned, sign } = make(jwk);
  return {
    sign,
    isSigned(...given) {
      try {
        return isSigned(...given);
      } catch (error) {
        Log.error('A signature could not be checked:', (error as Error).message);
        return false;
      }
    },
  };
}
