import { useEffect, useRef, useState } from 'react';
import { showError } from '@/api';
import { useLatest, useRenewal } from '@/common-ui';
import {
  addConnectionWithPlim,
  disconnectWithPlim,
  getConnectionStatusWithPlim,
} from './connectionCases';
import type { GroupingProps } from './Grouping';
import { offerGroups } from './offerGroups';
import type { Person } from './person';

type Status = { of: Person['fkUser']; isConnected: boolean; idLinqos: number };

/** How the member stands with a person, and the way to change it. */
export function useConnection(person: Person | undefined, onDisconnected?: () => void) {
  const [known, setKnown] = useState<Status>();
  const [isChanging, setChanging] = useState(false);
  /** Whom the member is putting into groups. */
  const [grouped, setGrouped] = useState<Person>();
  const offer = useRef<() => void>(undefined);
  useEffect(() => () => offer.current?.(), []);
  const id = person?.fkUser;
  // Of somebody else, it says nothing about this one.
  const status = known && known.of === id ? known : undefined;

  /** The newest that was asked or done. What was asked before it comes too late. */
  const newest = useRef<object>(undefined);
  function learn(next: Status) {
    newest.current = undefined;
    setKnown(next);
  }
  const ask = useLatest(async () => {
    const question = {};
    newest.current = question;
    if (!person) return;
    const outcome = await getConnectionStatusWithPlim(person);
    if (newest.current !== question) return;
    if (outcome.kind === 'accepted') learn({ of: id, ...outcome.result });
    else if (!status) learn({ of: id, isConnected: false, idLinqos: -1 });
  });
  useEffect(() => void ask(), [id, ask]);
  useRenewal(['refreshConnectionList'], ask);

  async function connect(to: Person) {
    setChanging(true);
    const outcome = await addConnectionWithPlim(to);
    setChanging(false);
    if (outcome.kind !== 'accepted') return showError(outcome);
    learn({ of: to.fkUser, isConnected: true, idLinqos: outcome.result });
    offer.current = offerGroups(() => setGrouped(to));
  }
  async function disconnect({ of, idLinqos }: Status) {
    offer.current?.();
    setChanging(true);
    const outcome = await disconnectWithPlim({ idLinqos });
    setChanging(false);
    if (outcome.kind !== 'accepted') return showError(outcome);
    learn({ of, isConnected: false, idLinqos: -1 });
    onDisconnected?.();
  }
  return {
    isConnected: !!status?.isConnected,
    isBusy: !status || isChanging,
    isChanging,
    toggle() {
      if (status && person) void (status.isConnected ? disconnect(status) : connect(person));
    },
    /** For a `Grouping` beside whatever connects the two. */
    grouping: {
      person: grouped,
      onDismiss: () => setGrouped(undefined),
    } satisfies GroupingProps,
  };
}
