import { useSelector } from 'react-redux';
import { authSelectors } from '@/core';
import { CardItemList } from '@/domain/cards/CardItemList';
import { useCardList } from '@/domain/cards/useCardList';

const Cards = () => (
  <CardItemList list={useCardList()} interactionType="view" testID="wallet_cards_list" />
);

export default function CardsTab() {
  return useSelector(authSelectors.isLoggedIn) ? <Cards /> : null;
}
