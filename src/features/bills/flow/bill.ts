import type { Selected } from '@/api/registry';
import type { biller } from '@/api/registries/records/bills';

/** Whoever is paid. Home's services know less of him than the list of billers. */
export type Biller = Partial<Selected<typeof biller>>;

/** What there is to read about a bill, in its order. The keys name the rows in tests. */
export type Facts = Record<
  string,
  { name: string; value?: string | number | null; isAmount?: boolean }
>;

/** By which the platform tells the billers who have a way of their own. */
export const categories = {
  cable: 'cable-bahamas',
  court: 'court-pay',
  mobile: 'aliv',
  power: 'power-limited',
} as const;

export type BillKind = 'generic' | keyof typeof categories;

/** What a biller is paid for, told alike for all of them. */
export type Bill = {
  kind: BillKind;
  biller: Biller;
  /** What the member knows it by: an account, a case, the number on the bill. */
  number: string;
  /** What names it to the server. */
  order: { orderNumber: string; locationNumber?: string | number; caseNumber?: string };
  /** Whose account it is, or what the order is for. */
  name?: string;
  facts: Facts;
  /** Everything that the biller tells of its customer. */
  customer?: Facts;
  /** The most that a payment may carry; nothing where only the biller knows what is owed. */
  due?: number;
  /** All that is owed, where that can be more. */
  owed?: number;
  /** Whether all that is due is offered at first, or nothing less is taken. */
  start?: 'full' | 'fixed';
};

/** What the member wants to pay of it. */
export type BillPayment = { bill: Bill; amount: number; memo: string };
