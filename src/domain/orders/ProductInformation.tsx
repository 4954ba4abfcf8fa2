import { Fragment, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { concatTestID, Panel, PanelLine, Text } from '@/common-ui';
import type { Line } from './line';
import {
  ProductInformationItem,
  type ProductInformationItemProps,
  textsStart,
} from './ProductInformationItem';

type ProductInformationProps = Pick<ProductInformationItemProps, 'idOf'> & {
  /** A cart, or what an order says of the same. */
  productInfo: {
    readonly cartItems?: readonly Line[] | null;
    readonly merchant?: { readonly plimName?: string | null } | null;
    readonly locale?: { readonly currency?: string | null } | null;
  };
  testID?: string;
};

/** What a member buys at one store, which is named where there is doubt. */
export const ProductInformation = memo(function ProductInformation({
  productInfo: { cartItems, merchant, locale },
  testID = '',
  idOf,
}: ProductInformationProps) {
  return (
    <Panel testID={testID}>
      {!!merchant && (
        <>
          <Text variants="h6" numberOfLines={1} testID={concatTestID(testID, 'merchant_name')}>
            {merchant.plimName}
          </Text>
          <PanelLine />
        </>
      )}
      {cartItems?.map((line, index) => (
        <Fragment key={index}>
          {index > 0 && (
            <View style={styles.between}>
              <PanelLine />
            </View>
          )}
          <ProductInformationItem
            cartItem={line}
            locale={locale}
            isGift={line.isGift}
            testID={concatTestID(testID, `product_item_${index}`)}
            idOf={idOf}
          />
        </Fragment>
      ))}
    </Panel>
  );
});

const styles = StyleSheet.create({ between: { marginLeft: textsStart } });
