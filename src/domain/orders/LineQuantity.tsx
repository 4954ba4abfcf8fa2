import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { concatTestID, IconButton, LightTheme, Loading, Text } from '@/common-ui';
import { Quantity } from './Quantity';
import { translate } from './texts';

export type LineQuantityProps = {
  quantity?: number;
  /** How many there are to be had. */
  stockInUse?: number;
  editable?: boolean;
  /** The server is being told of a change. */
  loading?: boolean;
  onMinusPress?: () => void;
  onPlusPress?: () => void;
  onChangeQuantity?: (quantity: number) => void;
  onFocus?: () => void;
  onBlurQuantity?: () => void;
  onDeleteProduct?: () => void;
};

function stockMessage(quantity: number, stock: number) {
  if (!stock) return translate('shoppingCart.errorProductOutOfStock');
  return (quantity || 1) >= stock && translate('buyProduct.warningQuantityRemaining', { stock });
}

/** How many of a line lie in the cart, and whether the store has as many. */
export function LineQuantity({
  title,
  quantity = 0,
  stockInUse = 1,
  editable = true,
  loading = false,
  onBlurQuantity,
  onDeleteProduct,
  testID,
  ...handlers
}: LineQuantityProps & { title?: string | null; testID: string }) {
  const message = stockMessage(quantity, stockInUse);
  return (
    <>
      <View style={styles.row}>
        <Quantity
          {...handlers}
          of={title}
          quantity={quantity}
          editable={editable && stockInUse > 1}
          isDisableMinus={!editable || quantity <= 0}
          isDisablePlus={!editable || quantity >= stockInUse}
          onBlur={onBlurQuantity}
          testID={concatTestID(testID, 'quantity')}
        />
        {loading && <Loading size="small" color={colors.primary} />}
        <IconButton
          icon={components.icons.trashCartProductItem}
          accessibilityLabel={translate('shoppingCart.deleteProduct', { title })}
          disabled={!editable}
          size={24}
          isFixSize
          onPress={onDeleteProduct}
          style={styles.trash}
          testID={concatTestID(testID, 'icon_trash')}
        />
      </View>
      {!!message && (
        <Text
          variants="body"
          color={colors.palette.promotion1}
          testID={concatTestID(testID, 'error')}
        >
          {message}
        </Text>
      )}
    </>
  );
}

const { colors, components, space } = LightTheme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(space[2]) },
  trash: { marginLeft: 'auto' },
});
