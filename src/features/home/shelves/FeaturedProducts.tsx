import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { NavigationService, scaled } from '@/core';
import { LightTheme } from '@/common-ui';
import { ProductItem, ProductItemPlaceholder } from '@/domain/products/ProductItem';
import { openProduct } from '@/domain/products/openProduct';
import { shown } from '../homeSlice';
import type { SectionProps } from '../section';
import { translate } from '../texts';
import { Shelf } from './Shelf';

/** Three tiles of a shelf show at once, and the edge of a fourth. */
export const useTileWidth = () =>
  Math.round((useWindowDimensions().width - 4 * scaled(LightTheme.space[4])) / 3.2);

export function FeaturedProducts({ isLoading }: SectionProps) {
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
