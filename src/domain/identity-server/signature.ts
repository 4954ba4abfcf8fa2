// Heavy: it is loaded when the first token is to be checked.
import { p256, p384, p521 } from '@noble/curves/nist.js';
import { sha256, sha384, sha512 } from '@noble/hashes/sha2.js';
import { concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import forge from 'node-forge';
import { fromBase64Url, toBase64Url } from './base64Url';

/** A public key of the identity server, as its key set tells it. */
export type Jwk = {
  readonly kty?: string;
  readonly kid?: string;
  readonly crv?: string;
  readonly [member: string]: unknown;
};

const hashes = { 256: sha256, 384: sha384, 512: sha512 };
const digests = { 256: forge.md.sha256, 384: forge.md.sha384, 512: forge.md.sha512 };
const curves = {
  256: { name: 'P-256', curve: p256, size: 32 },
  384: { name: 'P-384', curve: p384, size: 48 },
  512: { name: 'P-521', curve: p521, size: 66 },
};

type Algorithm = { family: 'RS' | 'PS' | 'ES'; bits: keyof typeof hashes };

/** Neither a token without a signature nor one that is signed with a shared secret has any. */
export function algorithmOf(name: unknown): Algorithm {
  const [, family, bits] = /^([RPE]S)(256|384|512)$/.exec(String(name)) ?? [];
  if (!family) throw new Error('Unsupported alg');
  return { family, bits: Number(bits) } as Algorithm;
}

const binary = (bytes: Uint8Array) => forge.util.binary.raw.encode(bytes);
const numberIn = (member: unknown) =>
  new forge.jsbn.BigInteger(forge.util.bytesToHex(binary(fromBase64Url(String(member)))), 16);

function rsaKey({ n, e, x5c }: Jwk): forge.pki.rsa.PublicKey {
  if (n && e) return forge.pki.setRsaPublicKey(numberIn(n), numberIn(e));
  const [certificate] = (x5c as string[] | undefined) ?? [];
  if (!certificate) throw new Error('RSA key missing key material');
  const der = forge.asn1.fromDer(forge.util.decode64(certificate));
  return forge.pki.certificateFromAsn1(der).publicKey as forge.pki.rsa.PublicKey;
}

function isRsaSigned({ family, bits }: Algorithm, key: Jwk, text: Uint8Array, seal: Uint8Array) {
  const digest = digests[bits];
  const scheme =
    family === 'PS'
      ? forge.pss.create({
          md: digest.create(),
          mgf: forge.mgf.mgf1.create(digest.create()),
          saltLength: bits / 8,
        })
      : undefined;
  return rsaKey(key).verify(binary(hashes[bits](text)), binary(seal), scheme);
}

function isCurveSigned({ bits }: Algorithm, key: Jwk, text: Uint8Array, seal: Uint8Array) {
  const { name, curve, size } = curves[bits];
  if (key.crv !== name) return false;
  const [x, y] = [key.x, key.y].map((member) => {
    const bytes = fromBase64Url(String(member));
    return concatBytes(new Uint8Array(size - bytes.length), bytes);
  });
  return curve.verify(seal, text, concatBytes(Uint8Array.of(4), x!, y!), { lowS: false });
}

/** Whether the key's owner has signed the text, in the way that the algorithm names. */
export function isSigned(algorithm: Algorithm, key: Jwk, text: string, signature: string): boolean {
  const isCurve = algorithm.family === 'ES';
  if (key.kty !== (isCurve ? 'EC' : 'RSA')) return false;
  try {
    const verify = isCurve ? isCurveSigned : isRsaSigned;
    return verify(algorithm, key, utf8ToBytes(text), fromBase64Url(signature));
  } catch {
    return false;
  }
}

/** What an identity token says of the access token that came with it. */
export const halfHash = ({ bits }: Algorithm, accessToken: string): string =>
  toBase64Url(hashes[bits](utf8ToBytes(accessToken)).slice(0, bits / 16));
