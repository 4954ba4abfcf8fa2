import { memo } from 'react';
import { DateFormat, type DateValue, formatDate, moneyOf, readDate } from '@/core';
import { concatTestID, LightTheme, Text } from '@/common-ui';
import { GiftCardFrame } from '@/domain/gift-cards/GiftCardFrame';
import type { HeldGiftCardRecord } from '@/domain/gift-cards/giftCardCases';
import { translate } from '../texts';

type HeldGiftCardProps = {
  data: HeldGiftCardRecord;
  onPress: (giftCard: HeldGiftCardRecord) => void;
  testID: string;
};

/** A gift card of the member's own: until when it can be used, and what is left on it. */
export const HeldGiftCard = memo(function HeldGiftCard({
  data,
  onPress,
  testID,
}: HeldGiftCardProps) {
  const { name, imgCard, imgThumbnail, expiredDate, cert_value, currency } = data;
  const date = formatDate(readDate(expiredDate as DateValue), DateFormat.MDY);
  return (
    <GiftCardFrame
      imageUrl={imgCard}
      imageThumbnailUrl={imgThumbnail}
      onPress={() => onPress(data)}
      testID={testID}
    >
      <Text variants="bodyLargeBold" numberOfLines={1}>
        {name}
      </Text>
      {!!date && (
        <Text variants="caption" color={LightTheme.colors.secondaryText} numberOfLines={1}>
          {translate('wallet.giftcard.expiryDate', { date })}
        </Text>
      )}
      {!!Number(cert_value) && (
        <Text variants="body" numberOfLines={1} testID={concatTestID(testID, 'balance')}>
          {moneyOf(cert_value, currency, true)}
        </Text>
      )}
    </GiftCardFrame>
  );
});
