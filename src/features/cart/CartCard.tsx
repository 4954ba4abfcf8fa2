import { Fragment, memo, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { moneyOf, scaled } from '@/core';
import { Button, LightTheme, Panel, PanelLine, SkeletonPlaceholder, Text } from '@/common-ui';
import {
  availableItems,
  type Cart,
  type CartItem,
  currencyOf,
  priceOfCart,
  quantityOf,
  stockOf,
} from '@/domain/orders/cart';
import { ProductInformationItem } from '@/domain/orders/ProductInformationItem';
import { withUnsent } from './quantities';
import { translate } from './texts';
import type { ShoppingCart } from './useShoppingCart';

type CartLineProps = Pick<ShoppingCart, 'changes'> & {
  line: CartItem;
  locale: Cart['locale'];
  isEditable: boolean;
  isSending: boolean;
  testID: string;
};

/** A cart may be long, and a touch changes one line of it. */
const CartLine = memo(function CartLine({ line, changes, ...props }: CartLineProps) {
  const { step, type, leaveField, remove } = changes;
  return (
    <ProductInformationItem
      isShoppingCartFlow
      cartItem={line}
      locale={props.locale}
      quantity={quantityOf(line)}
      stockInUse={stockOf(line)}
      editable={props.isEditable}
      loading={props.isSending}
      onMinusPress={() => step(line, -1)}
      onPlusPress={() => step(line, 1)}
      onChangeQuantity={(quantity) => type(line, quantity)}
      onBlurQuantity={() => leaveField(line)}
      onDeleteProduct={() => remove(line)}
      testID={props.testID}
    />
  );
});

/** More than a window shows. */
const linesAtFirst = 12;

type CartCardProps = { cart: Cart; shoppingCart: ShoppingCart; testID: string };

/** What lies in the cart of one store. Each store is paid by itself. */
export function CartCard({ cart, shoppingCart, testID }: CartCardProps) {
  const { unsent, checkedCart, changes, checkOut } = shoppingCart;
  const shown = withUnsent(cart, unsent);
  // The rest of a long cart is drawn once its head can be used.
  const most = useDeferredValue(Infinity, linesAtFirst);
  const lines = shown.cartItems ?? [];
  return (
    <Panel testID={testID}>
      <Text variants="h6" numberOfLines={1} testID={`${testID}_merchant_name`}>
        {cart.merchant?.plimName}
      </Text>
      <PanelLine />
      <View style={styles.lines} testID="cart_list_product">
        {lines.slice(0, most).map((line, index) => (
          <Fragment key={line.id}>
            {index > 0 && <PanelLine />}
            <CartLine
              line={line}
              locale={cart.locale}
              changes={changes}
              isEditable={checkedCart === undefined}
              isSending={unsent.sending.has(line.id)}
              testID={`cart_list_product_item_${index}`}
            />
          </Fragment>
        ))}
      </View>
      <PanelLine />
      <View style={styles.foot}>
        <View style={styles.total} collapsable={false} aria-live="polite">
          <Text variants="body" color={colors.secondaryText}>
            {translate('payment.paymentConfirm.total')}
          </Text>
          <Text variants="h5" color={colors.primary} testID={`${testID}_price`}>
            {moneyOf(priceOfCart(shown), currencyOf(cart))}
          </Text>
        </View>
        <Button
          text={translate('shoppingCart.checkoutCartItem', { count: availableItems(shown).length })}
          loading={checkedCart !== undefined && checkedCart === cart.cartId}
          onPress={() => void checkOut(cart)}
          testID={`${testID}_checkout`}
        />
      </View>
    </Panel>
  );
}

const { Item } = SkeletonPlaceholder;

/** In place of a card. */
export const ShoppingCartItemSkeleton = () => (
  <Panel>
    <SkeletonPlaceholder style={styles.bars}>
      <Item width="40%" height={20} />
      <Item width="100%" height={1} />
      <Item flexDirection="row" gap={12}>
        <Item width={64} height={64} />
        <Item flex={1} gap={8}>
          <Item width="100%" height={20} />
          <Item width="50%" height={20} />
        </Item>
      </Item>
      <Item flexDirection="row" justifyContent="space-between" alignItems="center">
        <Item gap={8}>
          <Item width={64} height={16} />
          <Item width={120} height={20} />
        </Item>
        <Item width={140} height={48} />
      </Item>
    </SkeletonPlaceholder>
  </Panel>
);

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  lines: { gap: scaled(space[3]) },
  foot: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[3]) },
  total: { flex: 1 },
  bars: { gap: scaled(space[3]) },
});
