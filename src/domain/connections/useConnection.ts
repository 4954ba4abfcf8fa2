import { useEffect, useEffectEvent, useState } from 'react';
import { showError } from '@/api';
import { toastSuccess } from '@/common-ui/toast';
import {
  addConnectionWithPlim,
  disconnectWithPlim,
  getConnectionStatusWithPlim,
} from './connectionCases';
import type { Person } from './person';
import { translate } from './texts';

type Status = { of: Person['fkUser']; isConnected: boolean; idLinqos: number };

/** How the member stands with a person, and the way to change it. */
export function useConnection(person: Person | undefined, onDisconnected?: () => void) {
  const [known, setKnown] = useState<Status>();
  const [isChanging, setChanging] = useState(false);
  const id = person?.fkUser;
  // Of somebody else, it says nothing about this one.
  const status = known && known.of === id ? known : undefined;

  const ask = useEffectEvent(() => person && getConnectionStatusWithPlim(person));
  useEffect(() => {
    let isCurrent = true;
    void ask()?.then((outcome) => {
      const found =
        outcome.kind === 'accepted' ? outcome.result : { isConnected: false, idLinqos: -1 };
      if (isCurrent) setKnown({ of: id, ...found });
    });
    return () => {
      isCurrent = false;
    };
  }, [id]);

  async function connect(to: Person) {
    setChanging(true);
    const outcome = await addConnectionWithPlim(to);
    setChanging(false);
    if (outcome.kind !== 'accepted') return showError(outcome);
    setKnown({ of: to.fkUser, isConnected: true, idLinqos: outcome.result });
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
    isChanging,
    toggle() {
      if (status && person) void (status.isConnected ? disconnect(status) : connect(person));
    },
  };
}
