import { defineCase, MarketGQL } from '@/api';
import { findMerchants, type MerchantNearby } from '@/domain/merchants/nearbyCases';
import { featuredProducts } from '@/domain/products/productCases';

/** The kinds of business that merchants are sorted into. */
export const getCategory = defineCase('market/getCategories', MarketGQL.GetCategories, {
  isCheckSessionLogin: false,
  isBackground: true,
  input: (_page: object) => ({}),
  takes: ({ result }) => result ?? [],
});

type PageAsked = { pageIndex: number; pageSize: number };
type MerchantsWanted = Omit<Parameters<typeof findMerchants>[0], keyof PageAsked>;

/** The server leaves merchants out of its pages: only an empty one is the last. */
export async function askMerchants(asked: MerchantsWanted & PageAsked) {
  const outcome = await findMerchants(asked);
  if (outcome.kind !== 'accepted') return outcome;
  const items = outcome.result;
  return { ...outcome, result: { items, totalPages: asked.pageIndex + (items.length ? 1 : 0) } };
}

/** What a merchant in the list is known by: each of its branches stands there by itself. */
export const branchOf = ({ idPlims, fkUser, latitude, longitude }: MerchantNearby) =>
  (!!idPlims || !!fkUser) && [idPlims, fkUser, latitude, longitude].join(' ');

type ProductsWanted = { sortField: string; sortDirection: string; alpha2Code: string; q: string };

export const askProducts = ({ pageIndex, pageSize, ...wanted }: ProductsWanted & PageAsked) =>
  featuredProducts({ ...wanted, categories: '', page: pageIndex, perPage: pageSize });
