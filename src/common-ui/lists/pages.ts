import isDeepEqual from 'fast-deep-equal';
import { answers, type Failure, isOffline, type Outcome } from '@/api';

/** What a list is being loaded for, if it is. */
export const EGetItemsListStatus = {
  Idle: 0,
  LoadingMore: 1,
  /** The member pulled it. */
  ManualRefreshing: 2,
  /** The screen asked by itself: when it was opened, or for a new search. */
  BackgroundRefreshing: 3,
} as const;
export type ItemsListStatus = (typeof EGetItemsListStatus)[keyof typeof EGetItemsListStatus];

/** As registries give it. */
type Figure = string | number | boolean | null | undefined;

/** A page's items, with the totals of those servers that tell them. */
export type Page<Item> =
  readonly Item[] | { items: readonly Item[]; totalItems?: Figure; totalPages?: Figure };

export type PageAsked = { pageIndex: number; pageSize: number };

/** Asks the server for a page: a use case that takes one from its answer. */
export type AskPage<Item, Asked> = (asked: Asked) => Promise<Outcome<Page<Item>>>;

/** What a use case's page holds. */
export type ItemOf<Case extends (...given: never) => Promise<unknown>> =
  Extract<Awaited<ReturnType<Case>>, { kind: 'accepted' }> extends {
    result: readonly (infer Item)[];
  }
    ? Item
    : never;

/** The search and the filters. Pages have 10 items unless something else is said here. */
export type Filters<Asked> = Omit<Asked, keyof PageAsked> & { pageSize?: number };

export type PagedList<Item> = {
  items: Item[];
  /** A page has arrived. */
  firstLoaded: boolean;
  pagination: PageAsked & {
    /** -1 when there is none. */
    nextPageIndex: number;
    /** 0 when the server doesn't tell. */
    totalItems: number;
    totalPages: number;
  };
  /** Of the last loading, if it failed. */
  error?: Failure;
  /** What the last loading was for, if no page came of it. */
  failed?: ItemsListStatus;
  status: ItemsListStatus;
  /** The newest request, while it is under way. The answer to any older one comes too late. */
  request?: number;
  /** What the items are found with. */
  filters: { pageSize?: number };
  /** The place of each page's first item, that of the page to come included. */
  begins: number[];
};

const emptyList: PagedList<never> = {
  items: [],
  firstLoaded: false,
  pagination: { pageIndex: -1, nextPageIndex: -1, totalItems: 0, totalPages: 0, pageSize: 0 },
  status: EGetItemsListStatus.Idle,
  filters: {},
  begins: [0],
};
export const noItems = <Item>(): PagedList<Item> => emptyList;

/** Where a list is kept. */
export type ListHolder<Item> = {
  get(): PagedList<Item>;
  set(list: PagedList<Item>): void;
  subscribe(listener: () => void): () => void;
};

/** Some of the platform's records tell its clock, which makes no other record of one. */
const withoutClock = (item: unknown) =>
  typeof item === 'object' ? { ...item, timeServer: undefined } : item;
const isSame = (one: unknown) => (other: unknown) =>
  isDeepEqual(withoutClock(one), withoutClock(other));

function withPage<Item>(list: PagedList<Item>, answer: Page<Item>, asked: PageAsked) {
  const page = 'items' in answer ? answer : { items: answer };
  const { pageIndex, pageSize } = asked;
  const known = list.items.slice(0, list.begins[pageIndex - 1]);
  const isNew = page.items.some((item) => !known.some(isSame(item)));
  const totalPages = Number(page.totalPages ?? NaN);
  // Whatever a server says, it has come to its end when it repeats itself.
  const hasNext =
    isNew && (Number.isNaN(totalPages) ? page.items.length >= pageSize : totalPages > pageIndex);
  const items = isNew ? [...known, ...page.items] : known;
  return {
    items,
    begins: [...list.begins.slice(0, pageIndex), items.length],
    firstLoaded: true,
    pagination: {
      pageIndex,
      pageSize,
      nextPageIndex: hasNext ? pageIndex + 1 : -1,
      totalItems: Number(page.totalItems) || 0,
      totalPages: totalPages || 0,
    },
    error: undefined,
    failed: undefined,
  };
}

