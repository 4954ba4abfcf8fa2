import { useState } from 'react';
import { showError } from '@/api';
import { useAppear } from '@/common-ui';
import {
  getNotificationSettings,
  type PushSettings,
  setNotificationSettings,
} from '../notificationCases';

const every = (isOn: boolean): PushSettings => ({
  message: isOn,
  connection: isOn,
  offer: isOn,
  reward: isOn,
});

/**
 * What the server holds, and a change of it at once. Nothing can be changed before it is known, since every
 * change sends all of it.
 */
export function useNotificationSettings() {
  const [settings, setSettings] = useState<PushSettings>();
  const [hasFailed, setFailed] = useState(false);
  async function load() {
    setFailed(false);
    const outcome = await getNotificationSettings();
    showError(outcome);
    if (outcome.kind === 'accepted') setSettings(outcome.result ?? every(false));
    else setFailed(true);
  }
  useAppear(() => {
    if (!settings) void load();
  });

  const isOn = !!settings && Object.values(settings).includes(true);
  async function change(wanted: PushSettings) {
    setSettings(wanted);
    const outcome = await setNotificationSettings(wanted);
    if (outcome.kind === 'overtaken') return;
    showError(outcome);
    if (outcome.kind === 'accepted') setSettings(outcome.result ?? wanted);
    else setSettings(settings);
  }
  return {
    settings,
    hasFailed,
    load,
    isOn,
    turnAll: () => void (settings && change(every(!isOn))),
    turn: (kind: keyof PushSettings) =>
      void (settings && change({ ...settings, [kind]: !settings[kind] })),
  };
}
