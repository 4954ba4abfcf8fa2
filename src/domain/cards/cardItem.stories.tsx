import { Box } from '@/common-ui';
import { CardItem } from './CardItem';
import type { CardRecord } from './cardRecord';
import { CardSkeletonItem } from './CardSkeletonItem';
import { sampleCards } from './sampleCards';
import { CardType } from './vocabulary';

export default { title: 'Cards/CardItem' };

const holder = { firstName: 'Ann', lastName: 'Rolle', cardExpiry: '2029-08' };
const [cash, credit, sand, bank] = sampleCards.map((card) => ({ ...card, ...holder }));
const product = { name: 'Cash Card', lastFour: '5526', textColor: '#ffffff' };

const show = (...cards: CardRecord[]) => (
  <Box gap={16}>
    {cards.map((card, index) => (
      <CardItem key={index} card={card} readOnly />
    ))}
  </Box>
);

export const HoldsMoney = () =>
  show(
    { ...cash, cardInfo: product as CardRecord['cardInfo'] },
    {
      ...cash,
      balance: 75000000,
      cardInfo: { ...product, currency: 'COP' } as CardRecord['cardInfo'],
    },
    { ...sand },
  );
export const KnownToTheirBanks = () =>
  show({ ...credit }, { ...bank, bankName: 'Harbour Bank' }, { ...holder, accountType: 'GC' });
const brands = Object.values(CardType).map((cardType) => ({ ...credit, cardType }));
export const CreditCardBrands = () => show(...brands.slice(0, 3));
export const OtherCreditCardBrands = () => show(...brands.slice(3));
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
