import { useCallback, useRef, useState } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { showError } from '@/api';
import { type SheetHandle, useCountdown, useLatest } from '@/common-ui';
import { sendOTPPayment, verifyOTPPayment } from './codeCases';

export const codeLength = 4;
/** In seconds. */
const untilNextCode = 30;

type End = (code?: string) => void;

/** One code at a time: it is sent, typed and verified, and then handed on. */
export function useOneTimeCode() {
  const sheet = useRef<SheetHandle>(null);
  const opening = useRef<End>(undefined);
  const [digits, setDigits] = useState('');
  const [isChecking, setChecking] = useState(false);
  const [isWrong, setWrong] = useState(false);
  const [isSending, setSending] = useState(false);
  const { timer, statusCountdown, handleStart } = useCountdown();
  const isWaiting = statusCountdown === 'STARTING';

  function empty(isRejected = false) {
    setDigits('');
    setChecking(false);
    setWrong(isRejected);
  }

  async function send() {
    setSending(true);
    const outcome = await sendOTPPayment();
    setSending(false);
    if (outcome.kind !== 'accepted') return showError(outcome);
    empty();
    handleStart(untilNextCode);
  }

  function end(code?: string) {
    opening.current?.(code);
    opening.current = undefined;
    sheet.current?.close();
  }

  // The code is for what the screen below shows. A message or a link can put another there.
  const leave = useLatest(() => end());
  useFocusEffect(useCallback(() => leave, [leave]));

  return {
    sheet,
    digits,
    isChecking,
    isWrong,
    isSending,
    secondsLeft: isWaiting ? timer : undefined,
    send,
    close: () => end(),
    /** Gives a verified code; nothing when the member closes the sheet. */
    ask() {
      end();
      empty();
      // The one that was sent a moment ago is still good.
      if (!isWaiting) void send();
      sheet.current?.open();
      return new Promise<string | undefined>((resolve) => (opening.current = resolve));
    },
    async type(text: string) {
      if (isChecking) return;
      const typed = text.replace(/\D/g, '').slice(0, codeLength);
      setDigits(typed);
      setWrong(false);
      if (typed.length < codeLength) return;
      const own = opening.current;
      setChecking(true);
      const outcome = await verifyOTPPayment({ otpCode: typed });
      // Who has closed it meanwhile starts nothing.
      if (!own || own !== opening.current) return;
      if (outcome.kind === 'accepted' && outcome.result) return end(typed);
      empty(outcome.kind === 'accepted' || outcome.kind === 'refused');
      // Nobody knows what became of it, so it isn't the code that is wrong.
      if (outcome.kind === 'unknown') showError(outcome);
    },
  };
}
