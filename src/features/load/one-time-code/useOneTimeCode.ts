import { useCallback, useRef } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import type { Outcome } from '@/api';
import { type SheetHandle, useLatest } from '@/common-ui';
import { codeAsked } from '@/domain/one-time-codes/askForCode';
import { steadyNow } from '@/platform/clock';
import { sendOTPPayment, verifyOTPPayment } from './codeCases';

/** In seconds. */
const untilNextCode = 30;
const wrongCode = { kind: 'refused', failure: { statusCode: 'OTP_CODE_INVALID' } } as const;

type End = (code?: string) => void;

/** One code at a time: it is sent, typed and verified, and then handed on. */
export function useOneTimeCode() {
  const sheet = useRef<SheetHandle>(null);
  const opening = useRef<End>(undefined);
  const nextCodeAt = useRef(0);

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
    close: () => end(),
    /** Gives a verified code; nothing when the member closes the sheet. */
    ask() {
      end();
      sheet.current?.open();
      return new Promise<string | undefined>((resolve) => (opening.current = resolve));
    },
    /** In seconds; the code that was sent a moment ago is still good. Nothing where another is due. */
    timeLeft: () => Math.max(0, Math.ceil((nextCodeAt.current - steadyNow()) / 1_000)) || undefined,
    async send() {
      const asked = codeAsked(await sendOTPPayment(), untilNextCode);
      if (asked.kind === 'sent') nextCodeAt.current = steadyNow() + untilNextCode * 1_000;
      return asked;
    },
    async check(otpCode: string): Promise<Outcome<unknown>> {
      const own = opening.current;
      const outcome = await verifyOTPPayment({ otpCode });
      // It is spent, also where its load fails: the next one needs another.
      if (outcome.kind === 'accepted' && outcome.result) nextCodeAt.current = 0;
      // Who has closed it meanwhile starts nothing.
      if (!own || own !== opening.current) return { kind: 'overtaken' };
      if (outcome.kind === 'refused') return wrongCode;
      // An answer that only says that it has come says nothing against the code, which stays.
      if (outcome.kind === 'accepted' && !outcome.result) return { kind: 'overtaken' };
      if (outcome.kind === 'accepted') end(otpCode);
      return outcome;
    },
  };
}
