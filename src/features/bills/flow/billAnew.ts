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

/** Whether as much is owed at a place as on a bill that was shown. What isn't told there hasn't changed. */
function owesTheSame({ params = {} }: Place, { order, due }: Bill): boolean {
  if ('account' in params) return (params.account.due ?? due) === due;
  const bills = 'bills' in params ? params.bills : 'bill' in params ? [params.bill] : [];
  return bills.some((one) => one.order.orderNumber === order.orderNumber && one.due === due);
}

/**
 * Looks a bill up again whose payment was refused: somebody else may have paid it. The way on then leads
 * to what is owed now.
 */
export async function findBillAnew(bill: Bill): Promise<Reason | undefined> {
  const outcome = await lookups[bill.kind]?.find(bill.number, bill.biller);
  if (outcome?.kind !== 'accepted') return undefined;
  const { opens, params } = outcome.result;
  if (owesTheSame(outcome.result, bill)) return undefined;
  return {
    message: translate('payBill.confirmation.changed'),
    goOn: () => NavigationService.navigate(opens, params),
  };
}
