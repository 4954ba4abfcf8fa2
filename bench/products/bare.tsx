import { registerRootComponent } from 'expo';
import { View } from 'react-native';
import { FlashList } from '@shopify/flash-list';
import { ProductItem, useProductWidth } from '@/domain/products/ProductItem';
import type { Product } from '@/domain/products/product';

const { products, height } = globalThis as unknown as { products: Product[]; height: number };

/** The tab's own tiles in a list without ours around it, as high as the tab's. */
registerRootComponent(function Grid() {
  const width = useProductWidth();
  return (
    <View style={{ width: '100%', height }}>
      <FlashList
        data={products}
        numColumns={2}
        renderItem={({ item, index }) => (
          <ProductItem item={item} index={index} width={width} testID={`_${index}`} />
        )}
      />
    </View>
  );
});
