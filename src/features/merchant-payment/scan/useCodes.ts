import { useRef } from 'react';
import { useNavigation } from '@react-navigation/native';
import { NavigationService, useRouteParams } from '@/core';
import { useChosenCard } from '@/domain/cards/chosenCards';
import { type CodeReading, readCode } from './readCode';

/** Goes where codes lead. Only the newest one counts, and only while its screen is in front. */
export function useCodes() {
  const asked = useRouteParams<'scanQRCode'>();
  const sourceCard = useChosenCard('sourceCard', asked.sourceCard);
  const navigation = useNavigation();
  const newest = useRef(0);

  return {
    /** Tells what became of the code; nothing when that comes too late. */
    async follow(code: string): Promise<CodeReading | undefined> {
      const own = (newest.current += 1);
      const reading = await readCode(code, { ...asked, sourceCard });
      if (own !== newest.current || !navigation.isFocused()) return undefined;
      if (reading.kind === 'leads') NavigationService.navigate(reading.to.opens, reading.to.params);
      return reading;
    },
    /** The member no longer wants it. */
    forget: () => void (newest.current += 1),
  };
}
