import { VStack } from '@/common-ui';
import { PaymentTargetInfoItem } from './PaymentTargetInfoItem';
import { sampleCards } from './sampleCards';

export default { title: 'Paying/PaymentTargetInfoItem' };

export const Cards = () => (
  <VStack spacing="3">
    {sampleCards.map((card) => (
      <PaymentTargetInfoItem key={card.tokenValue} card={card} isSelected={card.accountId === 1} />
    ))}
    <PaymentTargetInfoItem card={sampleCards[3]} disabled hasErrorMessage />
    <PaymentTargetInfoItem isLoading />
  </VStack>
);

export const Others = () => (
  <VStack spacing="3">
    <PaymentTargetInfoItem variant="store" />
    <PaymentTargetInfoItem variant="email" email="ann@example.com" />
    <PaymentTargetInfoItem variant="point" point={{ getCurrentPoint: 1250 }} />
    <PaymentTargetInfoItem variant="point" isFetchingPoint />
  </VStack>
);
