import { createHmac, generateKeyPairSync, sign } from 'node:crypto';
import forge from 'node-forge';
import { fromBase64Url, toBase64Url } from './base64Url';
import { JoseUtil } from './JoseUtil';

// The examples of RFC 7515, appendices A.2 and A.3.
const payload =
  'eyJpc3MiOiJqb2UiLA0KICJleHAiOjEzMDA4MTkzODAsDQogImh0dHA6Ly9leGFtcGxlLmNvbS9pc19yb290Ijp0cnVlfQ';
const rsa = {
  kty: 'RSA',
  n: 'ofgWCuLjybRlzo0tZWJjNiuSfb4p4fAkd_wWJcyQoTbji9k0l8W26mPddxHmfHQp-Vaw-4qPCJrcS2mJPMEzP1Pt0Bm4d4QlL-yRT-SFd2lZS-pCgNMsD1W_YpRPEwOWvG6b32690r2jZ47soMZo9wGzjb_7OMg0LOL-bSf63kpaSHSXndS5z5rexMdbBYUsLA9e-KXBdQOS-UTo7WTBEMa2R2CapHg665xsmtdVMTBQY4uDZlxvb3qCo5ZwKh9kG4LT6_I5IhlJH7aGhyxXFvUK-DWNmoudF8NAco9_h9iaGNj8q2ethFkMLs91kzk2PAcDTW9gb54h4FRWyuXpoQ',
  e: 'AQAB',
  d: 'Eq5xpGnNCivDflJsRQBXHx1hdR1k6Ulwe2JZD50LpXyWPEAeP88vLNO97IjlA7_GQ5sLKMgvfTeXZx9SE-7YwVol2NXOoAJe46sui395IW_GO-pWJ1O0BkTGoVEn2bKVRUCgu-GjBVaYLU6f3l9kJfFNS3E0QbVdxzubSu3Mkqzjkn439X0M_V51gfpRLI9JYanrC4D4qAdGcopV_0ZHHzQlBjudU2QvXt4ehNYTCBr6XCLQUShb1juUO1ZdiYoFaFQT5Tw8bGUl_x_jTj3ccPDVZFD9pIuhLhBOneufuBiB4cS98l2SR_RQyGWSeWjnczT0QU91p1DhOVRuOopznQ',
  p: '4BzEEOtIpmVdVEZNCqS7baC4crd0pqnRH_5IB3jw3bcxGn6QLvnEtfdUdiYrqBdss1l58BQ3KhooKeQTa9AB0Hw_Py5PJdTJNPY8cQn7ouZ2KKDcmnPGBY5t7yLc1QlQ5xHdwW1VhvKn-nXqhJTBgIPgtldC-KDV5z-y2XDwGUc',
  q: 'uQPEfgmVtjL0Uyyx88GZFF1fOunH3-7cepKmtH4pxhtCoHqpWmT8YAmZxaewHgHAjLYsp1ZSe7zFYHj7C6ul7TjeLQeZD_YwD66t62wDmpe_HlB-TnBA-njbglfIsRLtXlnDzQkv5dTltRJ11BKBBypeeF6689rjcJIDEz9RWdc',
  dp: 'BwKfV3Akq5_MFZDFZCnW-wzl-CCo83WoZvnLQwCTeDv8uzluRSnm71I3QCLdhrqE2e9YkxvuxdBfpT_PI7Yz-FOKnu1R6HsJeDCjn12Sk3vmAktV2zb34MCdy7cpdTh_YVr7tss2u6vneTwrA86rZtu5Mbr1C1XsmvkxHQAdYo0',
  dq: 'h_96-mK1R_7glhsum81dZxjTnYynPbZpHziZjeeHcXYsXaaMwkOlODsWa7I9xXDoRwbKgB719rrmI2oKr6N3Do9U0ajaHF-NKJnwgjMd2w9cjz3_-kyNlxAr2v4IKhGNpmM5iIgOS1VZnOZ68m6_pbLBSp3nssTdlqvd0tIiTHU',
  qi: 'IYd7DHOhrWvxkwPQsRM2tOgrjbcrfvtQJipd-DlcxyVuuM9sQLdgjVk2oy26F0EmpScGLq2MowX7fhd_QJQ3ydy5cY7YIBi87w93IKLEdfnbJtoOPLUW0ITrJReOgo1cq9SbsxYawBgfp_gh6A5603k2-ZQwVK0JKSHuLFkuQ3U',
};
const curve = {
  kty: 'EC',
  crv: 'P-256',
  x: 'f83OJ3D2xF1Bg8vub9tLe1gHMzV76e8Tus9uPHvRVEU',
  y: 'x_FEzRu9m36HLN_tue659LNpXW6pCyStikYjKIWI5a0',
  d: 'jpsQnnGQmL-YBIffH1136cspYG6-0iY7X1fCE9-E9LI',
};
const seals = {
  RS256:
    'cC4hiUPoj9Eetdgtv3hF80EGrhuB__dzERat0XF9g2VtQgr9PJbu3XOiZj5RZmh7AAuHIm4Bh-0Qc_lF5YKt_O8W2Fp5jujGbds9uJdbF9CUAr7t1dnZcAcQjbKBYNX4BAynRFdiuB--f_nZLgrnbyTyWzO75vRK5h6xBArLIARNPvkSjtQBMHlb1L07Qe7K0GarZRmB_eSN9383LcOLn6_dO--xi12jzDwusC-eOkHWEsqtFZESc6BfI7noOPqvhJ1phCnvWh6IeYI2w9QOYEUipUTI8np6LbgGY9Fs98rqVt5AXLIhWkWywlVmtVrBp0igcN_IoypGlUPQGe77Rw',
  ES256: 'DtEhU3ljbEg8L38VWAfUAqOyKAM6-Xx-F4GawxaepmXFCgfTjDxw5djxLa8ISlSApmWQxfKTUJqPP3-Kg6NU1Q',
};
const textOf = (alg: string) =>
  Buffer.from(`${Buffer.from(JSON.stringify({ alg })).toString('base64url')}.${payload}`);

