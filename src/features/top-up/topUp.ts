import { type AccountInfo, AppConfig, AppService, toMoneyString } from '@/core';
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

/** How many digits follow the calling codes whose numbers are all of one length. */
const lengths: Partial<Record<string, number>> = { 1: 10, 592: 7 };

export function numbersBehind(callingCode: string) {
  const length = lengths[callingCode];
  const ownCode = new RegExp(`^(\\+${callingCode}|${callingCode}(?=\\d{${length ?? 10}}$))`);
  const national = new RegExp(`^\\d{${length ?? '10,13'}}$`);
  /**
   * The part of a number behind the calling code, which some write without its plus sign. A number of
   * another country keeps its own: it belongs to nobody here.
   */
  const nationalNumber = (written: string) => written.replace(/[^\d+]/g, '').replace(ownCode, '');
  return {
    nationalNumber,
    isPhoneNumber: (written: string) => national.test(nationalNumber(written)),
  };
}
export const { nationalNumber, isPhoneNumber } = numbersBehind(code);

/**
 * The member's own; nothing where it is another country's. Some records hold such a number without its plus,
 * so that it would pass for somebody else's of here.
 */
export function ownNumber({ phoneNumber, callingCodes }: AccountInfo = {}): string {
  const isFromHere =
    phoneNumber?.startsWith('+') || (callingCodes || callingCode).startsWith(callingCode);
  return isFromHere ? nationalNumber(phoneNumber ?? '') : '';
}

/** "BSD 10.00": in the currency that the member types an amount in, unless the server tells its own. */
export const priceOf = (amount: unknown, currency?: string | null) =>
  toMoneyString(amount, { symbol: currency || AppService.instance.currency });
