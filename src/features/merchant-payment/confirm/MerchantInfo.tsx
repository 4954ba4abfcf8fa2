import { LightTheme, PicturePanel, Text } from '@/common-ui';
import type { StoreInfo } from '@/domain/merchants/storeSlice';

const testID = 'payment_confirm_merchant';

/** Whom the payment goes to. */
export const MerchantInfo = ({ imageMedium, plimName, cityName }: StoreInfo) => (
  <PicturePanel source={imageMedium ? { uri: imageMedium } : undefined} testID={`${testID}_image`}>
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
