import { useState } from 'react';
import type { Outcome } from '@/api';
import { type Filters, type PageAsked, useItemsList } from '@/common-ui';

/** A list of packs, and what stands above it: each page brings that along. */
export function usePackList<Item, Head, Asked extends PageAsked>(
  askPage: (asked: Asked) => Promise<Outcome<Head & { items: readonly Item[] }>>,
  filters?: Filters<Asked>,
) {
  const [head, setHead] = useState<Head>();
  const list = useItemsList({
    async ask(asked: Asked) {
      const outcome = await askPage(asked);
      if (outcome.kind === 'accepted') setHead(outcome.result);
      return outcome;
    },
    filters,
    renewOn: ['return'],
  });
  return { list, head };
}
