import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { Image, LightTheme, Text } from '@/common-ui';
import type { StoreInfo } from '@/domain/merchants/storeSlice';
import { Panel } from '@/domain/paying/Panel';

const testID = 'payment_confirm_merchant';

/** Whom the payment goes to. */
export const MerchantInfo = ({ imageMedium, plimName, cityName }: StoreInfo) => (
  <Panel style={styles.row}>
    <Image
      source={imageMedium ? { uri: imageMedium } : undefined}
      rounded
      style={styles.picture}
      testID={`${testID}_image`}
    />
    <View style={styles.texts}>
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
    </View>
  </Panel>
);

const side = scaled(LightTheme.sizes[16]);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: side, height: side },
  texts: { flex: 1 },
});
