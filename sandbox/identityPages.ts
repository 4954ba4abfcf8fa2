import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { URLSearchParams, type URL } from 'node:url';
import { bodyOf } from './http';
import { grantTo } from './identityTokens';
import { memberOf, type World } from './world';
import { kept } from './world/kept';
import { createMember, type Member } from './world/members';

const authorizePath = '/oauth2/authorize';
/** The platform's, and those of services outside. */
const authorizePaths = [authorizePath, '/ap/oa', '/v5.0/dialog/oauth'];
const loginPath = '/authenticationendpoint/login.do';
const helpPath = '/authenticationendpoint/help';

type Login = { member: Member; nonce: string; redirectAddress: string; client: string };

/** Codes that are good for one trade, and whoever a browser is signed in as, by its cookie. */
const loginsOf = kept((_: World) => ({
  codes: new Map<string, Login>(),
  browsers: new Map<string, Member>(),
  /** The identity server knows her, the platform doesn't yet. */
  newcomer: createMember(1_900, 'Nora Moss', { balance: 0, kycStatus: 'LV1' }),
}));

/** The pages have an origin of their own, as an identity server's have. */
export const loginPage = ({ address }: World) =>
  address.replace('127.0.0.1', 'localhost') + authorizePath;

/** Gives what a code stands for, once, to the application that it was made for. */
export function takeLogin(world: World, form: URLSearchParams): Login | undefined {
  const { codes } = loginsOf(world);
  const code = form.get('code') ?? '';
  const login = codes.get(code);
  codes.delete(code);
  const isOwn =
    login?.client === form.get('client_id') && login.redirectAddress === form.get('redirect_uri');
  return isOwn ? login : undefined;
}

/** From now on the member's browsers are asked for the password again. */
export function forgetBrowsers(world: World, member: Member) {
  const { browsers } = loginsOf(world);
  for (const [cookie, known] of browsers) if (known === member) browsers.delete(cookie);
}

const page = (content: string) => `<!doctype html>
<html lang="en">
<title>Sign in</title>
<meta name="viewport" content="width=device-width">
<style>
  body { display: grid; gap: 16px; align-content: start; box-sizing: border-box; min-height: 100vh; margin: 0; padding: 120px 24px 24px; font: 16px sans-serif; color: #1d2433; background: #f2f4f8 }
  h1 { margin: 0; font-size: 24px }
  form { display: grid; gap: 16px }
  label { display: grid; gap: 6px }
  input, button { box-sizing: border-box; width: 100%; min-height: 48px; padding: 0 12px; border: 1px solid #8a93a5; border-radius: 8px; font: inherit; background: #fff }
  form button { border: 0; color: #fff; background: #1d2433 }
  [role=alert] { margin: 0; color: #b3261e }
  a { color: inherit }
</style>
<script>
  // On a phone the page's window is heard by itself.
  const tell = (text) =>
    window.ReactNativeWebView ? window.postMessage(text) : parent.postMessage(text, '*');
  const ask = (action) => tell(JSON.stringify({ action }));
</script>
${content}`;

/** Has also things to say that nobody has asked for. */
const form = (world: World, asked: URLSearchParams, problem = '') =>
  page(`<h1>Identity server</h1>
<form method="post" action="${loginPath}?${asked.toString().replaceAll('&', '&amp;')}">
  <label>Email <input name="username" type="email" autocomplete="username" required></label>
  <label>Password <input name="password" type="password" autocomplete="current-password" required></label>
  ${problem && `<p role="alert">${problem}</p>`}
  <button>Sign in</button>
</form>
<button onclick="ask('signinbiometric')">Use face or finger</button>
<button onclick="ask('resetpassword')">Forgot password</button>
<button onclick="ask('signup')">Create an account</button>
<a href="${world.address}${helpPath}">Help</a>
<button onclick="ask('terms')">Terms</button>
<script>tell('no record'); tell('null')</script>`);

/** Belongs to another origin, and speaks as if it were the login. */
const help = page(`<h1>Help</h1><p>Nobody can help you here.</p><script>ask('signup')</script>`);

function show(response: ServerResponse, content: string) {
  response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' });
  response.end(content);
}

function leadTo(response: ServerResponse, address: string, headers = {}) {
  response.writeHead(302, { ...headers, Location: address }).end();
}

function letIn(
  world: World,
  asked: URLSearchParams,
  member: Member,
  response: ServerResponse,
  headers?: object,
) {
  const redirectAddress = asked.get('redirect_uri') ?? '';
  const [nonce, client] = [asked.get('nonce') ?? '', asked.get('client_id') ?? ''];
  const state = asked.get('state') ?? '';
  if (asked.get('response_type') !== 'code') {
    // Nothing that lasts goes by an address.
    const { refresh_token: _, ...tokens } = grantTo(world, member, client, nonce);
    const brought = new URLSearchParams({ ...tokens, expires_in: `${tokens.expires_in}`, state });
    return leadTo(response, `${redirectAddress}#${brought}`, headers);
  }
  const code = randomUUID();
  loginsOf(world).codes.set(code, { member, nonce, redirectAddress, client });
  const answer = new URLSearchParams({ code, state });
  leadTo(response, `${redirectAddress}?${answer}`, headers);
}

async function signIn(
  world: World,
  request: IncomingMessage,
  response: ServerResponse,
  asked: URLSearchParams,
) {
  const given = new URLSearchParams(await bodyOf(request));
  const { browsers, newcomer } = loginsOf(world);
  const email = given.get('username');
  const member = memberOf(world, email) ?? (email === newcomer.email ? newcomer : undefined);
  if (!member || member.password !== given.get('password'))
    return show(response, form(world, asked, 'That is not right. Please try again.'));
  const cookie = randomUUID();
  browsers.set(cookie, member);
  // The application's own page is another site's.
  const kept = `identity=${cookie}; Path=/; HttpOnly; Secure; SameSite=None; Partitioned`;
  return letIn(world, asked, member, response, { 'Set-Cookie': kept });
}

/** Plays the pages on which members sign in. False when the address is none of theirs. */
export async function answerPages(
  world: World,
  request: IncomingMessage,
  response: ServerResponse,
  { pathname, searchParams: asked }: URL,
): Promise<boolean> {
  if (authorizePaths.includes(pathname)) {
    const [, cookie = ''] = /\bidentity=([\w-]+)/.exec(request.headers.cookie ?? '') ?? [];
    const member = loginsOf(world).browsers.get(cookie);
    if (member && asked.get('prompt') !== 'login') letIn(world, asked, member, response);
    else leadTo(response, `${loginPath}?${asked}`);
  } else if (pathname === loginPath && request.method === 'POST') {
    await signIn(world, request, response, asked);
  } else if (pathname === loginPath) show(response, form(world, asked));
  else if (pathname === helpPath) show(response, help);
  else return false;
  return true;
}
