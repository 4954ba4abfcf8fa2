import { Box } from '@/common-ui';
import { CardItemList } from '@/domain/cards/CardItemList';
import { useCardList } from '@/domain/cards/useCardList';
import { membersOnly } from './membersOnly';

export default membersOnly(() => (
  <Box flex={1} testID="wallet_cards_screen">
    <CardItemList list={useCardList()} interactionType="view" testID="wallet_cards_list" />
  </Box>
));
