import { Box, playable } from '@/common-ui';
import { MockCardData, sampleCards } from '@/domain/samples';
import { BankNumber as PlainBankNumber } from './BankNumber';
import { CardItem as PlainCardItem } from './CardItem';
import type { CardRecord } from './cardRecord';
import { CardSkeletonItem } from './CardSkeletonItem';
import { CardType } from './vocabulary';

export default { title: 'Cards/CardItem' };

const CardItem = playable(PlainCardItem, {
  controls: {
    interactionType: [
      'view',
      'transfer',
      'load',
      'withdraw',
      'paymentQR',
      'scanQR',
      'verifyDocument',
    ],
    readOnly: false,
    disabled: false,
    isBalanceLoading: false,
  },
});

const BankNumber = playable(PlainBankNumber, { controls: { last4: '' } });

const holder = { firstName: 'Ann', lastName: 'Rolle', cardExpiry: '2029-08' };
const [, credit, sand, bank] = sampleCards.map((card) => ({ ...card, ...holder }));
const cashCard = (balance: number, currency: string) => ({
  ...new MockCardData({ accountType: 'VP', cardType: 'VP', balance, currency }),
  balance,
  currency,
});

const show = (...cards: CardRecord[]) => (
  <Box gap={16}>
    {cards.map((card, index) => (
      <CardItem key={index} card={card} readOnly />
    ))}
  </Box>
);

export const HoldsMoney = () =>
  show(cashCard(8725.49, 'BSD'), cashCard(75000000, 'COP'), { ...sand });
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

export const LastDigits = () => <BankNumber last4="5526" testID="bank_number" />;
