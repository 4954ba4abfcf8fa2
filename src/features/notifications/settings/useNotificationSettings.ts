import { useRef, useState } from 'react';
import { isOffline, sessionsEnded, showError } from '@/api';
import { useAnotherTry, useAppear, useIsMounted } from '@/common-ui';
import { inTurn } from '@/platform/inTurn';
import {
  changeNotificationSettings,
  every,
  getNotificationSettings,
  type PushSettings,
} from '../notificationCases';

/**
 * One change after the other, also where the page was left between them: two that are under way together may
 * reach the server in any order, and each would send the other's setting as it was.
 */
const turns = inTurn();

/** What the server holds, and a change of it at once. Nothing can be changed before it is known. */
export function useNotificationSettings() {
  const [settings, setSettings] = useState<PushSettings>();
  const [hasFailed, setFailed] = useState(false);
  const isMounted = useIsMounted();
  const changes = useRef(0);

  async function read() {
    const before = changes.current;
    const outcome = await getNotificationSettings();
    // The member may have changed something meanwhile.
    if (outcome.kind === 'accepted' && before === changes.current)
      setSettings(outcome.result ?? every(false));
    return outcome;
  }
  async function load() {
    setFailed(false);
    const outcome = await read();
    if (!isMounted()) return;
    showError(outcome);
    if (outcome.kind !== 'accepted') setFailed(true);
  }
  useAppear(() => {
    if (!settings) void load();
  });
  useAnotherTry(() => hasFailed && load());

  const isOn = !!settings && Object.values(settings).includes(true);
  async function change(known: PushSettings, turned: Partial<PushSettings>) {
    const own = (changes.current += 1);
    const session = sessionsEnded();
    const wanted = { ...known, ...turned };
    setSettings(wanted);
    const outcome = await turns(async () =>
      session === sessionsEnded() ? changeNotificationSettings(turned) : undefined,
    );
    if (!outcome) return;
    showError(outcome);
    if (own !== changes.current) return;
    setSettings(outcome.kind === 'accepted' ? (outcome.result ?? wanted) : known);
    // Whether this one or one before it has been taken after all, only the server can say.
    if (outcome.kind !== 'accepted' && !isOffline()) void read();
  }
  return {
    settings,
    hasFailed,
    load,
    isOn,
    turnAll: () => void (settings && change(settings, every(!isOn))),
    turn: (kind: keyof PushSettings) =>
      void (settings && change(settings, { [kind]: !settings[kind] })),
  };
}
