import { useRouteParams } from '@/core';
import { ListScreen, useItemsList } from '@/common-ui';
import { GiftCardListing } from '@/domain/gift-cards/GiftCardListing';
import { getListGiftCard } from '@/domain/gift-cards/giftCardCases';
import { translate } from '../texts';

/** The gift cards that one merchant sells. */
export default function FeaturedGiftCardsListByMerchantId() {
  const { id, merchantName } = useRouteParams<'featuredGiftCardsListByMerchantId'>();
  const list = useItemsList({ ask: getListGiftCard, filters: { merchantId: Number(id) } });
  return (
    <ListScreen
      title={translate('home.featuredGiftCards.giftCardsByMerchant', {
        merchantName: merchantName ?? '',
      })}
    >
      <GiftCardListing list={list} testID="FeaturedGiftCardsListByMerchantId_gift_cards_list" />
    </ListScreen>
  );
}
