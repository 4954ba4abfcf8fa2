import { type AuthRoot, authSelectors, NavigationService, store, useRouteParams } from '@/core';
import { ListScreen, useItemsList } from '@/common-ui';
import { GiftCardListing } from '@/domain/gift-cards/GiftCardListing';
import { translate } from '../texts';
import { type ContentPage, getHomeContentGiftCardDetail } from './contentGiftCards';

/** Where the member was last, if that is a place with a name. */
function place() {
  const { description, lat, lng } = authSelectors.getLastLocation(store.getState<AuthRoot>()) ?? {};
  return description && lat && lng
    ? { latitude: Number(lat), longitude: Number(lng) }
    : { latitude: 0, longitude: 0 };
}

const ask = (page: ContentPage) => getHomeContentGiftCardDetail({ ...page, ...place() });

/** The gift cards that a merchant's tile leads to. */
export default function ContentGiftCardsList() {
  const group = useRouteParams<'contentGiftcardListScreen'>();
  const { fkUser, groupID, linqoType, linqogroup, activePlim } = group;
  const list = useItemsList({
    ask,
    filters: {
      fkUser: fkUser ?? 0,
      groupID: groupID ?? 0,
      linqoType: linqoType ?? 0,
      linqogroup: linqogroup ?? undefined,
      activePlim: activePlim ?? undefined,
      pageSize: 15,
    },
    tell: () => undefined,
  });
  return (
    <ListScreen title={translate('payment.paymentConfirm.giftCards')}>
      <GiftCardListing
        list={list}
        onPress={(giftCard) =>
          // Guests aren't told which one it is: they come back to the list, signed in.
          giftCard.idGiftPlim
            ? NavigationService.navigate('giftCardInfoScreen', { giftCard })
            : NavigationService.navigate('contentGiftcardListScreen', group)
        }
        testID="content_gift_cards"
      />
    </ListScreen>
  );
}
