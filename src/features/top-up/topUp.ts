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

const code = AppConfig.COUNTRY_CALLING_CODE;
/** Stands in front of every number that can be topped up. */
export const callingCode = `+${code}`;

const ownCode = new RegExp(`^(\\+${code}|${code}(?=\\d{10}$))`);

/**
 * The part of a number behind the calling code, which some write without its plus sign. A number of
 * another country keeps its own: it belongs to nobody here.
 */
export const nationalNumber = (written: string): string =>
  written.replace(/[^\d+]/g, '').replace(ownCode, '');

const national = code === '1' ? /^\d{10}$/ : /^\d{10,13}$/;
export const isPhoneNumber = (written: string) => national.test(nationalNumber(written));

/** "BSD 10.00" */
export const priceOf = (amount: unknown) =>
  toMoneyString(amount, { symbol: AppConfig.DEFAULT_CURRENCY });
