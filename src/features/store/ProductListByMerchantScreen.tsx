import { useRouteParams } from '@/core';
import { Container, Header, useFetchingList } from '@/common-ui';
import { HomeContentTypeEnum } from '@/domain/merchants/contentKinds';
import { getProductListByMerchant } from '@/domain/merchants/storeCases';
import { ProductListing } from '@/domain/products/ProductListing';
import { translate } from './texts';

const testID = 'featured_products_list_by_merchant';

/** What a merchant sells in one of their groups. */
export default function ProductListByMerchantScreen() {
  const { name, idPlims, ...group } = useRouteParams<'productListByMerchantScreen'>();
  const { latitude, longitude, fkUser, groupID, linqoType, linqogroup } = group;
  const list = useFetchingList({
    ask: getProductListByMerchant,
    filters: {
      fkUser: fkUser ?? 0,
      groupID: groupID ?? 0,
      linqoType: linqoType ?? HomeContentTypeEnum.GROUP_PRODUCT,
      linqogroup: linqogroup ?? undefined,
      activePlim: idPlims ?? undefined,
      latitude,
      longitude,
      orderBy: 'HIGH_TO_LOW',
    },
  });
  return (
    <Container
      hasSpaceGradient={false}
      HeaderComponentContainer={
        <Header
          title={name || translate('home.featuredProducts.title')}
          shadow={2}
          testID={`${testID}_header`}
        />
      }
    >
      <ProductListing list={list} testID={testID} />
    </Container>
  );
}
