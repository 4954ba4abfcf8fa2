import { useState } from 'react';
import type { DateRange } from '@/common-ui';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { faultOf, noFilter, periodOf, type TimeOption, type TransactionFilter } from './filter';

export type FilterSheetProps = {
  cards: CardRecord[];
  /** What the history shows: the sheet starts with it each time. */
  cardToken: string;
  filter: TransactionFilter;
  onApply: (cardToken: string, filter: TransactionFilter) => void;
};

/** Choices that count once they are applied. */
export function useFilterSheet({ cards, cardToken, filter, onApply }: FilterSheetProps) {
  const shown = { cardToken, filter, fault: '' };
  const [draft, setDraft] = useState(shown);
  const narrowed = (last: typeof shown, change: Partial<TransactionFilter>) => ({
    ...last,
    fault: '',
    filter: { ...last.filter, ...change },
  });
  const narrow = (change: Partial<TransactionFilter>) => setDraft((last) => narrowed(last, change));

  return {
    ...draft,
    restart: () => setDraft(shown),
    chooseCard: (wanted: string) => setDraft((last) => ({ ...last, cardToken: wanted })),
    narrow,
    /** One that is chosen already keeps its days. */
    chooseTime: (time: TimeOption) =>
      setDraft((last) => (last.filter.time.title === time.title ? last : narrowed(last, { time }))),
    chooseRange(time: TimeOption, range: DateRange) {
      narrow({ time: { ...time, period: periodOf(range) } });
    },
    clear: () =>
      setDraft({ cardToken: cards[0]?.tokenValue ?? cardToken, filter: noFilter(), fault: '' }),
    /** Tells whether it could be. */
    apply(): boolean {
      const { time } = draft.filter;
      const fault = time.isCustom ? faultOf(time.period) : '';
      if (fault) setDraft({ ...draft, fault });
      else onApply(draft.cardToken, draft.filter);
      return !fault;
    },
  };
}
