import { defineCase, defineMoneyCase, PhoneTopUpGQL } from '@/api';
import type { ResultOf } from '@/api/registry';
import { convertToNumberSafely } from '@/core';
import { toldPrice } from '@/domain/paying/figures';

/** What a phone can get. The server calls it a product category. */
export const PhoneServiceType = { PHONE_TOP_UP: 'AIR_TIME', PHONE_PLAN: 'MOBILE_PLAN' } as const;
export type PhoneServiceType = (typeof PhoneServiceType)[keyof typeof PhoneServiceType];

export type PhoneServiceProvider = ResultOf<typeof PhoneTopUpGQL.GetServiceProviders>[number];

/** A plan that can be bought has a `code`; without one it's a group of plans. */
export type PhonePlanEntry = Omit<
  ResultOf<typeof PhoneTopUpGQL.GetMobilePlanServices>[number],
  'subDatas'
> & { readonly subDatas?: readonly PhonePlanEntry[] | null };

export const getServiceProviders = defineCase(
  'phoneTopUp/getServiceProviders',
  PhoneTopUpGQL.GetServiceProviders,
  { takes: ({ result }) => result ?? [] },
);

/** Numbers and amounts that this member may want. */
type Suggestions = Partial<ResultOf<typeof PhoneTopUpGQL.GetPhoneMinuteTopUpSuggestion>>;
const suggestions = {
  takes: ({ result }: { result?: Suggestions | null }): Suggestions => result ?? {},
};

export const getPhoneMinuteTopUpSuggestions = defineCase(
  'phoneTopUp/getPhoneMinuteTopUpSuggestions',
  PhoneTopUpGQL.GetPhoneMinuteTopUpSuggestion,
  suggestions,
);
export const getMobilePlanTopUpSuggestion = defineCase(
  'phoneTopUp/getMobilePlanTopUpSuggestion',
  PhoneTopUpGQL.GetMobilePlanTopUpSuggestion,
  suggestions,
);

export const getMobilePlanServices = defineCase(
  'phoneTopUp/getMobilePlanServices',
  PhoneTopUpGQL.GetMobilePlanServices,
  { takes: ({ result }): readonly PhonePlanEntry[] => result ?? [] },
);

/** What a plan costs now. */
export const createMobilePlanTransferForm = defineCase(
  'phoneTopUp/createMobilePlanTransferForm',
  PhoneTopUpGQL.CreateMobilePlanTransfer,
  {
    takes({ result }) {
      const { price, currentDebt, currency } = result?.mobilePlanPayment ?? {};
      const total = toldPrice(price);
      // Some plans may be free. Others have a price, even where it isn't told.
      if (total === undefined) throw new Error('The answer has no price');
      return {
        total,
        currentDebt: convertToNumberSafely(currentDebt),
        currency: currency ?? undefined,
      };
    },
  },
);

export const conductMobilePlanTransfer = defineMoneyCase(
  'phoneTopUp/conductMobilePlanTransfer',
  PhoneTopUpGQL.ConductMobilePlanTransfer,
);
export const conductPhoneTopupMinuteTransfer = defineMoneyCase(
  'phoneTopUp/conductPhoneTopupMinuteTransfer',
  PhoneTopUpGQL.ConductPhoneTopupMinuteTransfer,
);
