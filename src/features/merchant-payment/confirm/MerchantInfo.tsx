import { LightTheme, PicturePanel, Text } from '@/common-ui';
import type { StoreInfo } from '@/domain/merchants/storeSlice';
import { translate } from '../texts';

const testID = 'payment_confirm_merchant';

type MerchantInfoProps = StoreInfo & {
  /** Says above the name what the merchant is to the payment. */
  visibleHeader?: boolean;
};

/** Whom the payment goes to. */
export const MerchantInfo = ({
  imageMedium,
  plimName,
  cityName,
  visibleHeader,
}: MerchantInfoProps) => (
  <PicturePanel source={imageMedium ? { uri: imageMedium } : undefined} testID={`${testID}_image`}>
    {visibleHeader && <Text variants="body">{translate('payment.paymentConfirm.payAt')}</Text>}
    <Text variants="bodyLargeBold" numberOfLines={1} testID={`${testID}_name`}>
      {plimName}
    </Text>
    {!!cityName && (
      <Text
        variants="body"
        color={LightTheme.colors.secondaryText}
        numberOfLines={1}
        testID={`${testID}_address`}
      >
        {cityName}
      </Text>
    )}
  </PicturePanel>
);
