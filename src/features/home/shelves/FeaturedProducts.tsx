import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { NavigationService } from '@/core';
import { ProductItem, ProductItemPlaceholder } from '@/domain/products/ProductItem';
import { openProduct } from '@/domain/products/openProduct';
import { shown } from '../homeSlice';
import type { SectionProps } from '../section';
import { translate } from '../texts';
import { edge, Shelf, tileGap } from './Shelf';

/** Three tiles fill a shelf; a fourth shows its edge. */
export const useTileWidth = () => (useWindowDimensions().width - 2 * edge - 2 * tileGap) / 3;

export function FeaturedProducts({ isLoading, retry }: SectionProps) {
  const width = useTileWidth();
  return (
    <Shelf
      title={translate('home.featuredProducts.title')}
      onSeeMore={() =>
        NavigationService.navigateWithoutAuthentication('featuredProductsListScreen')
      }
      items={useSelector(shown('featuredProducts'))}
      rows={2}
      tileWidth={width}
      isLoading={isLoading}
      retry={retry}
      renderItem={(item, index) => (
        <ProductItem
          item={item}
          width={width}
          onPress={openProduct}
          testID={`home_featured_products_${index}`}
        />
      )}
      renderSkeleton={() => <ProductItemPlaceholder />}
      testID="home_featured_products"
    />
  );
}
