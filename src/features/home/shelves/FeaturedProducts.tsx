import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { NavigationService } from '@/core';
import { ProductItem, ProductItemPlaceholder } from '@/domain/products/ProductItem';
import { openProduct } from '@/domain/products/openProduct';
import { shown } from '../homeSlice';
import type { SectionProps } from '../section';
import { translate } from '../texts';
import { edge, gap, Shelf } from './Shelf';

/** Three tiles of a shelf show at once, and the edge of a fourth; without one, they fill it. */
export function useTileWidth(count = Infinity) {
  const { width } = useWindowDimensions();
  return count > 2 * 3 ? Math.round((width - 4 * edge) / 3.2) : (width - 2 * edge - 2 * gap) / 3;
}

export function FeaturedProducts({ isLoading, retry }: SectionProps) {
  const items = useSelector(shown('featuredProducts'));
  const width = useTileWidth(items?.length);
  return (
    <Shelf
      title={translate('home.featuredProducts.title')}
      onSeeMore={() =>
        NavigationService.navigateWithoutAuthentication('featuredProductsListScreen')
      }
      items={items}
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