it.each([
  ['RS256', rsa],
  ['ES256', curve],
] as const)('the example of %s is signed by its key, and by no other', (alg, jwk) => {
  const key = JoseUtil.getKey(jwk);
  const text = textOf(alg);
  expect(key.isSigned(alg, text, fromBase64Url(seals[alg]))).toBe(true);
  expect(key.isSigned(alg, Buffer.from('another'), fromBase64Url(seals[alg]))).toBe(false);
  const own = key.sign(alg, text);
  expect(key.isSigned(alg, text, own)).toBe(true);
  // A curve's signature differs each time.
  if (alg === 'RS256') expect(toBase64Url(own)).toBe(seals[alg]);
});

it('signs with a private key that is meant for it', async () => {
  const now = Math.floor(Date.now() / 1_000);
  const claims = { iss: 'joe', aud: 'own', iat: now, exp: now + 60 };
  const { d: _, ...open } = curve;
  const keys = [open, { ...curve, use: 'enc' }, { ...rsa, kid: 'mine' }];
  const token = (await JoseUtil.signJwtWithJwks(keys, claims)) ?? '';
  expect(JoseUtil.parseJwt(token)).toMatchObject({ header: { alg: 'RS256', kid: 'mine' } });
  await JoseUtil.validateJwt(token, rsa, 'joe', 'own');
  const byCurve = (await JoseUtil.signJwtWithJwks([rsa, curve], claims)) ?? '';
  await JoseUtil.validateJwt(byCurve, curve, 'joe', 'own');
  expect(await JoseUtil.signJwtWithJwks([open], claims)).toBeUndefined();

  const [header, told, seal] = (await JoseUtil.generateHMACJwt(claims, 'päss')).split('.');
  const expected = createHmac('sha256', 'päss').update(`${header}.${told}`).digest('base64url');
  expect(seal).toBe(expected);
});

function certificateOf({ privateKey, publicKey }: ReturnType<typeof makeKeys>): string {
  const certificate = forge.pki.createCertificate();
  const open = publicKey.export({ type: 'spki', format: 'pem' });
  certificate.publicKey = forge.pki.publicKeyFromPem(String(open));
  const pem = privateKey.export({ type: 'pkcs1', format: 'pem' });
  certificate.sign(forge.pki.privateKeyFromPem(String(pem)));
  return forge.util.encode64(forge.asn1.toDer(forge.pki.certificateToAsn1(certificate)).getBytes());
}
const makeKeys = () => generateKeyPairSync('rsa', { modulusLength: 2_048 });

it('takes a key that is told by its certificate alone', () => {
  const [owner, stranger] = [makeKeys(), makeKeys()];
  const text = Buffer.from('text');
  const seal = sign('sha256', text, owner.privateKey);
  const isSignedBy = (keys: typeof owner) =>
    JoseUtil.getKey({ kty: 'RSA', x5c: [certificateOf(keys)] }).isSigned('RS256', text, seal);
  expect([isSignedBy(owner), isSignedBy(stranger)]).toEqual([true, false]);
  expect(() => JoseUtil.getKey({ kty: 'RSA' })).toThrow('RSA key missing key material');
  expect(() => JoseUtil.getKey({ kty: 'oct' })).toThrow('Unsupported key type: oct');
});
