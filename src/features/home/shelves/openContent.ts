import { NavigationService, type Place } from '@/core';
import { contentOf, type ContentGroup, placeOf } from '@/domain/merchants/contentGroups';
import { HomeContentTypeEnum as Kind } from '@/domain/merchants/contentKinds';

/** A guest opens it without signing in first; as a new page, above one of its own kind. */
type Way = Place & { isPublic?: boolean; isNewPage?: boolean };

const isPublic = { isPublic: true };
const isNewPage = { isNewPage: true };
const ways: Partial<Record<number, Omit<Way, keyof Place>>> = {
  [Kind.GROUP_GIFT_PLIM]: isPublic,
  [Kind.GROUP_URL]: isPublic,
  [Kind.GROUP_COUPON]: isPublic,
  [Kind.GROUP_VIDEO_PLIM]: isPublic,
  [Kind.GROUP_LINNQO_ZUB]: isPublic,
  [Kind.GROUP_PRODUCT]: isNewPage,
  [Kind.GROUP_TICKET]: isNewPage,
};

/** Where a tile leads, by its kind; nowhere for some. */
export function wayOf(tile: ContentGroup): Way | undefined {
  const group = contentOf(tile);
  const place = group && placeOf(group, { latitude: 0, longitude: 0 });
  return place && { ...place, ...ways[group.linqoType ?? -1] };
}

export function openContent(group: ContentGroup) {
  const way = wayOf(group);
  if (!way) return;
  const { opens, params, isPublic, isNewPage } = way;
  if (isNewPage) NavigationService.push(opens, params);
  else if (isPublic) NavigationService.navigateWithoutAuthentication(opens, params);
  else NavigationService.navigate(opens, params);
}
