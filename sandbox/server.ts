import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { URL } from 'node:url';
import { changeMember, createControl } from './control';
import { answerGraphQL } from './graphql';
import { bodyOf, letPagesAsk, send } from './http';
import { answerIdentity } from './identityServer';
import { modulesIn } from './modules';
import { paths } from './paths';
import { drawPicture } from './pictures';
import { createSite } from './staticFiles';
import { createWorld, memberOf, type World } from './world';
import { outboxOf } from './world/codes';
import { ledgerOf } from './world/ledger';
import { profileOf } from './world/profile';
import { hearPushes } from './world/pushes';
import { openSession, sessionRecord } from './world/sessions';

type Options = {
  port?: number;
  /** A folder with the built application, served from the same address. */
  site?: string;
  /** How far away it is: each answer leaves that much later. */
  delayMs?: number;
};

/** Up to so many milliseconds, at random, answers come later than they could: `LATE_MS=400 npm test`. */
const lateMs = Number(process.env.LATE_MS ?? 0);

/** Signs a member in, as the application keeps it. */
function signIn(world: World, email: string, deviceToken?: string) {
  const member = memberOf(world, email);
  if (!member) throw new Error(`The sandbox has no member "${email}"`);
  const loginInformation = sessionRecord(
    Object.assign(openSession(world, member), { deviceToken }),
  );
  const { idUsers, userId, fkPlim } = member;
  const ids = { idUsers, userId, fkPlim, merchantId: 0, sessionID: loginInformation.sessionID };
  return { loginInformation, accountInfo: { ...profileOf(member), ...ids } };
}

/** Every video is the same one. */
const serveVideo = createSite(join(__dirname, '../src/common-ui/media'));

// Whatever lies there takes part.
modulesIn('features');

/** Plays the platform's servers on loopback. Everything it knows is in memory. */
export async function startSandbox({ port = 0, site, delayMs = 0 }: Options = {}) {
  const server = createServer();
  // A test that is busy for seconds would find its connection closed.
  server.keepAliveTimeout = 0;
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(port, '127.0.0.1', resolve);
  });
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  let control = createControl();
  const serveSite = site ? createSite(site) : undefined;
  let world = createWorld(address);
  /** Answers that come late, until they have left. A chat's may wait for news for ever. */
  const late = new Set<Promise<void>>();

  function follow(response: ServerResponse) {
    const left = new Promise<void>((resolve) => response.once('close', resolve));
    late.add(left);
    void left.then(() => late.delete(left));
  }

  /** Tests and people steer the sandbox below /control; control.ts tells what they may send. */
  async function steer(request: IncomingMessage, { pathname, searchParams }: URL) {
    if (pathname === '/control/requests') return control.requests(searchParams.get('operation'));
    if (pathname === '/control/ledger') return ledgerOf(world);
    if (pathname === '/control/outbox') return outboxOf(world);
    const asked = JSON.parse((await bodyOf(request)) || '{}');
    if (pathname === '/control/session') return signIn(world, asked.email, asked.deviceToken);
    if (pathname === '/control/member') changeMember(world, asked);
    else if (pathname === '/control/reset') {
      control.holds.end();
      control = createControl();
      world = createWorld(address);
      // The next test's application would take them for its own.
      while (late.size) await Promise.all(late);
    } else if (pathname === '/control') control.change(asked);
    else if (pathname === '/control/asked') await control.holds.asked(asked.heldAs);
    else if (pathname === '/control/release') await control.holds.release(asked.heldAs);
    else throw new Error(`The sandbox has no control "${pathname}"`);
    return {};
  }

  async function answer(request: IncomingMessage, response: ServerResponse) {
    // What a test has left under way is answered as that test had it, and takes no answer of the next one's.
    const asked = { world, control };
    if (delayMs) await setTimeout(delayMs);
    letPagesAsk(request, response);
    if (request.method === 'OPTIONS') return response.writeHead(204).end();
    const url = new URL(request.url ?? '/', address);
    const { pathname } = url;
    if (lateMs && pathname === '/graphql') follow(response);
    if (lateMs && !pathname.startsWith('/control')) await setTimeout(Math.random() * lateMs);
    if (pathname === '/graphql') return answerGraphQL(asked, request, response);
    if (pathname === '/control/pushes')
      return hearPushes(url.searchParams.get('device') ?? '', response);
    if (pathname.startsWith('/control')) return send(response, 200, await steer(request, url));
    if (pathname.startsWith('/pictures/')) {
      const { type, body } = drawPicture(url);
      response.writeHead(200, { 'Content-Type': type, 'Cache-Control': 'max-age=3600' });
      return response.end(body);
    }
    if (pathname.startsWith('/videos/')) return serveVideo('/sample.mp4', response);
    const answerPath = paths.get(pathname.split('/')[1] ?? '');
    if (answerPath) return answerPath({ ...asked, request, response, url });
    if (await answerIdentity(asked.world, request, response, url)) return;
    if (serveSite) return serveSite(pathname, response);
    return send(response, 404, {});
  }

  server.on('request', (request, response) => {
    answer(request, response).catch((error: Error) => {
      if (response.headersSent) response.destroy();
      else send(response, 400, { errors: [{ message: error.message }] });
    });
  });
  return {
    address,
    async stop() {
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}
