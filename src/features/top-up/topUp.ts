import { AppConfig, toMoneyString } from '@/core';
import { translate } from './texts';
import type { PhonePlanEntry, PhoneServiceProvider, PhoneServiceType } from './topUpCases';

/** What is bought for which phone. */
export type TopUp = {
  phoneServiceType: PhoneServiceType;
  provider: PhoneServiceProvider;
  /** With its calling code, as it is sent and shown. */
  phone: string;
  amount: number;
  /** In place of an amount of the member's own. */
  plan?: PhonePlanEntry;
};

export const isPlan = ({ phoneServiceType }: Pick<TopUp, 'phoneServiceType'>) =>
  phoneServiceType === 'MOBILE_PLAN';

export const titleOf = (kind: Pick<TopUp, 'phoneServiceType'>) =>
  translate(`phoneTopUp.prepaid.${isPlan(kind) ? 'phonePlan' : 'prepaidTopUp'}`);

/** Stands in front of every number that can be topped up. */
export const callingCode = `+${AppConfig.COUNTRY_CALLING_CODE}`;

/**
 * The part of a number behind the calling code, however it was written. One of another country keeps its
 * plus sign: it belongs to nobody here.
 */
export function nationalNumber(written: string): string {
  const number = written.replace(/[^\d+]/g, '');
  return number.startsWith(callingCode) ? number.slice(callingCode.length) : number;
}

export const isPhoneNumber = (written: string) => /^\d{10,13}$/.test(nationalNumber(written));

/** "BSD 10.00" */
export const priceOf = (amount: unknown) =>
  toMoneyString(amount, { symbol: AppConfig.DEFAULT_CURRENCY });
