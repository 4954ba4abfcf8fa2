import { useState } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { scaled } from '@/core';
import {
  Button,
  Container,
  Failed,
  Footer,
  LightTheme,
  RefreshControl,
  useStatusBar,
  withIconResizeHOC,
} from '@/common-ui';
import { ProductDescription } from '@/domain/products/ProductDescription';
import { ProductImageCarousel } from '@/domain/products/ProductImageCarousel';
import { ProductType } from '@/domain/products/product';
import { OptionDrawer } from './choice/OptionDrawer';
import { VariantDrawer } from './choice/VariantDrawer';
import { mediaOf, pictureOf } from './media';
import { ProductDetailHeader } from './ProductDetailHeader';
import { ProductDetailInformation } from './ProductDetailInformation';
import { ProductDetailSkeleton } from './ProductDetailSkeleton';
import { StoreInformation } from './StoreInformation';
import { translate } from './texts';
import { useProductDetail } from './useProductDetail';

const testID = 'featured_product_detail';

/** A product with its pictures, its price, who sells it, and the way into the cart. */
export default function ProductDetailScreen() {
  const page = useProductDetail();
  const { product, whole, isWaiting, isRefreshing } = page;
  const { width } = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(0));
  useStatusBar('dark');

  const isVariant = product.productType === ProductType.VARIANT;
  const media = mediaOf(product, whole?.variants);
  const groups = isVariant ? whole?.options : product.listAttribute;
  const drawer = {
    media,
    onBuyNow: page.add,
    onDismiss: page.endChoosing,
  };

  const parts = () => (
    <>
      <ProductImageCarousel listContent={media} width={width} height={width} testID={testID} />
      <ProductDetailInformation
        product={product}
        productImages={(whole?.variants ?? []).map(pictureOf).filter(Boolean)}
        attributes={(groups ?? []).map(({ name }) => name ?? '')}
        isWaiting={isVariant && !whole && isWaiting}
        onSelectVariant={page.choose}
        testID={`${testID}_product_detail_information`}
      />
      <StoreInformation
        store={page.seller}
        isWaiting={page.isSellerWaiting}
        onPress={page.visitStore}
        testID={`${testID}_store_information`}
      />
      {!!product.description && (
        <View style={styles.description}>
          <ProductDescription
            description={product.description}
            testID={`${testID}_product_description`}
          />
        </View>
      )}
    </>
  );
  const isKnown = !!product.title;
  const isBusy = page.isAdding || (page.isChoosing && !whole);

  return (
    <Container hasSpaceGradient={false} testID={testID}>
      <ProductDetailHeader offset={offset} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => offset.setValue(nativeEvent.contentOffset.y)}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={page.refresh} />}
        contentContainerStyle={styles.parts}
      >
        {isRefreshing || (!isKnown && isWaiting) ? (
          <ProductDetailSkeleton />
        ) : isKnown ? (
          parts()
        ) : (
          <Failed retry={page.refresh} />
        )}
      </ScrollView>
      <Footer shadow="3" paddingTop="3" paddingBottom="3">
        <Button
          text={translate('buyProduct.addToCart')}
          iconLeading={!isBusy && withIconResizeHOC(components.icons.cartWhite, { s: 24 })}
          loading={isBusy}
          onPress={page.choose}
          testID={`${testID}_add_to_cart`}
        />
      </Footer>
      {page.isChoosing && whole && isVariant && (
        <VariantDrawer {...drawer} product={whole} testID={`${testID}_select_drawer`} />
      )}
      {page.isChoosing && whole && product.productType === ProductType.SIMPLE && (
        <OptionDrawer {...drawer} product={whole} testID={`${testID}_select_option_drawer`} />
      )}
    </Container>
  );
}

const { colors, components, sizes, space } = LightTheme;

const styles = StyleSheet.create({
  parts: { flexGrow: 1, gap: scaled(space[3]), paddingBottom: scaled(space[4]) },
  description: { padding: scaled(sizes.horizontalPadding), backgroundColor: colors.white },
});
