import { useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';
import { authSelectors } from '@/core';
import { later } from '@/common-ui';
import type { OfferSheetProps } from './OfferSheet';
import { requestedOffer } from './request';

const OfferSheet = later(() => import('./OfferSheet'));

/** Offers biometric sign-in to the member whenever that is asked for. Stands once, above the screens. */
export function BiometricsDrawer({ onSuccess }: Pick<OfferSheetProps, 'onSuccess'>) {
  const offer = useSyncExternalStore(requestedOffer.subscribe, requestedOffer.get);
  const isLoggedIn = useSelector(authSelectors.isLoggedIn);
  if (!offer || !isLoggedIn) return null;
  return <OfferSheet offer={offer} onSuccess={onSuccess} />;
}
