import { keyValueStore } from '@/platform/key-value';
import type { PermissionFacility, PermissionName, PermissionStatus, Statuses } from './types';

type Questions = Pick<PermissionFacility, 'check' | 'request' | 'subscribe'>;

const grantOf = (name: PermissionName) => `granted-${name}`;
const isGrant = (status: PermissionStatus) => status === 'granted' || status === 'limited';

/** Remembers what was granted, which a system may take back by itself. */
const remembering = ({ check, request, subscribe }: Questions): Questions => ({
  subscribe,
  async check(name) {
    const status = await check(name);
    if (isGrant(status)) keyValueStore.set(grantOf(name), true);
    return status;
  },
  async request(name, rationale) {
    const answer = await request(name, rationale);
    keyValueStore.set(grantOf(name), isGrant(answer));
    return answer;
  },
});

/** The same two questions for several permissions. */
const several = ({ check, request, subscribe }: Questions): PermissionFacility => ({
  subscribe,
  wasGranted: (name) => !!keyValueStore.getBoolean(grantOf(name)),
  check,
  async checkMany<Name extends PermissionName>(...names: Name[]) {
    const found = await Promise.all(names.map(async (name) => [name, await check(name)]));
    return Object.fromEntries(found) as Statuses<Name>;
  },
  request,
  // One after the other: the system shows one question at a time.
  async requestMany<Name extends PermissionName>(...names: Name[]) {
    const answers: Partial<Statuses<PermissionName>> = {};
    for (const name of names) answers[name] = await request(name);
    return answers as Statuses<Name>;
  },
});

export const permissionsBy = (questions: Questions) => several(remembering(questions));
