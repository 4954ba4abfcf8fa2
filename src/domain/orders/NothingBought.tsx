import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/core';
import { Button, NoResultsFound } from '@/common-ui';
import { translate } from './texts';

const goShopping = () =>
  NavigationService.navigateWithoutAuthentication('shoppingScreen', { initialTab: 'products' });

/** In place of an empty cart or list of orders: where there is something to buy. */
export const NothingBought = ({ text, testID }: { text: string; testID: string }) => (
  <View style={styles.area}>
    <View>
      <NoResultsFound text={text} testID={`${testID}_not_found_image`} />
    </View>
    <Button
      text={translate('shoppingCart.letGetShopping')}
      onPress={goShopping}
      testID={`${testID}_shopping`}
    />
  </View>
);

const styles = StyleSheet.create({ area: { flexGrow: 1, justifyContent: 'center' } });
