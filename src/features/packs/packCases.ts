import { answers, defineCase, defineMoneyCase, invoke, LinqoZubGQL } from '@/api';
import { type AuthRoot, authSelectors, memberId, store, roundMoney } from '@/core';
import type { PageAsked } from '@/common-ui';
import { refreshCardList } from '@/domain/cards/cardCases';
import type { CardRecord } from '@/domain/cards/cardRecord';
import { priceChanged } from '@/domain/paying/outcomes';
import { getPointRate } from '@/domain/points/pointCases';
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

type Order = {
  pack: SubPack;
  points?: number;
  /** What the member was shown that one of them is worth. */
  pointRate?: number;
  card?: CardRecord;
};

export const linqoSubZubCheckout = defineMoneyCase(
  'linqoZub/linqoSubZubCheckout',
  LinqoZubGQL.LinqoSubZubCheckout,
  {
    async input({ pack, points = 0, pointRate, card }: Order) {
      const { linqoSubZubId } = pack;
      // The order doesn't say what was agreed to: the server takes the pack and the points for what they
      // are worth at that moment.
      answers.outdate();
      const [{ result }, rate] = await Promise.all([
        invoke(LinqoZubGQL.GetLinqoSubZubMobileDetails, wanted(linqoSubZubId)),
        points ? getPointRate() : undefined,
      ]);
      const isRateOld = rate?.kind === 'accepted' && roundMoney(rate.result) !== pointRate;
      if (!result || priceOf(result) !== priceOf(pack) || isRateOld) throw priceChanged;
      return {
        linqoSubZubId: linqoSubZubId ?? '',
        pointRedeem: points,
        receiverPlimId: String(account()?.fkPlim ?? 0),
        sourceAccountToken: card?.tokenValue,
        sourceGroupAccountType: card?.accountType,
        userId: memberId(),
      };
    },
  },
);

/** The server asks for a card also where there is nothing to pay. */
export async function takeForFree(pack: SubPack) {
  const cashCards = await refreshCardList({ accountSpecification: 'VP' });
  const card = cashCards.kind === 'accepted' ? cashCards.result[0] : undefined;
  return linqoSubZubCheckout({ pack, card });
}