/**
 * The page that goes on from what is shown. Where items were removed, that is the last one again: the
 * others have moved up into it.
 */
const nextPage = ({ begins, items }: PagedList<unknown>) =>
  begins.filter((begin) => begin <= items.length).length;

const { Idle, LoadingMore, ManualRefreshing } = EGetItemsListStatus;
const notSent = { kind: 'notSent', reason: 'offline' } as const;

type LoadOptions = { pageIndex: number; status: ItemsListStatus; isKnown?: boolean };

/** Whether a lost connection is nothing to tell: what is known stays usable without, or the member knows. */
function isQuiet(list: PagedList<unknown>, { status, isKnown }: LoadOptions): boolean {
  if (status === ManualRefreshing) return false;
  // The member asks for a page that had failed.
  if (status === LoadingMore) return list.failed !== LoadingMore;
  return list.firstLoaded || !!isKnown || !!list.failed;
}

let requests = 0;

async function load<Item, Asked>(
  holder: ListHolder<Item>,
  ask: AskPage<Item, Asked>,
  filters: { pageSize?: number },
  options: LoadOptions,
): Promise<Outcome<unknown>> {
  const { pageIndex, status } = options;
  const request = (requests += 1);
  const asked = { ...filters, pageSize: filters.pageSize ?? 10, pageIndex };
  const before = holder.get();
  const staysQuiet = isQuiet(before, options);
  if (staysQuiet && isOffline()) {
    holder.set({ ...before, request: undefined, status: Idle, failed: status });
    return notSent;
  }
  holder.set({ ...before, request, status });
  const outcome = await ask(asked as Asked).catch((failure: Error): Outcome<Page<Item>> => ({
    kind: 'refused',
    failure,
  }));

  const list = holder.get();
  if (list.request !== request) return { kind: 'overtaken' };
  if (outcome.kind === 'accepted' && list.items !== before.items) {
    // An item was changed meanwhile, which this answer may not know.
    return load(holder, ask, filters, {
      ...options,
      pageIndex: pageIndex === 1 ? 1 : nextPage(list),
    });
  }
  const ended = { ...list, request: undefined, status: Idle };
  if (outcome.kind === 'accepted')
    holder.set({ ...ended, ...withPage(list, outcome.result, asked) });
  else {
    const error = 'failure' in outcome ? outcome.failure : undefined;
    holder.set({ ...ended, error, failed: status });
    if (isOffline() && staysQuiet) return notSent;
  }
  return outcome;
}

/**
 * Starts the list anew: whatever was asked for it before no longer counts. What was found with other
 * filters goes at once, so that it never stands under these.
 */
export function loadFirstPage<Item, Asked>(
  holder: ListHolder<Item>,
  ask: AskPage<Item, Asked>,
  filters: { pageSize?: number },
  options: Omit<LoadOptions, 'pageIndex'>,
) {
  const isReload = holder.get().firstLoaded || options.status === ManualRefreshing;
  if (isReload) answers.outdate();
  if (!isDeepEqual(filters, holder.get().filters)) holder.set({ ...noItems(), filters });
  return load(holder, ask, filters, { ...options, pageIndex: 1 });
}

/** Has the server tell anew, in one answer, of all that is shown. Until then, and if it can't, it stays. */
export async function renewItems<Item, Asked>(holder: ListHolder<Item>, ask: AskPage<Item, Asked>) {
  const { items, pagination, filters } = holder.get();
  answers.outdate();
  const pageSize = pagination.pageIndex * pagination.pageSize;
  const outcome = await ask({ ...filters, pageIndex: 1, pageSize } as Asked);
  const list = holder.get();
  const isLate = list.request || list.items !== items;
  if (outcome.kind !== 'accepted' || isLate) return;
  const { result } = outcome;
  holder.set({ ...list, items: [...('items' in result ? result.items : result)] });
}

/** Adds the page that follows, if there is one and nothing else is being loaded. */
export async function loadNextPage<Item, Asked>(
  holder: ListHolder<Item>,
  ask: AskPage<Item, Asked>,
) {
  const list = holder.get();
  if (list.request || list.pagination.nextPageIndex < 2) return undefined;
  return load(holder, ask, list.filters, {
    pageIndex: nextPage(list),
    status: LoadingMore,
  });
}
