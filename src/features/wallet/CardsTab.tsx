import { CardItemList } from '@/domain/cards/CardItemList';
import { useCardList } from '@/domain/cards/useCardList';
import { membersOnly } from './membersOnly';

export default membersOnly(() => (
  <CardItemList list={useCardList()} interactionType="view" testID="wallet_cards_list" />
));
