import { playable, VStack } from '@/common-ui';
import { PaymentTargetInfoItem as PlainPaymentTargetInfoItem } from './PaymentTargetInfoItem';
import { sampleCards } from '@/domain/samples';

export default { title: 'Paying/PaymentTargetInfoItem' };

const PaymentTargetInfoItem = playable(PlainPaymentTargetInfoItem, {
  controls: {
    variant: ['card', 'email', 'store', 'point'],
    isSelected: false,
    disabled: false,
    isLoading: false,
    hasErrorMessage: false,
    email: '',
  },
  actions: ['onPress'],
});

export const Cards = () => (
  <VStack spacing="3">
    {sampleCards.map((card) => (
      <PaymentTargetInfoItem key={card.tokenValue} card={card} isSelected={card.accountId === 1} />
    ))}
    <PaymentTargetInfoItem card={sampleCards[3]} disabled hasErrorMessage />
    <PaymentTargetInfoItem isLoading />
    <PaymentTargetInfoItem isLoading retry={() => undefined} />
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
