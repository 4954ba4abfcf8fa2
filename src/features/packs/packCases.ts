import { answers, defineCase, defineMoneyCase, LinqoZubGQL } from '@/api';
import { type AuthRoot, authSelectors, memberId, store } from '@/core';
import type { PageAsked } from '@/common-ui';
import { refreshCardList } from '@/domain/cards/cardCases';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { priceChanged } from '@/domain/paying/outcomes';
import { type PackId, priceOf, type SubPack } from './pack';

type ListAnswer<Item> = {
  result?: {
    readonly data: readonly Item[] | null;
    readonly posterUrl: string | null;
    readonly title: string | null;
    readonly currency: SubPack['currency'];
  };
};

/** A page, with what stands above its list. */
function pageOf<Item>({ result }: ListAnswer<Item>) {
  const { data, posterUrl, title, currency } = result ?? {};
  return { items: data ?? [], posterUrl, title, currency };
}

export const getLinqoZubList = defineCase(
  'linqoZub/getLinqoZubList',
  LinqoZubGQL.GetLinqoZubListForMobile,
  { takes: pageOf },
);

export const getLinqoSubZubList = defineCase(
  'linqoZub/getLinqoSubZubList',
  LinqoZubGQL.GetLinqoSubZubListUserView,
  {
    input: ({ linqoZubId, ...pagingModel }: PageAsked & { linqoZubId?: PackId }) => ({
      linqoZubId: linqoZubId ?? '',
      pagingModel,
    }),
    takes: pageOf,
  },
);

const account = () => authSelectors.getAccountInformation(store.getState<AuthRoot>());
const wanted = (id: PackId) => ({ linqoSubZubId: id ?? '', userId: account()?.userId });

export const getLinqoSubZubDetails = defineCase(
  'linqoZub/GetLinqoSubZubDetails',
  LinqoZubGQL.GetLinqoSubZubMobileDetails,
  {
    input: ({ id }: { id: PackId }) => wanted(id),
    takes({ result }): SubPack {
      if (!result) throw new Error('There is no such pack');
      return result;
    },
  },
);

type Order = { pack: SubPack; points?: number; card?: CardRecord };

const input = ({ pack: { linqoSubZubId }, points = 0, card }: Order) => ({
  linqoSubZubId: linqoSubZubId ?? '',
  pointRedeem: points,
  receiverPlimId: String(account()?.fkPlim ?? 0),
  sourceAccountToken: card?.tokenValue,
  sourceGroupAccountType: card?.accountType,
  userId: memberId(),
});

export const linqoSubZubCheckout = defineMoneyCase(
  'linqoZub/linqoSubZubCheckout',
  LinqoZubGQL.LinqoSubZubCheckout,
  { input },
);
/** The same for one that costs nothing: no transaction will tell of it. */
const takeSubZub = defineMoneyCase('linqoZub/takeSubZub', LinqoZubGQL.LinqoSubZubCheckout, {
  input,
  what: 'pack',
});

/** The server asks for a card also where there is nothing to pay. */
export async function takeForFree(pack: SubPack) {
  answers.outdate();
  const [now, cashCards] = await Promise.all([
    getLinqoSubZubDetails({ id: pack.linqoSubZubId }),
    refreshCardList({ accountSpecification: 'VP' }),
  ]);
  if (now.kind !== 'accepted') return now;
  // The order doesn't say that it was free.
  if (priceOf(now.result) !== 0) return priceChanged;
  const card = cashCards.kind === 'accepted' ? cashCards.result[0] : undefined;
  return takeSubZub({ pack, card });
}
