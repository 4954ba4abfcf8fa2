import { NavigationService, type Place, removeHttpsOfUrl } from '@/core';
import { HomeContentTypeEnum as Kind } from '@/domain/merchants/contentKinds';
import type { ContentGroup } from '../homeSlice';

/** A guest opens it without signing in first; as a new page, above one of its own kind. */
type Way = Place & { isPublic?: boolean; isNewPage?: boolean };

/** How the lists of a group's content name it. */
const wantedOf = ({ fkUser, groupID, linqoType, linqogroup, idPlims }: ContentGroup) => ({
  fkUser,
  groupID,
  linqoType,
  linqogroup,
  activePlim: idPlims,
});

const nowhere = { latitude: 0, longitude: 0 };

/** Where a tile leads, by its kind; nowhere for some. */
export function wayOf(group: ContentGroup): Way | undefined {
  switch (group.linqoType) {
    case Kind.GROUP_GIFT_PLIM:
      return { opens: 'contentGiftcardListScreen', params: wantedOf(group), isPublic: true };
    case Kind.GROUP_URL: {
      const { url } = group;
      const params = { url: url ?? '', title: removeHttpsOfUrl(url ?? '') };
      return url ? { opens: 'WebViewScreen', params, isPublic: true } : undefined;
    }
    case Kind.GROUP_PHOTO_PLIM:
      return { opens: 'imagesContentScreen', params: wantedOf(group) };
    case Kind.GROUP_BUSINESS_PLIM:
      return { opens: 'businessCardScreen', params: { businessCardContent: group } };
    case Kind.GROUP_COUPON:
      return { opens: 'couponsListScreen', params: group, isPublic: true };
    case Kind.GROUP_VIDEO_PLIM:
      return { opens: 'videoListScreen', params: wantedOf(group), isPublic: true };
    case Kind.GROUP_SPECIAL:
      return { opens: 'specialListScreen', params: group };
    case Kind.GROUP_WEEKLY_SPECIAL:
      return { opens: 'weeklySpecialList' };
    case Kind.GROUP_LINNQO_ZUB:
      return { opens: 'linqoZubListScreen', isPublic: true };
    case Kind.GROUP_PRODUCT:
      return {
        opens: 'productListByMerchantScreen',
        params: { ...group, ...nowhere },
        isNewPage: true,
      };
    case Kind.GROUP_TICKET:
      return { opens: 'ticketsListToBuyScreen', params: { ...group, ...nowhere }, isNewPage: true };
    case Kind.GROUP_PROMOTION: {
      const [inner] = [group.subCategory].flat();
      return inner && inner.linqoType !== Kind.GROUP_PROMOTION ? wayOf(inner) : undefined;
    }
    default:
      return undefined;
  }
}

export function openContent(group: ContentGroup) {
  const way = wayOf(group);
  if (!way) return;
  const { opens, params, isPublic, isNewPage } = way;
  if (isNewPage) NavigationService.push(opens, params);
  else if (isPublic) NavigationService.navigateWithoutAuthentication(opens, params);
  else NavigationService.navigate(opens, params);
}
