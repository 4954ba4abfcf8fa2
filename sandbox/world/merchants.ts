import type { Member } from './members';
import { Refusal } from './refusal';

export type Merchant = Readonly<{
  fkUser: number;
  idPlims: number;
  name: string;
  category: string;
  city: string;
  /** 17 characters: what its own code says. */
  paymentCode: string;
  /** 5 characters: what the code at its till says. */
  terminalCode: string;
  terminalId: string;
  discountPercent: number;
  cashbackPercent: number;
  takesPoints: boolean;
  /** Sells only to members whose identity is verified. */
  needsVerification: boolean;
  latitude: number;
  longitude: number;
  miles: number;
  stars: number;
}>;

type Row = [string, string, string, string, string, number, number, boolean, boolean];
const rows: Row[] = [
  ['Harbour Coffee', 'Cafe', 'Nassau', 'HARBOURCOFFEE0001', 'HC001', 0, 2, true, false],
  ['Island Pharmacy', 'Pharmacy', 'Nassau', 'ISLANDPHARMACY001', 'IP001', 10, 0, false, false],
  ['Bay Jewellers', 'Jewellery', 'Nassau', 'BAYJEWELLERS00001', 'BJ001', 0, 5, true, true],
  ['Conch Kitchen', 'Restaurant', 'Freeport', 'CONCHKITCHEN00001', 'CK001', 7.5, 1, true, false],
  ['Palm Grocers', 'Groceries', 'Freeport', 'PALMGROCERS000001', 'PG001', 0, 0, false, false],
  ['Blue Hole Divers', 'Sports', 'Andros Town', 'BLUEHOLEDIVERS001', 'BD001', 5, 3, true, false],
];

export const merchants: readonly Merchant[] = rows.map((row, index) => {
  const [name, category, city, paymentCode, terminalCode, ...rules] = row;
  const [discountPercent, cashbackPercent, takesPoints, needsVerification] = rules;
  return {
    fkUser: 2001 + index,
    idPlims: 9001 + index,
    name,
    category,
    city,
    paymentCode,
    terminalCode,
    terminalId: `terminal-${2001 + index}`,
    discountPercent,
    cashbackPercent,
    takesPoints,
    needsVerification,
    latitude: 25.06 + index * 0.07,
    longitude: -77.35 - index * 0.11,
    miles: 0.4 + index * 1.3,
    stars: 5 - (index % 3) / 2,
  };
});

export function merchantById(id: unknown): Merchant {
  const merchant = merchants.find(({ fkUser }) => fkUser === Number(id));
  if (!merchant) throw new Refusal('merchant_not_found', 'There is no such merchant.');
  return merchant;
}

/** Most of what a merchant shows goes by their member card. */
export function merchantByCard(idPlims: unknown): Merchant {
  const merchant = merchants.find((known) => known.idPlims === Number(idPlims));
  return merchant ?? merchantById(undefined);
}

/** The merchant behind a code that the member scanned or typed. */
export function merchantBehind(
  member: Member,
  kind: 'paymentCode' | 'terminalCode',
  code: unknown,
): Merchant {
  const wanted = String(code).trim().toUpperCase();
  const merchant = merchants.find((known) => known[kind] === wanted);
  if (!merchant) throw new Refusal('qr_code_invalid', 'Nobody is paid with this code.');
  if (merchant.needsVerification && member.kycStatus !== 'APPROVED_VERIFIED')
    throw new Refusal('kyc_lv2_required');
  return merchant;
}
