import type { contentTile } from '@/api/registries/records/content';
import type { Selected } from '@/api/registry';
import { type Place, removeHttpsOfUrl } from '@/core';
import type { Spot } from '@/platform/links';
import { HomeContentTypeEnum as Kind } from './contentKinds';

/** Leads to a group of a merchant's content, of the kind that its `linqoType` tells. */
export type ContentGroup = Partial<Selected<typeof contentTile>> & {
  readonly subCategory?: ContentGroup | null;
};

export const isWeeklySpecial = ({ linqoType }: ContentGroup) =>
  linqoType === Kind.GROUP_WEEKLY_SPECIAL;

/** The group whose content is opened: a promotion stands for another one, or for none. */
export function contentOf(group: ContentGroup): ContentGroup | undefined {
  if (group.linqoType !== Kind.GROUP_PROMOTION) return group;
  const { subCategory: inner } = group;
  return inner && inner.linqoType !== Kind.GROUP_PROMOTION ? inner : undefined;
}

/** A group as the lists of its content name it. */
export type WantedGroup = Pick<ContentGroup, 'fkUser' | 'groupID' | 'linqoType' | 'linqogroup'> & {
  activePlim?: ContentGroup['idPlims'];
};

export const wantedOf = ({ fkUser, groupID, linqoType, linqogroup, idPlims }: ContentGroup) => ({
  fkUser: fkUser ?? 0,
  groupID,
  linqoType: linqoType ?? 0,
  linqogroup,
  activePlim: idPlims,
});

/** Where a group's content is shown; nowhere for some kinds. Products and tickets are listed as seen from `at`. */
export function placeOf(group: ContentGroup, at: Partial<Spot>): Place | undefined {
  switch (group.linqoType) {
    case Kind.GROUP_GIFT_PLIM:
      return { opens: 'contentGiftcardListScreen', params: wantedOf(group) };
    case Kind.GROUP_URL: {
      const { url } = group;
      const params = { url: url ?? '', title: removeHttpsOfUrl(url ?? '') };
      return url ? { opens: 'WebViewScreen', params } : undefined;
    }
    case Kind.GROUP_PHOTO_PLIM:
      return { opens: 'imagesContentScreen', params: wantedOf(group) };
    case Kind.GROUP_BUSINESS_PLIM:
      return { opens: 'businessCardScreen', params: { businessCardContent: group } };
    case Kind.GROUP_COUPON:
      return { opens: 'couponsListScreen', params: group };
    case Kind.GROUP_VIDEO_PLIM:
      return { opens: 'videoListScreen', params: wantedOf(group) };
    case Kind.GROUP_SPECIAL:
      return { opens: 'specialListScreen', params: group };
    case Kind.GROUP_WEEKLY_SPECIAL:
      return { opens: 'weeklySpecialList' };
    case Kind.GROUP_LINNQO_ZUB:
      return { opens: 'linqoZubListScreen' };
    case Kind.GROUP_PRODUCT:
      return { opens: 'productListByMerchantScreen', params: { ...group, ...at } };
    case Kind.GROUP_TICKET:
      return { opens: 'ticketsListToBuyScreen', params: { ...group, ...at } };
    default:
      return undefined;
  }
}
