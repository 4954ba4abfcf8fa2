import type { DateRange } from '@/common-ui';
import { latestMonths, type Period } from '@/domain/transactions/periods';
import type {
  TransactionCategoryItem,
  TransactionStatusWanted,
} from '@/domain/transactions/records';
import { translate } from './texts';

/** What the history is narrowed to, beside its card. */
export type TransactionFilter = {
  /** One of the server's; its first stands for all, as does none. */
  category?: TransactionCategoryItem;
  status?: TransactionStatusWanted;
  time: TimeOption;
};

/** A range is chosen by its days, everything else as it is. */
export type TimeOption = { title: string; period: Period; isCustom?: boolean };

const anyTime = (): TimeOption => ({ title: translate('transactionCategory.all'), period: {} });

export const noFilter = (): TransactionFilter => ({ time: anyTime() });

const all = 'All';

/** What a list is narrowed to, each in a word; "All" where it isn't. */
export class FilterTransaction {
  paymentMethod = all;
  category = all;
  time = all;
  status = all;

  /** Whatever isn't given counts as not narrowed. */
  update({ paymentMethod, category, time, status }: Partial<Record<keyof Words, string>>) {
    this.paymentMethod = paymentMethod || all;
    this.category = category || all;
    this.time = time || all;
    this.status = status || all;
  }
  toJson = (): Words => {
    const { paymentMethod, category, time, status } = this;
    return { paymentMethod, category, time, status };
  };
}
type Words = Pick<FilterTransaction, 'paymentMethod' | 'category' | 'time' | 'status'>;

/** All, the latest six months by name, and a range of the member's own. */
export const timeOptions = (): TimeOption[] => [
  anyTime(),
  ...latestMonths(6).map(({ title, ...period }) => ({ title, period })),
  { title: translate('custom'), period: {}, isCustom: true },
];

export const isNarrowed = ({ category, status, time }: TransactionFilter): boolean =>
  !!category?.type || !!status || time.period.from !== undefined || time.period.to !== undefined;

export const periodOf = ({ startDate, endDate }: DateRange): Period => ({
  from: startDate?.getTime(),
  to: endDate?.getTime(),
});

export const rangeOf = ({ from, to }: Period): DateRange => ({
  startDate: from === undefined ? undefined : new Date(from),
  endDate: to === undefined ? undefined : new Date(to),
});

/** What is wrong with a range; nothing when it can be asked for. */
export function faultOf({ from, to }: Period): string {
  if (from === undefined && to === undefined) return translate('transaction.errEmptyRanges');
  return (from ?? 0) > (to ?? Infinity) ? translate('transaction.errToGreaterFrom') : '';
}
