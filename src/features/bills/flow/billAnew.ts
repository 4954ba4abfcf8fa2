import { NavigationService, type Place } from '@/core';
import type { Reason } from '@/domain/paying/showReason';
import { cableLookup } from '../cable/lookup';
import { courtLookup } from '../court/lookup';
import { mobileLookup } from '../mobile/lookup';
import { powerLookup } from '../power/lookup';
import { translate } from '../texts';
import type { Bill, BillKind } from './bill';
import type { Lookup } from './lookup';

const lookups: Partial<Record<BillKind, Lookup>> = {
  court: courtLookup,
  cable: cableLookup,
  mobile: mobileLookup,
  power: powerLookup,
};

/** The bills that a place shows; nothing where the member has to say more before. */
function billsAt({ params = {} }: Place): Bill[] | undefined {
  if ('bills' in params) return params.bills;
  return 'bill' in params ? [params.bill] : undefined;
}

const isSameOrder = (one: Bill, other: Bill) => one.order.orderNumber === other.order.orderNumber;

/**
 * Looks a bill up again whose payment was refused: somebody else may have paid it. The way on then leads
 * to what is owed now.
 */
export async function findBillAnew(bill: Bill): Promise<Reason | undefined> {
  const outcome = await lookups[bill.kind]?.find(bill.number, bill.biller);
  if (outcome?.kind !== 'accepted') return undefined;
  const { opens, params } = outcome.result;
  const now = billsAt(outcome.result);
  if (now?.some((one) => isSameOrder(one, bill) && one.due === bill.due)) return undefined;
  return {
    message: translate('payBill.confirmation.changed'),
    goOn: () => NavigationService.navigate(opens, params),
  };
}
