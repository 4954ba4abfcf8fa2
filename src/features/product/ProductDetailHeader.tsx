import { Animated, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppCounterSelector, NavigationService, scaled, scaledSize, translate } from '@/core';
import { IconButton, LightTheme, scaleXStyleRTL, useInsets, withIconResizeHOC } from '@/common-ui';
import { translate as own } from './texts';

/** Lies over the page's pictures. It gets a ground of its own as they move up under it. */
export function ProductDetailHeader({ offset }: { offset: Animated.Value }) {
  const { top } = useInsets();
  const shown = (inputRange: number[]) => ({
    opacity: offset.interpolate({ inputRange, outputRange: [0, 1], extrapolate: 'clamp' }),
  });
  return (
    // Pulled down to refresh, the page has room for its spinner.
    <Animated.View
      pointerEvents="box-none"
      style={[styles.header, { paddingTop: top }, shown([-50, 0])]}
    >
      <Animated.View pointerEvents="none" style={[styles.ground, shown([0, 198])]} />
      <View pointerEvents="box-none" style={styles.row}>
        <IconButton
          {...look(icons.whiteBackIcon)}
          accessibilityLabel={translate('back')}
          onPress={() => NavigationService.goBack()}
          style={{ transform: [{ scaleX: scaleXStyleRTL() }] }}
          testID="product_detail_back"
        />
        <CartButton />
      </View>
    </Animated.View>
  );
}

const CartButton = () => (
  <IconButton
    {...look(icons.cartWhite)}
    accessibilityLabel={own('buyProduct.cart')}
    onPress={() => NavigationService.navigate('shoppingCartScreen')}
    badge={useSelector(AppCounterSelector.getProductInShoppingCard)}
    badgeStyle={styles.badge}
    testID="product_detail_cart"
  />
);

const { colors, components, sizes } = LightTheme;
const { icons } = components;

const look = (icon: typeof icons.cartWhite) => ({
  icon: () => withIconResizeHOC(icon, { s: 24 }),
  containerColor: colors.black30,
});

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: scaledSize.verticalScale(56),
    paddingHorizontal: scaled(sizes.horizontalPadding) - 6,
  },
  badge: { backgroundColor: colors.error },
});
