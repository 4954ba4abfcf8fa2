import { createServer, request } from 'node:http';
import type { AddressInfo } from 'node:net';
import { test } from './journey';

/**
 * Serves the application from in front of the sandbox, while a journey changes what is there: what a journey answers
 * by itself reaches no cache.
 */
async function changingHost(sandbox: string) {
  const host = {
    address: '',
    has: (_path: string) => true,
    /** What it says of a file that it lacks. With 200, browsers take its page for the file. */
    status: 404,
    changePage: (page: string) => page,
    stop() {
      server.closeAllConnections();
      server.close();
    },
  };
  const server = createServer(async (asked, answer) => {
    const { url = '/', method, headers } = asked;
    if (!host.has(url)) {
      const kept = { 'Content-Type': 'text/html', 'Cache-Control': 'max-age=31536000' };
      answer.writeHead(host.status, kept).end('<!doctype html><title>Wallet</title>');
    } else if (url === '/') {
      const page = await (await fetch(sandbox)).text();
      answer.end(host.changePage(page));
    } else
      asked.pipe(
        request(sandbox + url.replace('-new-', '-'), { method, headers }, (answered) => {
          answer.writeHead(answered.statusCode ?? 502, answered.headers);
          answered.pipe(answer);
        }),
      );
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  host.address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  return host;
}

/** A journey to such a host, whose files may be missing for a while. */
export const testOfHost = test.extend<{ host: Awaited<ReturnType<typeof changingHost>> }>({
  host: async ({ server }, give) => {
    const host = await changingHost(server.address);
    await give(host);
    host.stop();
  },
  baseURL: async ({ host }, give) => give(host.address),
});
