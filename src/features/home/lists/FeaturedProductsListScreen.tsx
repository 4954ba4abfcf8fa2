import { ListScreen, useItemsList } from '@/common-ui';
import { ProductListing } from '@/domain/products/ProductListing';
import { askProducts } from '../homeCases';
import { translate } from '../texts';

export default function FeaturedProductsListScreen() {
  const list = useItemsList({ ask: askProducts, filters: { pageSize: 20 } });
  return (
    <ListScreen
      title={translate('home.featuredProducts.title')}
      testID="featured_products_list_header"
    >
      <ProductListing list={list} testID="featured_products_list" />
    </ListScreen>
  );
}
