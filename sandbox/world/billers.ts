import type { World } from '.';
import { kept } from './kept';
import { Refusal } from './refusal';

export type Biller = { norvaneId: number; profileId: string; name: string; category?: string };

type Row = [name: string, category?: string];
const rows: Row[] = [
  ['Reef Cable', 'cable-bahamas'],
  ['Harbour Court', 'court-pay'],
  ['Reef Mobile', 'aliv'],
  ['Island Power', 'power-limited'],
  ...[
    'Bay Street Insurance',
    'Blue Water Supply',
    'Coconut Grove Homes',
    'City Parking',
    'Coral Gas',
    'Eastern Roads Toll',
    'Fern Hill School',
    'Grand Harbour Marina',
    'Grove Water',
    'Island Clinic',
    'Island Day Care',
    'Lighthouse Loans',
    'Nassau Music School',
    'Northern Ferry',
    'Ocean Health Insurance',
    'Palm Property Tax',
    'Pelican Telecom',
    'Pine Ridge Academy',
    'Sunrise Power',
    'Town Rent',
  ].map((name): Row => [name]),
];

export const billers: readonly Biller[] = rows
  .map(([name, category], index) => ({
    norvaneId: 3001 + index,
    profileId: `biller-${3001 + index}`,
    name,
    category,
  }))
  .sort((one, other) => one.name.localeCompare(other.name));

/** What somebody owes a biller, in cents. */
export type Account = {
  category: string;
  number: string;
  /** A case has several orders, and a customer of the power company several locations. */
  under?: string;
  holder: string;
  due: number;
  isCutOff?: boolean;
  /** The biller's systems are down when this one is asked for. */
  isSilent?: boolean;
};

/** Ann's, mostly. */
export const accountsOf = kept((_: World): Account[] => [
  { category: 'cable-bahamas', number: '100200', holder: 'Ann Rolle', due: 4_500 },
  { category: 'cable-bahamas', number: '100300', holder: 'Ann Rolle', due: 8_250, isCutOff: true },
  { category: 'cable-bahamas', number: '100400', holder: '', due: 0, isSilent: true },
  { category: 'court-pay', number: '7001', under: '123456/1234', holder: 'Fine', due: 15_000 },
  { category: 'court-pay', number: '7002', under: '123456/1234', holder: 'Court Fees', due: 6_000 },
  { category: 'aliv', number: '5550100', holder: 'Ann Rolle', due: 3_275 },
  { category: 'power-limited', number: '12345', under: '7', holder: 'Ann Rolle', due: 12_000 },
]);

/** The platform passes on what a biller says, or that he says nothing. */
export function accountOf(world: World, category: string, number: unknown, under?: unknown) {
  const account = accountsOf(world).find(
    (known) =>
      known.category === category &&
      known.number === String(number) &&
      (under === undefined || known.under === String(under)),
  );
  if (!account)
    throw new Refusal(category === 'aliv' ? 'aliv_not_found' : 'invalid_account_number');
  if (account.isSilent)
    throw new Refusal('biller_unavailable', 'The biller does not answer. Please try again later.');
  return account;
}
