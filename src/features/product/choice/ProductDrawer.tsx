import { useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import {
  Button,
  type CarouselMediaItem,
  DrawerSheet,
  Footer,
  LightTheme,
  type SheetHandle,
  Text,
  useOnceDrawn,
  withIconResizeHOC,
} from '@/common-ui';
import { Quantity } from '@/domain/orders/Quantity';
import { translate as ofOrders } from '@/domain/orders/texts';
import type { Product } from '@/domain/products/product';
import { translate } from '../texts';
import { ProductInfoBox, type Price } from './ProductInfoBox';
import type { useStock } from './useStock';

/** What a drawer is opened with. */
export type ChoiceProps<Chosen> = {
  /** How many it starts with: one when left out. */
  quantity?: number;
  media: CarouselMediaItem[];
  /** The member has chosen: the drawer closes at once. */
  onBuyNow: (chosen: Chosen) => void;
  /** It has gone: the caller takes it away. */
  onDismiss: () => void;
  /** One point of it stays in view for a caller that leaves it there. */
  isAlwaysOpen?: boolean;
  testID: string;
};

type ProductDrawerProps<Chosen> = Omit<ChoiceProps<Chosen>, 'quantity'> & {
  title: string;
  locale: Product['locale'];
  picture: string;
  price: Price;
  stock: number;
  taken: ReturnType<typeof useStock>;
  /** Why this can't be bought, where the number isn't the reason. With `false` nothing is said of either. */
  problem?: string | false;
  /** Gives what is bought, or nothing as long as something is missing. */
  settle: () => Chosen | undefined | Promise<Chosen | undefined>;
  isSettling?: boolean;
  /** Of the product's own box. */
  boxID: string;
  children?: ReactNode;
};

/** Where one of a product is made out: what there is to choose, how many, and what that costs. */
export function ProductDrawer<Chosen>({
  title,
  picture,
  price,
  stock,
  taken,
  problem,
  settle,
  isSettling,
  media,
  locale,
  onBuyNow,
  onDismiss,
  isAlwaysOpen,
  children,
  boxID,
  testID,
}: ProductDrawerProps<Chosen>) {
  const sheet = useRef<SheetHandle>(null);
  const isOver = useRef(false);

  const buy = useOnceDrawn(async () => {
    const chosen = await settle();
    // A second tap finds the drawer on its way out.
    if (!chosen || isOver.current) return;
    isOver.current = true;
    sheet.current?.close();
    onBuyNow(chosen);
  });
  const shortage = stock
    ? taken.isShort && ofOrders('buyProduct.warningQuantityRemaining', { stock })
    : ofOrders('shoppingCart.errorProductOutOfStock');
  const warning = problem ?? shortage;
  const headerID = `${boxID}_drawer_header`;

  return (
    <DrawerSheet
      sheet={sheet}
      visible
      isAlwaysOpen={isAlwaysOpen}
      onDismiss={() => {
        isOver.current = true;
        onDismiss();
      }}
      title={title}
      testIDs={{ row: headerID, close: `${headerID}_left_icon`, title: `${headerID}_title` }}
      underTitle={<ProductInfoBox {...{ picture, price, locale, media }} testID={boxID} />}
      footer={
        <Footer safeAreaBottom={false} spacing="3" paddingTop="3" paddingBottom="3">
          <Quantity {...taken.stepper} title={title} testID={`${testID}_quantity`} />
          {!!warning && (
            <Text
              variants="body"
              color={colors.palette.promotion1}
              role="alert"
              testID={`${testID}_error`}
            >
              {warning}
            </Text>
          )}
          <Button
            text={translate('buyProduct.addToCart')}
            iconLeading={!isSettling && withIconResizeHOC(components.icons.cartWhite, { s: 24 })}
            loading={isSettling}
            onPress={() => void buy()}
            testID={`${testID}_buynow`}
          />
        </Footer>
      }
      testID={testID}
    >
      {!!children && (
        <View style={styles.groups} testID={`${testID}_variants`}>
          {children}
        </View>
      )}
    </DrawerSheet>
  );
}

const { colors, components, sizes, space } = LightTheme;

const styles = StyleSheet.create({
  groups: { gap: scaled(space[5]), padding: scaled(sizes.horizontalPadding) },
});
