import { useItemsList } from '@/common-ui';
import { ProductListing } from '@/domain/products/ProductListing';
import { getProductsList } from '../rewardCases';

/** The products that points can buy. */
export default function ProductsTab() {
  const list = useItemsList({ ask: getProductsList, filters: { pageSize: 20 } });
  return <ProductListing list={list} showRewardPoint testID="products-tab-screen" />;
}
