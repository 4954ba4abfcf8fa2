import { answers, defineCase, NotificationGQL, type Outcome } from '@/api';
import { memberId } from '@/core';
import type { PageAsked } from '@/common-ui';

type Asked = PageAsked & { searchText: string; type: string };

export const getNotificationList = defineCase(
  'notification/getNotificationList',
  NotificationGQL.GetAllNotificationQuery,
  {
    input: (asked: Asked) => ({ fkUser: memberId(), ...asked }),
    takes: ({ result }) => result ?? [],
  },
);
type Accepted<Result> = Result extends { kind: 'accepted'; result: infer Value } ? Value : never;
export type NotificationRecord = Accepted<Awaited<ReturnType<typeof getNotificationList>>>[number];

export const markAsRead = defineCase(
  'notification/markAsRead',
  NotificationGQL.MarkAsReadMutation,
  {
    isBackground: true,
  },
);

export const markAsReadAll = defineCase(
  'notification/markAsReadAll',
  NotificationGQL.MarkAsReadAllMutation,
  { counts: 'first' },
);

/** Which messages the platform sends to the member's phones. */
export type PushSettings = Record<'message' | 'connection' | 'offer' | 'reward', boolean>;

export const every = (isOn: boolean): PushSettings => ({
  message: isOn,
  connection: isOn,
  offer: isOn,
  reward: isOn,
});

type Stored = {
  readonly [Name in 'messages' | 'tradePlim' | 'tradeAccept' | 'reward' | 'offer']?: number | null;
};

/** The first of the records; nothing where there is none, which says nothing of the member's wishes. */
const settingsOf = ({ result }: { readonly result?: readonly Stored[] | null }) => {
  const stored = result?.[0];
  return (
    stored && {
      message: stored.messages === 1,
      connection: stored.tradeAccept === 1 && stored.tradePlim === 1,
      offer: stored.offer === 1,
      reward: stored.reward === 1,
    }
  );
};

export const getNotificationSettings = defineCase(
  'NotificationSettings/getNotificationSettings',
  NotificationGQL.GetSettingPushNotificationQuery,
  { input: () => ({ fkUser: memberId() }), takes: settingsOf },
);

export const setNotificationSettings: (
  wanted: PushSettings,
) => Promise<Outcome<PushSettings | undefined>> = defineCase(
  'NotificationSettings/setNotificationSettings',
  NotificationGQL.SetPushNotificationSetting,
  {
    input: ({ message, connection, offer, reward }: PushSettings) => ({
      fkUser: memberId(),
      messages: Number(message),
      tradeAccept: Number(connection),
      tradePlim: Number(connection),
      offer: Number(offer),
      reward: Number(reward),
    }),
    takes: settingsOf,
  },
);

/** The server takes all of them at once: the others go out as it has them now, set on whichever phone. */
export async function changeNotificationSettings(turned: Partial<PushSettings>) {
  answers.outdate();
  const now = await getNotificationSettings();
  if (now.kind !== 'accepted') return now;
  return setNotificationSettings({ ...(now.result ?? every(false)), ...turned });
}
