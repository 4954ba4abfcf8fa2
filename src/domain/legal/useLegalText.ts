import { useRef, useState } from 'react';
import { showError } from '@/api';
import type { SheetHandle } from '@/common-ui';
import { type LegalText, legalTexts } from './legalCases';

/** The one text that the member has asked for last; `LegalSheet` draws it. */
export function useLegalText() {
  const sheet = useRef<SheetHandle>(null);
  const [shown, setShown] = useState<{ kind: LegalText; text?: string | null }>();
  const newest = useRef(0);
  return {
    sheet,
    shown,
    async open(kind: LegalText) {
      const asked = ++newest.current;
      setShown({ kind });
      sheet.current?.open();
      const outcome = await legalTexts[kind]();
      if (asked !== newest.current) return;
      if (outcome.kind === 'accepted') return setShown({ kind, text: outcome.result ?? '' });
      // Nobody agrees to a text that isn't there.
      sheet.current?.close();
      showError(outcome);
    },
  };
}
