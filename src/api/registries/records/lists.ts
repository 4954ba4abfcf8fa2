/** The page that a list asks for; the first is 1 unless something else is said. */
export const wantedPage = { pageIndex: 'number', pageSize: 'number' } as const;

/** What a page of a list says of itself, beside its `data`. */
export const listPage = {
  total: 'number',
  pageIndex: 'number',
  pageSize: 'number',
  orderBy: 'text',
  orderDirection: 'text',
  totalPages: 'number',
} as const;
