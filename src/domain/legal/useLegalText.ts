import { useEffect, useRef, useState } from 'react';
import { fetchCode, sayOnColor, type SheetHandle } from '@/common-ui';
import { inTime } from '@/platform/inTime';
import { type LegalText, legalTexts } from './legalCases';

/** In milliseconds. Somebody who wants to join is given the text that is here after that. */
const patience = 5_000;

/** The one text that the member has asked for last; `LegalSheet` draws it. */
export function useLegalText() {
  const sheet = useRef<SheetHandle>(null);
  const [shown, setShown] = useState<{ kind: LegalText; text?: string; isOurs?: boolean }>();
  const [ours, setOurs] = useState<Record<LegalText, string>>();
  const newest = useRef(0);
  // A browser has to have them before the connection is gone.
  useEffect(
    () =>
      fetchCode(
        () => import('tenant-documents'),
        (code) => setOurs(code.default),
      ),
    [],
  );
  return {
    sheet,
    shown: shown && { ...shown, text: shown.isOurs ? ours?.[shown.kind] : shown.text },
    async open(kind: LegalText) {
      const asked = ++newest.current;
      setShown({ kind });
      // What is wrong with the form would cover the text.
      sayOnColor();
      sheet.current?.open();
      const outcome = await inTime(legalTexts[kind](), patience, () => undefined);
      if (asked !== newest.current) return;
      const text = outcome?.kind === 'accepted' ? outcome.result : undefined;
      setShown(text ? { kind, text } : { kind, isOurs: true });
    },
  };
}
