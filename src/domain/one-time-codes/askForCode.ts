import { type Outcome, statusCodeOf } from '@/api';
import { report, solveCaptcha } from './captcha';
import type { CaptchaType } from './captchaPage';

export type CaptchaProof = { captcha: string; captchaType: CaptchaType };
type Delivery = { readonly remainingTime?: unknown } | undefined;

/** How asking for a one-time code ended. */
export type CodeAsked =
  /** Where an earlier code is still good, no new one was sent, and the server says so in `message`. */
  | { kind: 'sent' | 'stillValid'; remainingTime: number; message: string }
  /** By the member, who knows why nothing was sent. */
  | { kind: 'givenUp' }
  /** `showError` tells why. */
  | { kind: 'refused'; outcome: Outcome<unknown> };

/** In seconds, as a rule. */
export const untilNextCode = 60;

/** In seconds. A service that tells none means the usual one. */
function timeOf(delivery: Delivery, usual = 0) {
  const time = Number.parseInt(String(delivery?.remainingTime), 10);
  return Number.isNaN(time) ? usual : Math.max(0, time);
}

/** The platform's services name one refusal in several ways. */
const refusals = {
  wantsSimpleCaptcha: ['FALLBACK_RECAPTCHA_V3_TO_V2', '1111066'],
  hasValidCode: ['1111014'],
};

function readRefusal(outcome: Outcome<unknown>) {
  const failure = 'failure' in outcome && 'result' in outcome.failure ? outcome.failure : undefined;
  const { isFallbackRecaptcha, isOtpNotExpired, ...delivery } = (failure?.result ?? {}) as Record<
    string,
    unknown
  >;
  const code = 'failure' in outcome && 'code' in outcome.failure ? outcome.failure.code : undefined;
  const names = [statusCodeOf(outcome), code].map(String);
  const isOneOf = (known: string[]) => names.some((name) => known.includes(name));
  return {
    wantsSimpleCaptcha: isFallbackRecaptcha === true || isOneOf(refusals.wantsSimpleCaptcha),
    hasValidCode: isOtpNotExpired === true || isOneOf(refusals.hasValidCode),
    remainingTime: timeOf(delivery),
  };
}

/** The same for a code that is sent without a captcha. */
export function codeAsked(outcome: Outcome<unknown>, usualTime = untilNextCode): CodeAsked {
  if (outcome.kind === 'accepted')
    return {
      kind: 'sent',
      remainingTime: timeOf(outcome.result as Delivery, usualTime),
      message: '',
    };
  return outcome.kind === 'notSent' || outcome.kind === 'overtaken'
    ? { kind: 'givenUp' }
    : { kind: 'refused', outcome };
}

type Deliver = (proof: CaptchaProof) => Promise<Outcome<Delivery>>;
type Count = (type: CaptchaType, action: string) => void;

const count: Count = (type, action) => report('action', type, { action });

/** A server may go on wanting the second version, which can pass without a task that ends the tries. */
const mostSimpleTries = 2;

/** By the version that may set the member a task. */
function askAgain(deliver: Deliver, counts: Count, simpleTries: number) {
  counts('SIMPLE', 'Fallback Recaptcha V2');
  return ask(deliver, counts, simpleTries);
}

async function ask(deliver: Deliver, counts: Count, simpleTries = 0): Promise<CodeAsked> {
  const captchaType: CaptchaType = simpleTries ? 'SIMPLE' : 'ADVANCED';
  counts(captchaType, 'on request Recaptcha');
  const solved = await solveCaptcha({ type: captchaType });
  if (solved.kind === 'refused' && !simpleTries) return askAgain(deliver, counts, 1);
  if (solved.kind === 'refused') return { kind: 'refused', outcome: solved };
  if (solved.kind !== 'accepted' || !solved.result) return { kind: 'givenUp' };
  counts(captchaType, 'request Recaptcha Success');

  const outcome = await deliver({ captcha: solved.result, captchaType });
  if (outcome.kind === 'accepted')
    return { kind: 'sent', remainingTime: timeOf(outcome.result), message: '' };
  if (outcome.kind === 'notSent' || outcome.kind === 'overtaken') return { kind: 'givenUp' };
  const { wantsSimpleCaptcha, hasValidCode, remainingTime } = readRefusal(outcome);
  if (wantsSimpleCaptcha && simpleTries < mostSimpleTries)
    return askAgain(deliver, counts, simpleTries + 1);
  if (!hasValidCode) return { kind: 'refused', outcome };
  const message = 'message' in outcome.failure ? (outcome.failure.message ?? '') : '';
  return { kind: 'stillValid', remainingTime, message: String(message) };
}

/**
 * Has a one-time code sent, once a person has proved to be one. `deliver` runs the operation that sends it.
 *
 *   const asked = await askForCode((proof) => deliverOtp({ email, ...proof }));
 */
export const askForCode = (deliver: Deliver) => ask(deliver, count);

/** The same where its steps are not counted. */
export const askUncounted = (deliver: Deliver) => ask(deliver, () => undefined);
