import isDeepEqual from 'fast-deep-equal';
import { answers, type Failure, isOffline, type Outcome } from '@/api';
import { ArrayPaginationUtils, recordText } from '@/core';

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

export type Source<Item, Asked> = {
  ask: AskPage<Item, Asked>;
  /**
   * What a row is known by, where one that comes again may have changed. An empty one says nothing: rows
   * without any, and all rows of other lists, are the same only if they are equal.
   */
  idOf?: (item: Item) => unknown;
  /** The server tells anew of all that is shown in a single page, however long. */
  renewsAtOnce?: boolean;
};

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

/**
 * The rows of the pages before, and those of the next one. What is new to the server moves the others on:
 * the last of a page then comes with the next one, too, and stays where it is.
 */
function joined<Item>(
  known: readonly Item[],
  page: readonly Item[],
  idOf: Source<Item, never>['idOf'],
): Item[] {
  if (!known.length) return [...page];
  const items = [...known];
  const places = new Map(known.map((item, place) => [recordText(item), place]));
  for (const item of page) {
    const id = idOf?.(item);
    const place = id
      ? items.findIndex((other) => idOf?.(other) === id)
      : (places.get(recordText(item)) ?? -1);
    if (place < 0) items.push(item);
    else items[place] = item;
  }
  return items;
}

function withPage<Item>(
  list: PagedList<Item>,
  answer: Page<Item>,
  asked: PageAsked,
  idOf: Source<Item, never>['idOf'],
) {
  const page = 'items' in answer ? answer : { items: answer };
  const { pageIndex, pageSize } = asked;
  const known = list.items.slice(0, list.begins[pageIndex - 1]);
  const items = joined(known, page.items, idOf);
  const totalPages = Number(page.totalPages ?? NaN);
  // Whatever a server says, it has come to its end when it repeats itself.
  const mayGoOn = Number.isNaN(totalPages)
    ? ArrayPaginationUtils.canLoadMoreWhenTotalItemsUnknown({
        sectionItemsCount: page.items.length,
        pageSize,
      })
    : totalPages > pageIndex;
  const hasNext = mayGoOn && items.length > known.length;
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

const { BackgroundRefreshing, Idle, LoadingMore, ManualRefreshing } = EGetItemsListStatus;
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
  source: Source<Item, Asked>,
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
  const outcome = await source.ask(asked as Asked).catch((failure: Error): Outcome<Page<Item>> => ({
    kind: 'refused',
    failure,
  }));

  const list = holder.get();
  if (list.request !== request) return { kind: 'overtaken' };
  if (outcome.kind === 'accepted' && list.items !== before.items) {
    // An item was changed meanwhile, which this answer may not know.
    return load(holder, source, filters, {
      ...options,
      pageIndex: pageIndex === 1 ? 1 : nextPage(list),
    });
  }
  const ended = { ...list, request: undefined, status: Idle };
  if (outcome.kind === 'accepted')
    holder.set({ ...ended, ...withPage(list, outcome.result, asked, source.idOf) });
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
  source: Source<Item, Asked>,
  filters: { pageSize?: number },
  options: Omit<LoadOptions, 'pageIndex'>,
) {
  const isReload = holder.get().firstLoaded || options.status === ManualRefreshing;
  if (isReload) answers.outdate();
  if (!isDeepEqual(filters, holder.get().filters)) holder.set({ ...noItems(), filters });
  return load(holder, source, filters, { ...options, pageIndex: 1 });
}

/** Has the server tell anew of all the pages that are shown. Until then, and if it can't, they stay. */
export async function renewItems<Item, Asked>(
  holder: ListHolder<Item>,
  { ask, idOf, renewsAtOnce }: Source<Item, Asked>,
) {
  const { items, pagination, filters } = holder.get();
  const { pageIndex: pages, pageSize } = pagination;
  answers.outdate();
  let renewed = noItems<Item>();
  for (let pageIndex = 1; pageIndex > 0; pageIndex = renewed.pagination.nextPageIndex) {
    const asked = { ...filters, pageIndex, pageSize: renewsAtOnce ? pages * pageSize : pageSize };
    const outcome = await ask(asked as Asked);
    const list = holder.get();
    // Another answer was quicker, or an item was changed meanwhile.
    if (list.request || list.items !== items) return;
    if (outcome.kind !== 'accepted')
      return holder.set({ ...list, failed: list.failed ?? BackgroundRefreshing });
    renewed = { ...list, ...withPage(renewed, outcome.result, asked, idOf) };
    if (renewsAtOnce) return holder.set({ ...list, items: renewed.items, failed: undefined });
    if (pageIndex === pages) break;
  }
  holder.set(renewed);
}

/** Adds the page that follows, if there is one and nothing else is being loaded. */
export async function loadNextPage<Item, Asked>(
  holder: ListHolder<Item>,
  source: Source<Item, Asked>,
) {
  const list = holder.get();
  if (list.request || list.pagination.nextPageIndex < 2) return undefined;
  return load(holder, source, list.filters, {
    pageIndex: nextPage(list),
    status: LoadingMore,
  });
}
