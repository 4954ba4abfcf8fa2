import { generateKeyPairSync } from 'node:crypto';
import { request } from 'node:http';
import { createSecureServer, type Http2ServerRequest, type Http2ServerResponse } from 'node:http2';
import type { AddressInfo, Socket } from 'node:net';
import { buffer } from 'node:stream/consumers';
import forge from 'node-forge';
import { test } from './journey';

/** For a server on this machine, which no browser is asked to trust. */
function selfSigned() {
  const keys = { type: 'pkcs1', format: 'pem' } as const;
  const { publicKey, privateKey: key } = generateKeyPairSync('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: keys,
    privateKeyEncoding: keys,
  });
  const cert = forge.pki.createCertificate();
  cert.publicKey = forge.pki.publicKeyFromPem(publicKey);
  cert.serialNumber = '01';
  cert.validity.notAfter = new Date(Date.now() + 86_400_000);
  cert.setSubject([{ name: 'commonName', value: 'localhost' }]);
  cert.setIssuer(cert.subject.attributes);
  cert.sign(forge.pki.privateKeyFromPem(key), forge.md.sha256.create());
  return { key, cert: forge.pki.certificateToPem(cert) };
}

/**
 * Stands between a browser and the platform, and speaks as the platform's own servers do. Once told, it loses the
 * next answer to an operation together with the connection.
 */
async function breakingLine(platform: string) {
  const sockets = new Map<number | undefined, Socket>();
  let lost: string | undefined;

  async function pass(asked: Http2ServerRequest, answer: Http2ServerResponse) {
    const body = await buffer(asked);
    const isLost = !!lost && body.includes(`{ ${lost}`);
    if (isLost) lost = undefined;
    const headers = Object.entries(asked.headers).filter(([name]) => !name.startsWith(':'));
    const { method, url, stream } = asked;
    request(platform + url, { method, headers: Object.fromEntries(headers) }, (answered) => {
      if (isLost) {
        sockets.get(stream.session?.socket.remotePort)?.destroy();
        return;
      }
      const { connection, 'keep-alive': _, 'transfer-encoding': __, ...rest } = answered.headers;
      answer.writeHead(answered.statusCode ?? 502, rest);
      answered.pipe(answer);
    }).end(body);
  }
  const server = createSecureServer(selfSigned(), (asked, answer) => void pass(asked, answer));
  server.on('connection', (socket: Socket) => sockets.set(socket.remotePort, socket));
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return {
    address: `https://127.0.0.1:${(server.address() as AddressInfo).port}`,
    loseNext: (operation: string) => void (lost = operation),
    stop() {
      sockets.forEach((socket) => socket.destroy());
      server.close();
    },
  };
}

/** A journey over such a line, which loses an answer when `line.loseNext` says so. */
export const testOfLoss = test.extend<{ line: Awaited<ReturnType<typeof breakingLine>> }>({
  line: async ({ server }, give) => {
    const line = await breakingLine(server.address);
    await give(line);
    line.stop();
  },
  baseURL: async ({ line }, give) => give(line.address),
  ignoreHTTPSErrors: true,
});
