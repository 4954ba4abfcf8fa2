import { useEffect, useState } from 'react';
import { showError } from '@/api';
import { toastSuccess } from '@/common-ui/toast';
import {
  addConnectionWithPlim,
  disconnectWithPlim,
  getConnectionStatusWithPlim,
} from './connectionCases';
import type { Person } from './person';
import { translate } from './texts';

type Status = { of: Person; isConnected: boolean; idLinqos: number };

/** How the member stands with a person, and the way to change it. */
export function useConnection(person: Person | undefined, onDisconnected?: () => void) {
  const [known, setKnown] = useState<Status>();
  const [isChanging, setChanging] = useState(false);
  // Of somebody else, it says nothing about this one.
  const status = known?.of === person ? known : undefined;

  useEffect(() => {
    if (!person) return undefined;
    let isCurrent = true;
    void getConnectionStatusWithPlim(person).then((outcome) => {
      const found =
        outcome.kind === 'accepted' ? outcome.result : { isConnected: false, idLinqos: -1 };
      if (isCurrent) setKnown({ of: person, ...found });
    });
    return () => {
      isCurrent = false;
    };
  }, [person]);

  async function connect(to: Person) {
    setChanging(true);
    const outcome = await addConnectionWithPlim(to);
    setChanging(false);
    if (outcome.kind !== 'accepted') return showError(outcome);
    setKnown({ of: to, isConnected: true, idLinqos: outcome.result });
    toastSuccess(translate('myConnection.connectSuccessful'));
  }
  async function disconnect({ of, idLinqos }: Status) {
    setChanging(true);
    const outcome = await disconnectWithPlim({ idLinqos });
    setChanging(false);
    if (outcome.kind !== 'accepted') return showError(outcome);
    setKnown({ of, isConnected: false, idLinqos: -1 });
    onDisconnected?.();
  }
  return {
    isConnected: !!status?.isConnected,
    isBusy: !status || isChanging,
    toggle: () => status && void (status.isConnected ? disconnect(status) : connect(status.of)),
  };
}
