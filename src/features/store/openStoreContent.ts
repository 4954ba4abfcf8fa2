import { NavigationService } from '@/core';
import { contentOf, type ContentGroup, placeOf } from '@/domain/merchants/contentGroups';
import { HomeContentTypeEnum } from '@/domain/merchants/contentKinds';
import type { StoreInfo } from '@/domain/merchants/storeSlice';

/** Opens a group of the store's content above the page, for members and guests. */
export function openStoreContent(tile: ContentGroup, { latitude, longitude }: StoreInfo) {
  const group = contentOf(tile);
  // Bundle packs are no store's own.
  if (!group || group.linqoType === HomeContentTypeEnum.GROUP_LINNQO_ZUB) return;
  const place = placeOf(group, {
    latitude: latitude ?? undefined,
    longitude: longitude ?? undefined,
  });
  if (place) NavigationService.push(place.opens, place.params);
}
