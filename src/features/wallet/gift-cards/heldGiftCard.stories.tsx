import { playable, VStack } from '@/common-ui';
import type { HeldGiftCardRecord } from '@/domain/gift-cards/giftCardCases';
import { HeldGiftCard as PlainHeldGiftCard } from './HeldGiftCard';

export default { title: 'Wallet/GiftCards' };

const HeldGiftCard = playable(PlainHeldGiftCard, {});

const giftCard = {
  name: 'Harbour Coffee Gift Card',
  imgCard: '/pictures/giftCard/Harbour%20Coffee.svg',
  expiredDate: Date.UTC(2027, 11, 31, 12),
  cert_value: 1234.5,
  currency: 'BSD',
} as HeldGiftCardRecord;

export const States = () => (
  <VStack spacing="4">
    {[giftCard, { ...giftCard, expiredDate: null }, { ...giftCard, cert_value: 0 }].map(
      (data, index) => (
        <HeldGiftCard key={index} data={data} onPress={() => undefined} testID={`card_${index}`} />
      ),
    )}
  </VStack>
);
