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
