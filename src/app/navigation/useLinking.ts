import { useEffect } from 'react';
import { logger, NavigationService, type ParamsOf, type RouteKey } from '@/core';
import { afterPayment } from '@/domain/paying/endPayment';
import { subscribeToLinks } from '@/platform/links';

type LinkTarget = {
  marker: string;
  screenName: RouteKey;
  /**
   * What the screen takes from an address. Nothing else in it gets through: anybody can write one, and what a
   * screen says of a merchant is the merchant's own.
   */
  takes: string[];
  /** What it is told besides. */
  adds?: Record<string, string | boolean>;
};

const group = ['fkUser', 'groupID', 'idPlims', 'linqoType', 'linqogroup'];
const place = ['latitude', 'longitude'];
const store = ['fkUser', 'idPlims', 'kzCode'];

/** Content that may be opened without signing in. */
const targets: LinkTarget[] = [
  { marker: 'type=admin/linqo-zub', screenName: 'linqoZubListScreen', takes: [] },
  {
    marker: 'type=admin/productListByMerchant',
    screenName: 'productListByMerchantScreen',
    takes: ['name', ...group, ...place],
    adds: { isNamedByLink: true },
  },
  {
    marker: 'type=admin/giftCards',
    screenName: 'shoppingScreen',
    takes: [],
    adds: { initialTab: 'giftCards' },
  },
  { marker: 'type=admin/coupons', screenName: 'couponsListScreen', takes: group },
  {
    marker: 'type=admin/tickets',
    screenName: 'ticketsListToBuyScreen',
    takes: [...group, ...place],
  },
  {
    marker: 'type=admin/storeDetail',
    screenName: 'storeDetailScreen',
    takes: [...store, ...place],
  },
  {
    marker: 'type=admin/linqo-sub-zub',
    screenName: 'linqoSubZubListScreen',
    takes: ['linqoZubId'],
  },
];

const number = /^-?\d+(\.\d+)?$/;

/** The named parameters of an address, figures as numbers. */
export function readParams(address: string, names: string[]) {
  const params: Record<string, string | number> = {};
  for (const [, name = '', value = ''] of address.matchAll(/[?&]([^=#]+)=([^&#]*)/g)) {
    if (!names.includes(name)) continue;
    const text = decodeURIComponent(value);
    params[name] = number.test(text) ? Number(text) : text;
  }
  return params;
}

/** Opens what a content link names. A malformed address opens nothing. */
function openLink(address: string) {
  for (const { marker, screenName, takes, adds } of targets) {
    if (!address.includes(marker)) continue;
    try {
      const params = { ...readParams(address, takes), ...adds };
      // Each screen judges what it was given by an address.
      const given = params as ParamsOf<RouteKey>;
      const open = () => NavigationService.navigateWithoutAuthentication(screenName, given);
      void afterPayment(open, true);
    } catch {
      logger.warn('A link could not be read');
    }
  }
}

/** Content links are opened while the application runs; the one that started it opens nothing. */
export function useLinking() {
  useEffect(() => subscribeToLinks(openLink), []);
}
