import { NavigationService, useRouteParams } from '@/core';
import { ListScreen, useItemsList } from '@/common-ui';
import { GiftCardListing } from '@/domain/gift-cards/GiftCardListing';
import { namedPlace } from '@/domain/places/lastLocation';
import { translate } from '../texts';
import { type ContentPage, getHomeContentGiftCardDetail } from './contentGiftCards';

const ask = (page: ContentPage) => getHomeContentGiftCardDetail({ ...page, ...namedPlace() });

/** The gift cards that a merchant's tile leads to. */
export default function ContentGiftCardsList() {
  const group = useRouteParams<'contentGiftcardListScreen'>();
  const { fkUser, groupID, linqoType, linqogroup, activePlim } = group;
  const list = useItemsList({
    ask,
    filters: {
      fkUser: fkUser ?? 0,
      groupID,
      linqoType: linqoType ?? 0,
      linqogroup,
      activePlim,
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
