import { QRCodeType } from '@/core';
import type { StoreInfo } from '@/domain/merchants/storeSlice';

/**
 * Whom a payment goes to: what a scanned or typed code led to, or a store that the member stands in.
 * It never changes, so that the merchant shown stays the merchant paid.
 */
export type PaymentTarget = {
  /** None when the member came from the store's page. */
  qrCode?: string;
  paymentType: QRCodeType;
  storeInfo: StoreInfo;
};

export const isTerminal = ({ paymentType }: PaymentTarget): boolean =>
  paymentType === QRCodeType.QRCodeTypeRavloPOS;

export const kindOf = (target: PaymentTarget) => (isTerminal(target) ? 'terminal' : 'merchant');
