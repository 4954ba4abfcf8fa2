import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { Container, Content, Failed, Header, LightTheme, RefreshControl } from '@/common-ui';
import { NothingBought } from '@/domain/orders/NothingBought';
import { CartCard, ShoppingCartItemSkeleton } from './CartCard';
import { translate } from './texts';
import { useShoppingCart } from './useShoppingCart';

const skeletons = [0, 1, 2];

/** What the member is about to buy, store by store. */
export default function ShoppingCartScreen() {
  const shoppingCart = useShoppingCart();
  const { carts, isWaiting, isEmpty, isRefreshing, reload } = shoppingCart;

  function body() {
    if (carts.length)
      return carts.map((cart, index) => (
        <CartCard
          key={cart.cartId}
          cart={cart}
          shoppingCart={shoppingCart}
          testID={`cart_${index}`}
        />
      ));
    if (isWaiting) return skeletons.map((index) => <ShoppingCartItemSkeleton key={index} />);
    if (!isEmpty) return <Failed retry={reload} />;
    return <NothingBought text={translate('shoppingCart.emptyCart')} testID="" />;
  }
  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{ title: translate('shoppingCart.title') }}
      testID="shopping_cart_screen"
    >
      <Content
        scrollEnabled
        contentContainerStyle={styles.body}
        refreshControl={
          <RefreshControl refreshing={!isWaiting && isRefreshing} onRefresh={reload} />
        }
        testID="_flat_list"
      >
        {body()}
      </Content>
    </Container>
  );
}

const { space } = LightTheme;

const styles = StyleSheet.create({
  body: { flexGrow: 1, gap: scaled(space[2]) },
});
