import { AppConfig, GRECAPTCHA_NOT_FOUND } from '@/core';
import { channel } from '@/platform/script-page';

/** As the server names the two versions: the third asks nothing of the member, the second may. */
export const ECaptchaType = { SIMPLE: 'SIMPLE', ADVANCED: 'ADVANCED' } as const;
export type CaptchaType = keyof typeof ECaptchaType;

/** In milliseconds. The third version asks nothing of anybody, so it answers soon or not at all. */
export const longestWait = 20_000;

const inScript = (value: string) => JSON.stringify(value).replace(/</g, '\\u003c');
const inMarkup = (value: string) => value.replace(/[&"<>]/g, (sign) => `&#${sign.codePointAt(0)};`);

const scriptAddress = (host: string, query: Record<string, string>) =>
  `${AppConfig.RECAPTCHA_SCRIPT_URL || `https://${host}/recaptcha/api.js`}?${new URLSearchParams(query)}`;

const page = (head: string, body: string) => `<!doctype html>
<html lang="en"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body { height: 100%; margin: 0; background: transparent }</style>
${channel}${head}</head><body>${body}</body></html>`;

/** Tells {type: "READY" | "VERIFY" | "ERROR", token?, error?}. */
const advancedPage = (siteKey: string, action: string) =>
  page(
    `<script>
function send(record) { tell(JSON.stringify(record)); }
function fail(error) {
  send({ type: 'ERROR', error: (error && error.message) || 'reCAPTCHA execution failed' });
}
function start() {
  if (!window.grecaptcha)
    return fail({ message: 'reCAPTCHA not initialized. Check site key or API script.' });
  // A site key that is no longer good is thrown.
  try { grecaptcha.ready(execute); } catch (error) { fail(error); }
}
function execute() {
  send({ type: 'READY' });
  try {
    grecaptcha.execute(${inScript(siteKey)}, { action: ${inScript(action)} }).then(function (token) {
      send({ type: 'VERIFY', token: token });
    }, fail);
  } catch (error) { fail(error); }
}
</script>
<script src="${inMarkup(scriptAddress('www.google.com', { render: siteKey }))}" onload="start()" onerror="start()"></script>`,
    '',
  );

/** Tells the token, or one of "cancel", "expired", "error" and GRECAPTCHA_NOT_FOUND. */
const simplePage = (siteKey: string) =>
  page(
    `<script>
function say(text) { return function () { tell(text); }; }
// Only the script has so long: a member at a task has no limit.
var late = setTimeout(say('error'), ${longestWait});
function start() {
  clearTimeout(late);
  try {
    grecaptcha.execute(grecaptcha.render('captcha', {
      sitekey: ${inScript(siteKey)}, size: 'invisible', callback: tell,
      'expired-callback': say('expired'), 'error-callback': say('error'),
    }));
  } catch (error) { tell('error'); }
}
document.addEventListener('click', function (event) {
  if (!event.target.closest('#captcha')) tell('cancel');
});
</script>`,
    `<div id="captcha"></div>
<script src="${inMarkup(scriptAddress('www.recaptcha.net', { onload: 'start', render: 'explicit', hl: 'en' }))}"
  onerror="tell('${GRECAPTCHA_NOT_FOUND}')" async defer></script>`,
  );

export const captchaPage = (type: CaptchaType, siteKey: string) =>
  type === 'ADVANCED' ? advancedPage(siteKey, 'submit') : simplePage(siteKey);

type CaptchaWord =
  | { kind: 'solved'; token: string }
  | { kind: 'closed' | 'missing' | 'loading' }
  /** `why` is what the page says of it, where it does. */
  | { kind: 'failed'; why?: string };

const simpleWords: Record<string, CaptchaWord> = {
  '': { kind: 'failed' },
  error: { kind: 'failed' },
  expired: { kind: 'failed' },
  cancel: { kind: 'closed' },
  [GRECAPTCHA_NOT_FOUND]: { kind: 'missing' },
};

/** What a message of the page means. */
export function readCaptcha(type: CaptchaType, message: string): CaptchaWord {
  if (type === 'SIMPLE') return simpleWords[message] ?? { kind: 'solved', token: message };
  try {
    const word = JSON.parse(message) as { type?: string; token?: unknown; error?: unknown };
    if (word.type === 'READY') return { kind: 'loading' };
    if (word.type === 'VERIFY' && typeof word.token === 'string' && word.token)
      return { kind: 'solved', token: word.token };
    if (word.type === 'VERIFY') return { kind: 'failed', why: 'token empty' };
    if (word.type === 'ERROR')
      return { kind: 'failed', why: `Error after getToken: ${String(word.error)}` };
  } catch {
    // Not one of the page's own.
  }
  return { kind: 'failed' };
}
