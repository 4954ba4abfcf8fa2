import type { PaymentGQL } from '@/api';
import type { ResultOf } from '@/api/registry';
import { formatTimestamp } from '@/core';

/** A band that pays from a Sand Dollar card when it is held to a till. */
export type Wristband = ResultOf<typeof PaymentGQL.GetDetailWristBandQuery>;

export const ownerOf = ({ firstName, lastName }: Pick<Wristband, 'firstName' | 'lastName'>) =>
  [firstName, lastName].filter(Boolean).join(' ');

export const linkedTimeOf = ({ linkedDate }: Pick<Wristband, 'linkedDate'>) =>
  typeof linkedDate === 'boolean' ? '' : formatTimestamp(linkedDate ?? '');
