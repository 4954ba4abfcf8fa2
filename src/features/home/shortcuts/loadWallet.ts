import { findAccountBalance, findPoint } from '@/domain/points/pointCases';

/** Figures that can't be told have a sign of their own: the section is there without them. */
export async function loadWallet() {
  await Promise.all([findAccountBalance(), findPoint()]);
}
