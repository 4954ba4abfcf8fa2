import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { authSelectors, type TabScreenProps } from '@/core';
import {
  Container,
  Header,
  headerHeight,
  LightTheme,
  TabItem,
  useAppear,
  useInsets,
  useStatusBar,
} from '@/common-ui';
import { GiftCardsTab } from '@/domain/gift-cards/GiftCardsTab';
import { getShoppingCartQuantity } from '@/domain/orders/cartCases';
import { CartButton } from './CartButton';
import { NearbyTab } from './nearby/NearbyTab';
import { useNearby } from './nearby/useNearby';
import { ProductsTab } from './products/ProductsTab';
import { useProducts } from './products/useProducts';
import { translate } from './texts';
import { FoldingContext, useFoldingHeader } from './useFoldingHeader';
import { shoppingTabs, useShoppingTab } from './useShoppingTab';

const tabHeight = 56;

/** Where members and guests find merchants, gift cards and products. */
export default function ShoppingScreen({ asTabLayout }: Partial<TabScreenProps>) {
  const [tab, setTab] = useShoppingTab();
  const header = useFoldingHeader(tab, headerHeight + tabHeight);
  const { top } = useInsets();
  const isLoggedIn = useSelector(authSelectors.isLoggedIn);
  // What the tabs show stays while another one is in front.
  const nearby = useNearby();
  const products = useProducts(tab === 'products');
  const [giftCardQuery, setGiftCardQuery] = useState('');

  useStatusBar(header.isFolded ? 'dark' : undefined);
  useAppear(() => isLoggedIn && getShoppingCartQuantity());

  return (
    <Container hasSpaceGradient={false} style={styles.page} testID="shopping_screen">
      <Animated.View style={header.headerStyle} onFocus={header.unfold}>
        <Header
          title={translate('shopping.title')}
          showBackButton={!asTabLayout}
          rightActionComponent={<CartButton />}
        />
        <View role="tablist" style={styles.tabs}>
          {shoppingTabs.map((name, index) => (
            <TabItem
              key={name}
              name={translate(`shopping.${name}`)}
              index={index}
              tabIndex={shoppingTabs.indexOf(tab)}
              setTabIndex={() => setTab(name)}
              testID={`shopping_tab_${name}`}
            />
          ))}
        </View>
      </Animated.View>
      <FoldingContext value={header.folding}>
        <View style={[styles.content, { marginTop: top }]}>
          {tab === 'nearby' && <NearbyTab nearby={nearby} {...header.underHeader} />}
          {tab === 'giftCards' && (
            <GiftCardsTab
              initialQuery={giftCardQuery}
              onPersistQuery={setGiftCardQuery}
              {...header.underHeader}
            />
          )}
          {tab === 'products' && <ProductsTab products={products} {...header.underHeader} />}
        </View>
      </FoldingContext>
    </Container>
  );
}

const { colors } = LightTheme;

const styles = StyleSheet.create({
  page: { overflow: 'hidden', backgroundColor: colors.white },
  tabs: { flexDirection: 'row', backgroundColor: colors.white },
  content: { flex: 1, backgroundColor: colors.white },
});
