import type { Animated } from 'react-native';
import { useSelector } from 'react-redux';
import { AppCounterSelector, NavigationService } from '@/core';
import { floatingButton, FloatingHeader, IconButton, LightTheme } from '@/common-ui';
import { translate } from './texts';

export const ProductDetailHeader = ({ offset }: { offset: Animated.Value }) => (
  <FloatingHeader offset={offset} wholeAt={198} goneAt={50} testID="product_detail_back">
    <IconButton
      {...floatingButton(LightTheme.components.icons.cartWhite)}
      accessibilityLabel={translate('buyProduct.cart')}
      onPress={() => NavigationService.navigate('shoppingCartScreen')}
      badge={useSelector(AppCounterSelector.getProductInShoppingCard)}
      badgeStyle={{ backgroundColor: LightTheme.colors.error }}
      testID="product_detail_cart"
    />
  </FloatingHeader>
);
