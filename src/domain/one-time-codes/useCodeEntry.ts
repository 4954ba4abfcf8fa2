import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getInlineMessage, type Outcome, showError } from '@/api';
import { PopupManager } from '@/core';
import { sayOnColor, useCountdown, useIsMounted, useLatest, useWhenInFront } from '@/common-ui';
import type { CodeAsked } from './askForCode';
import { translate } from './texts';

type CodeEntryOptions<Result> = {
  /** How many digits it has: 6 when left out. */
  length?: number;
  /** Seconds until another code can be had. Nothing where the first one is still to be sent. */
  remainingTime: number | undefined;
  /** Asks whether it is the code that was sent. A failure is told here. */
  check: (code: string) => Promise<Outcome<Result>>;
  /** Goes on after the right one, once the member is there, unless they have left for good. */
  onRight?: (result: Result, code: string) => unknown;
  /** Has another code sent. */
  send: () => Promise<CodeAsked>;
  /**
   * What asking for another one does before its time: it sends one all the same, or says that it is too
   * early. Nobody can ask before when left out.
   */
  early?: 'sends' | 'waits';
  /**
   * Where an earlier code is still good, the countdown goes on from the time that is left of it. Else it stays
   * as it is, and so does the offer of another one.
   */
  countsEarlierCode?: boolean;
  /** Tells what is wrong in toasts, for the tenant's coloured ground. */
  isOnColor?: boolean;
};

/** The refusals that only say that the code is wrong. Newer services tell it in words of their own. */
const wrongCodes = {
  1111012: undefined,
  OTP_CODE_INVALID: 'standard022',
  OTP_CODE_EXPIRED: 'standard034',
} as const;

function problemOf(outcome: Outcome<unknown>): string | undefined {
  if (outcome.kind !== 'refused' || !('statusCode' in outcome.failure)) return undefined;
  const { statusCode, code, message, result } = outcome.failure;
  const name = [statusCode, code].map(String).find((given) => given in wrongCodes);
  const isInvalid = (result as { isOtpInvalid?: boolean } | null | undefined)?.isOtpInvalid;
  if (!name && !isInvalid) return undefined;
  const own = name && wrongCodes[name as unknown as keyof typeof wrongCodes];
  return own ? getInlineMessage(own) : message || getInlineMessage('standard022');
}

/**
 * A one-time code while it is typed, pasted or filled in: the last digit has it checked, and once it is
 * judged, the places are empty for the next one. `CodeEntry` draws it.
 */
export function useCodeEntry<Result>({
  length = 6,
  remainingTime,
  isOnColor,
  early,
  ...way
}: CodeEntryOptions<Result>) {
  const [digits, setDigits] = useState('');
  const [isChecking, setChecking] = useState(false);
  const [isSending, setSending] = useState(false);
  /** What is wrong with the code, and why no other one was sent. */
  const [messages, setMessages] = useState<{ code?: string; sending?: string }>({});
  const { timer, statusCountdown, handleStart } = useCountdown();
  const isMounted = useIsMounted();
  const whenInFront = useWhenInFront();
  /** A phone may report at once, and twice, what it fills in. */
  const isAtWork = useRef(false);
  const isAsking = useRef(false);
  /** Who has had the right code is told nothing more of another one. */
  const isRight = useRef(false);

  function tell(next: typeof messages) {
    const text = next.code || next.sending;
    if (isOnColor && text) sayOnColor(text);
    else setMessages(next);
  }

  const isBusy = () => isAsking.current || isAtWork.current;
  const send = useLatest(async () => {
    if (isBusy()) return;
    isAsking.current = true;
    isRight.current = false;
    setSending(true);
    setMessages({});
    const asked = await way.send();
    isAsking.current = false;
    if (!isMounted()) return;
    setSending(false);
    if (asked.kind === 'sent' || (asked.kind === 'stillValid' && way.countsEarlierCode))
      handleStart(asked.remainingTime);
    // Without a first code there is none to wait for.
    else if (statusCountdown === 'UNAVAILABLE') handleStart(0);
    if (isRight.current) return;
    if (asked.kind === 'stillValid')
      tell({ sending: asked.message || translate('codeEntry.stillValid') });
    if (asked.kind === 'refused') showError(asked.outcome, { useServerMessage: true });
  });
  const start = useEffectEvent(() => {
    if (remainingTime === undefined) void send();
    else handleStart(remainingTime);
  });
  useEffect(() => start(), [remainingTime]);

  const isEarly = statusCountdown === 'STARTING';
  return {
    length,
    isOnColor,
    digits,
    isChecking,
    isSending,
    messages,
    hasCode: statusCountdown !== 'UNAVAILABLE',
    /** Nothing when another code can be had. */
    secondsLeft: isEarly ? timer : undefined,
    canAsk: statusCountdown === 'END' || (isEarly && !!early),
    type: useLatest(async (text: string) => {
      if (isAtWork.current) return;
      const given = text.replace(/\D/g, '');
      // What is pasted behind a few typed digits is the whole code.
      const isPasted = given.startsWith(digits) && given.length >= digits.length + length;
      const typed = given.slice(isPasted ? digits.length : 0).slice(0, length);
      setDigits(typed);
      if (isOnColor) sayOnColor();
      if (messages.code) setMessages({ sending: messages.sending });
      if (typed.length < length) return;
      isAtWork.current = true;
      setChecking(true);
      const outcome = await way.check(typed);
      isRight.current = outcome.kind === 'accepted';
      if (isMounted() && outcome.kind === 'accepted') {
        await new Promise<void>((goOn) => whenInFront(goOn));
        await way.onRight?.(outcome.result, typed);
      }
      isAtWork.current = false;
      if (!isMounted()) return;
      setChecking(false);
      // Nobody has judged it.
      if (outcome.kind === 'overtaken') return;
      setDigits('');
      if (outcome.kind === 'unknown') {
        // The code may be spent, so another one can be asked for at once.
        handleStart(0);
        PopupManager.instance?.show({ message: translate('codeEntry.unconfirmed') });
        return;
      }
      const problem = problemOf(outcome);
      if (problem) tell({ code: problem });
      else showError(outcome, { useServerMessage: true });
    }),
    askAgain() {
      if (isBusy()) return;
      if (isEarly && early === 'waits') tell({ sending: getInlineMessage('standard033') });
      else void send();
    },
  };
}
