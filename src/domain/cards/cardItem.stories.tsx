import { Box } from '@/common-ui';
import { CardItem } from './CardItem';
import type { CardRecord } from './cardRecord';
import { CardSkeletonItem } from './CardSkeletonItem';
import { sampleCards } from './sampleCards';

export default { title: 'Cards/CardItem' };

const holder = { firstName: 'Ann', lastName: 'Rolle', cardExpiry: '2029-08' };
const [cash, credit, sand, bank] = sampleCards.map((card) => ({ ...card, ...holder }));
const product = { name: 'Cash Card', lastFour: '5526', textColor: '#ffffff' };

const show = (...cards: CardRecord[]) => (
  <Box gap={16}>
    {cards.map((card) => (
      <CardItem key={card.cardStatus ?? card.accountType} card={card} readOnly />
    ))}
  </Box>
);

export const HoldsMoney = () =>
  show({ ...cash, cardInfo: product as CardRecord['cardInfo'] }, { ...sand });
export const KnownToTheirBanks = () =>
  show({ ...credit }, { ...bank, bankName: 'Harbour Bank' }, { ...holder, accountType: 'GC' });
export const CreditCardsInReview = () =>
  show(
    { ...credit, cardStatus: 'PENDING_APPROVE' },
    { ...credit, cardStatus: 'PENDING_VERIFY' },
    { ...credit, cardStatus: 'VERIFY_FAILED' },
  );

export function BalanceUnderWay() {
  return (
    <Box gap={16}>
      <CardItem card={{ ...sand }} isBalanceLoading interactionType="withdraw" disabled />
      <CardItem card={{ ...sand, balance: null }} isBalanceLoading readOnly />
      <CardSkeletonItem />
    </Box>
  );
}
