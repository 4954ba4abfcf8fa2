import { send } from '../http';
import type { Input } from '../operations';
import { paths } from '../paths';
import type { World } from '../world';
import { kept } from '../world/kept';
import { Refusal } from '../world/refusal';

/** Tokens that are good for one request, each with its kind. */
const captchasOf = kept((_: World) => new Map<string, string>());

/** Speaks as the vendor's script does, and asks the sandbox what becomes of each check. */
const script = `(function () {
  var own = document.currentScript.src;
  var asked = new URL(own).searchParams;
  function solve(kind, key) {
    var address = new URL('/captcha/token?kind=' + kind + '&key=' + encodeURIComponent(key), own);
    return fetch(address).then(function (answer) { return answer.json(); });
  }
  function draw(done) {
    var task = document.createElement('div');
    task.style = 'position:fixed;inset:0;display:flex;align-items:center;justify-content:center;background:#0006';
    task.innerHTML = '<button style="font:18px system-ui;padding:24px 32px;border:0;border-radius:12px;background:#fff">I am a person</button>';
    task.firstChild.onclick = function (event) { event.stopPropagation(); task.remove(); done(); };
    document.body.append(task);
  }
  var widget;
  window.grecaptcha = {
    ready: function (run) { setTimeout(run, 0); },
    render: function (place, options) { widget = options; return 0; },
    execute: function (key, options) {
      if (options) return solve('ADVANCED', key).then(function (answer) {
        if (!answer.token) throw new Error(answer.error);
        return answer.token;
      });
      solve('SIMPLE', widget.sitekey).then(function (answer) {
        if (!answer.token) return widget['error-callback']();
        if (answer.task) draw(function () { widget.callback(answer.token); });
        else widget.callback(answer.token);
      });
    },
  };
  var onload = asked.get('onload');
  if (onload) setTimeout(function () { window[onload](); }, 0);
})();`;

/**
 * Tests change the next checks like operations: `captchaScript` with a status has no script;
 * `captchaADVANCED` and `captchaSIMPLE` fail with `{ error }`, and the latter sets a task with `{ task: true }`.
 */
paths.set('captcha', async ({ world, control, url, response }) => {
  // The page that asks has an origin of its own.
  response.setHeader('Access-Control-Allow-Origin', '*');
  if (url.pathname === '/captcha/api.js') {
    const { status } = control.next('captchaScript');
    response.writeHead(status ?? 200, { 'Content-Type': 'text/javascript' });
    return response.end(status ? '' : script);
  }
  const kind = url.searchParams.get('kind') === 'SIMPLE' ? 'SIMPLE' : 'ADVANCED';
  const { answer, delayMs } = control.next(`captcha${kind}`);
  if (delayMs) await new Promise((resolve) => setTimeout(resolve, delayMs));
  if (answer?.error) return send(response, 200, answer);
  const token = `captcha-${world.nextId()}`;
  captchasOf(world).set(token, kind);
  return send(response, 200, { token, ...answer });
});

/** Lets a request through that brings a fresh token of the kind that it names. */
export function takeCaptcha(world: World, { captcha, captchaType }: Input) {
  const kind = captchasOf(world).get(String(captcha));
  captchasOf(world).delete(String(captcha));
  if (!kind || kind !== captchaType)
    throw new Refusal('FALLBACK_RECAPTCHA_V3_TO_V2', 'Please prove that you are a person.', {
      code: '1111066',
      result: { isFallbackRecaptcha: true },
    });
}
