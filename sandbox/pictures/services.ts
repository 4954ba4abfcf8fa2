import { installed } from './installed';
import { svg } from './scenes';
import { colorOf } from './tenants';

/** Of the set that the application's icons come from. */
const glyphs: Partial<Record<string, string>> = {
  'top-up': 'mobile_arrow_down',
  'phone-plan': 'sim_card',
  aliv: 'cell_tower',
  'pay-bill': 'receipt_long',
  'power-limited': 'bolt',
  'cable-bahamas': 'live_tv',
  'court-pay': 'gavel',
  shopping: 'local_mall',
  'gift-card': 'redeem',
  'linqo-zub': 'storefront',
  'invite-friend': 'person_add',
  'commission-simulator': 'calculate',
  quorra: 'volunteer_activism',
  food: 'restaurant',
  ride: 'local_taxi',
  ticket: 'confirmation_number',
  'best-deals': 'sell',
};

/** A service's glyph in the tenant's colour, as the application draws "More". */
export function service(provider: string, tenant: string) {
  const file = `@material-symbols/svg-400/rounded/${glyphs[provider] ?? 'apps'}-fill.svg`;
  const [, path = ''] = / d="([^"]+)"/.exec(installed(file)) ?? [];
  const fill = `fill="${colorOf(tenant)}"`;
  return svg(
    66,
    66,
    `<circle cx="33" cy="33" r="33" ${fill} fill-opacity=".08"/>
<path ${fill} transform="translate(17 49) scale(.03333)" d="${path}"/>`,
  );
}
