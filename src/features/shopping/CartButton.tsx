import { useSelector } from 'react-redux';
import { AppCounterSelector, authSelectors, NavigationService } from '@/core';
import { getConfigurableColor, IconButton, LightTheme } from '@/common-ui';
import { translate } from './texts';

const { colors, components } = LightTheme;

/** Leads to the cart, and counts what is in it. A guest has none. */
export function CartButton() {
  const quantity = useSelector(AppCounterSelector.getProductInShoppingCard);
  if (!useSelector(authSelectors.isLoggedIn)) return null;
  return (
    <IconButton
      accessibilityLabel={translate('shopping.cart')}
      icon={components.icons.cartCustom}
      iconColor={getConfigurableColor(LightTheme)}
      containerColor={colors.black4}
      badge={quantity}
      badgeStyle={{ backgroundColor: colors.palette.danger }}
      onPress={() => NavigationService.navigate('shoppingCartScreen')}
      style={{ margin: 0 }}
      testID="wallet_add_cards"
    />
  );
}
