import { useState } from 'react';
import { useSelector } from 'react-redux';
import { authSelectors } from '@/core';
import { type PageAsked, useItemsList, useSearch } from '@/common-ui';
import { personOf } from '@/domain/recipients/recipient';
import { Found, searchRecipients } from '@/domain/recipients/recipientCases';

type Search = PageAsked & Parameters<typeof searchRecipients>[0];

async function askPeople(asked: Search) {
  const outcome = await searchRecipients(asked);
  return outcome.kind === 'accepted'
    ? { ...outcome, result: outcome.result.map(personOf) }
    : outcome;
}

/** People and businesses by name, of the kind that is wanted and around the member's place. */
export function useFind() {
  const [kind, setKind] = useState<Found>(Found.all);
  const place = useSelector(authSelectors.getLastLocation);
  const { keyword, row } = useSearch();
  const list = useItemsList({
    ask: askPeople,
    filters: {
      plimName: keyword.trim(),
      filter: kind,
      latitude: String(place?.lat ?? 0),
      longitude: String(place?.lng ?? 0),
    },
  });
  function searchAll() {
    row.setTextInput('');
    row.onSearch('');
  }
  return {
    list,
    row: { ...row, onCancel: searchAll },
    place,
    kind,
    /** Another kind is another search, which starts without a word. */
    chooseKind(next: Found) {
      searchAll();
      setKind(next);
    },
  };
}
