import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CountryCode } from '@/core';
import { useLatest } from '../../hooks/useLatest';
import type { NativeField } from '../text-input-base';
import { localPart, readEntry } from './entry';
import { useCountries } from './useCountries';

export type PhoneNumberHandlers = {
  /** Hears of the local number's digits. */
  onChangeText?: (digits: string) => void;
  /** Hears of the calling code and the digits together; "" without digits. */
  onChangeFormattedText?: (number: string) => void;
  onChangeCountry?: (country: CountryCode) => void;
};

type Given = PhoneNumberHandlers & {
  defaultCode: string;
  value?: string;
  enablePickCallingCode: boolean;
  firstUpdateChangeCountry: boolean;
  getField: (field: NativeField | null) => void;
};

export function usePhoneNumber({
  defaultCode,
  value,
  enablePickCallingCode,
  firstUpdateChangeCountry,
  getField,
  onChangeText,
  onChangeFormattedText,
  onChangeCountry,
}: Given) {
  const countries = useCountries();
  const [startCode] = useState(defaultCode.toLowerCase());
  const [picked, setPicked] = useState<CountryCode>();
  const [isPicking, setPicking] = useState(false);
  const field = useRef<NativeField>(null);
  const comesBack = useRef(false);

  const start = countries.find(({ alpha2Code }) => alpha2Code?.toLowerCase() === startCode);
  const country = picked ?? start;
  const tellsStart = firstUpdateChangeCountry && !picked && !!start;
  const tellStart = useEffectEvent(() => start && onChangeCountry?.(start));
  useEffect(() => {
    if (tellsStart) tellStart();
  }, [tellsStart, start?.id, start?.callingCodes]);

  // After a choice, the number is what comes next. What lay under the sheet is free a moment later.
  useEffect(() => {
    if (isPicking || !comesBack.current) return;
    comesBack.current = false;
    setTimeout(() => field.current?.focus());
  }, [isPicking]);

  return {
    country,
    number: localPart(value, country),
    attach: useLatest((drawn: NativeField | null) => {
      field.current = drawn;
      getField(drawn);
    }),

    enter(text: string) {
      const entry = readEntry(text, country, enablePickCallingCode ? countries : []);
      // A number stays with the calling code that it was reported with, whatever countries come later.
      setPicked(entry.country);
      if (entry.country && entry.country !== country) onChangeCountry?.(entry.country);
      const { digits } = entry;
      onChangeText?.(digits);
      const isWhole = !digits || digits.startsWith('+');
      onChangeFormattedText?.(isWhole ? digits : `${entry.country?.callingCodes ?? ''}${digits}`);
    },

    isPicking,
    openPicker: () => setPicking(true),
    pick(chosen: CountryCode) {
      onChangeText?.('');
      onChangeCountry?.(chosen);
      setPicked(chosen);
      comesBack.current = true;
    },
    onPickerClosed: () => setPicking(false),
  };
}
