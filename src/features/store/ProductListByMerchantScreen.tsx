import { useRouteParams } from '@/core';
import { Container, Header, useItemsList } from '@/common-ui';
import { wantedOf } from '@/domain/merchants/contentGroups';
import { HomeContentTypeEnum } from '@/domain/merchants/contentKinds';
import { getProductListByMerchant } from '@/domain/merchants/storeCases';
import { ProductListing } from '@/domain/products/ProductListing';
import { translate } from './texts';

const testID = 'featured_products_list_by_merchant';

/** What a merchant sells in one of their groups. */
export default function ProductListByMerchantScreen() {
  const group = useRouteParams<'productListByMerchantScreen'>();
  const list = useItemsList({
    ask: getProductListByMerchant,
    filters: {
      ...wantedOf(group),
      linqoType: group.linqoType ?? HomeContentTypeEnum.GROUP_PRODUCT,
      latitude: group.latitude,
      longitude: group.longitude,
      orderBy: 'HIGH_TO_LOW',
    },
  });
  // What a link calls them holds until it is known whose they are, and only where there are any.
  const merchant = list.items.find(({ merchantName }) => merchantName)?.merchantName;
  const linkName = list.isWaiting || list.items.length ? group.name : undefined;
  const title = group.isNamedByLink ? merchant || linkName : group.name;
  return (
    <Container
      hasSpaceGradient={false}
      HeaderComponentContainer={
        <Header
          title={title || translate('home.featuredProducts.title')}
          shadow={2}
          testID={`${testID}_header`}
        />
      }
    >
      <ProductListing list={list} testID={testID} />
    </Container>
  );
}
