import { isRefusal } from '@/api';

/**
 * Some payments accept a request and say in its receipt whether it was paid: a refusal is thrown as it
 * stands. A receipt that says neither leaves the payment unconfirmed.
 */
export function readReceipt<Receipt extends { status?: unknown }>({
  result: receipt,
}: {
  readonly result?: Receipt | null;
}): Receipt {
  const status = String(receipt?.status ?? '');
  if (!receipt || !status) throw new Error('The answer says neither paid nor refused');
  if (status !== '0') throw receipt;
  return receipt;
}

type Told = { readonly status?: unknown; readonly statusCode?: string | null };

/**
 * Other payments needn't say it: only a receipt that names the reason why nothing was paid is thrown. Gives
 * nothing where there is none.
 */
export function heedReceipt<Receipt extends Told>(receipt: Receipt | null | undefined) {
  const { status, statusCode } = receipt ?? {};
  const saysPaid = ['', '0', '200'].includes(String(status ?? ''));
  if (!saysPaid && statusCode && isRefusal({ statusCode })) throw receipt;
  return receipt ?? undefined;
}
