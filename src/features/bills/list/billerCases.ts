import { defineCase, PayBillGQL } from '@/api';
import type { PageAsked } from '@/common-ui';

type Wanted = PageAsked & { keyword: string };

export const getListMerchant = defineCase(
  'ListMerchant/getListMerchant',
  PayBillGQL.GetListMerchantMutation,
  {
    input: (wanted: Wanted) => ({
      ...wanted,
      capability: 'BILL_PAYABLE',
      userGroup: 'MERCHANT',
      orderDirection: 'ASC',
    }),
    takes: ({ result }) => ({
      items: result?.data ?? [],
      totalItems: result?.total,
      totalPages: result?.totalPages,
    }),
  },
);

export const addFavoriteMerchant = defineCase(
  'ListMerchant/addFavoriteMerchant',
  PayBillGQL.AddFavoriteMerchant,
  { counts: 'first' },
);
export const removeFavoriteMerchant = defineCase(
  'ListMerchant/removeFavoriteMerchant',
  PayBillGQL.RemoveFavoriteMerchant,
  { counts: 'first' },
);
