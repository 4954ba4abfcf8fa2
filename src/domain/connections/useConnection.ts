import { useEffect, useRef, useState } from 'react';
import { onConnected, showError } from '@/api';
import { toastSuccess, useIsMounted, useLatest, useRenewal } from '@/common-ui';
import {
  addConnectionWithPlim,
  disconnectWithPlim,
  getConnectionStatusWithPlim,
} from './connectionCases';
import { leaveGroups } from './groupCases';
import type { GroupingProps } from './Grouping';
import { offerGroups } from './offerGroups';
import type { Person } from './person';
import { translate } from './texts';

type Status = { of: Person['fkUser']; isConnected: boolean; idLinqos: number };

/** How the member stands with a person, and the way to change it. */
export function useConnection(person: Person | undefined, onDisconnected?: () => void) {
  const [known, setKnown] = useState<Status>();
  const [isChanging, setChanging] = useState(false);
  /** Whom the member is putting into groups. */
  const [grouped, setGrouped] = useState<Person>();
  const offer = useRef<() => void>(undefined);
  const isMounted = useIsMounted();
  useEffect(() => () => offer.current?.(), []);
  const id = person?.fkUser;
  // Of somebody else, it says nothing about this one.
  const status = known && known.of === id ? known : undefined;

  /** The newest that was asked or done. What was asked before it comes too late. */
  const newest = useRef<object>(undefined);
  const learn = useLatest((next: Status) => {
    // The member may have gone on to somebody else.
    if (next.of !== id) return;
    newest.current = undefined;
    setKnown(next);
  });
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
  useEffect(() => onConnected(() => void ask()), [ask]);
  useRenewal(['refreshConnectionList'], ask);

  /** A change whose answer was lost may have been made. */
  function fail(outcome: Parameters<typeof showError>[0]) {
    showError(outcome);
    void ask();
  }

  async function connect(to: Person) {
    setChanging(true);
    const outcome = await addConnectionWithPlim(to);
    setChanging(false);
    if (outcome.kind !== 'accepted') return fail(outcome);
    learn({ of: to.fkUser, isConnected: true, idLinqos: outcome.result });
    if (isMounted()) offer.current = offerGroups(() => setGrouped(to));
    else toastSuccess(translate('myConnection.connectSuccessful'));
  }
  async function disconnect(from: Person, { of, idLinqos }: Status) {
    offer.current?.();
    setChanging(true);
    const outcome = await disconnectWithPlim({ idLinqos });
    setChanging(false);
    if (outcome.kind !== 'accepted') return fail(outcome);
    learn({ of, isConnected: false, idLinqos: -1 });
    void leaveGroups(from);
    onDisconnected?.();
  }
  return {
    isConnected: !!status?.isConnected,
    isBusy: !status || isChanging,
    isChanging,
    toggle() {
      if (status && person)
        void (status.isConnected ? disconnect(person, status) : connect(person));
    },
    /** For a `Grouping` beside whatever connects the two. */
    grouping: {
      person: grouped,
      onDismiss: () => setGrouped(undefined),
    } satisfies GroupingProps,
  };
}
