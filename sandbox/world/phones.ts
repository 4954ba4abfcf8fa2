import type { World } from '.';

/** A tenant's members have phones of its country: the calling code, and how their numbers begin. */
const atHome = { country: 'BS', code: '1', start: '242555' };
const elsewhere: Partial<Record<string, typeof atHome>> = {
  qwvapp: { country: 'CO', code: '57', start: '300555' },
  1007: { country: 'GY', code: '592', start: '600' },
};
const numbering = (tenant: string) => elsewhere[tenant] ?? atHome;

/** The phone whose number ends in these four digits. */
export function phoneIn(tenant: string, end: number | string): string {
  const { code, start } = numbering(tenant);
  return `+${code}${start}${end}`;
}

/** As a member's record tells it. */
export function phoneCountryOf(phone: string) {
  const others = Object.values(elsewhere).map((numbers) => numbers!);
  const { country, code } = others.find((known) => phone.startsWith(`+${known.code}`)) ?? atHome;
  return { alpha2Code: country, callingCodes: `+${code}` };
}

export function isPhoneIn(tenant: string, phone: unknown): boolean {
  const { code, start } = numbering(tenant);
  return new RegExp(`^\\+${code}\\d{${start.length + 4}}$`).test(String(phone));
}

/** Another tenant's application asks: its members are at home there. */
export function serveTenant(world: World, tenant: string) {
  if (tenant === world.tenant) return;
  for (const member of world.members)
    if (member.phoneNumber === phoneIn(world.tenant, member.idUsers))
      member.phoneNumber = phoneIn(tenant, member.idUsers);
  world.tenant = tenant;
}
