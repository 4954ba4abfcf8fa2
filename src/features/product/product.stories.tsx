import { Box, OpenDrawer, playable } from '@/common-ui';
import type { ProductDetail } from '@/domain/products/product';
import {
  mockProductDetail,
  productItemSimple,
  productItemTypeProductMultipleVariant,
  productItemTypeProductSimpleVariant,
  productWithoutOption,
  selectAtributeOptionProduct,
} from '@/domain/samples';
import { OptionDrawer as PlainOptionDrawer } from './choice/OptionDrawer';
import { VariantDrawer as PlainVariantDrawer } from './choice/VariantDrawer';
import { ProductDetailInformation as PlainProductDetailInformation } from './ProductDetailInformation';
import { Rating as PlainRating, RatingStar } from './Rating';
import { StoreInformation as PlainStoreInformation } from './StoreInformation';

export default { title: 'Shopping/Product' };

const ProductDetailInformation = playable(PlainProductDetailInformation, {
  controls: { isWaiting: false },
});
const OptionDrawer = playable(PlainOptionDrawer, {});
const VariantDrawer = playable(PlainVariantDrawer, {});
const Rating = playable(PlainRating, {
  controls: { rating: 0, disabled: true },
  actions: ['onPress'],
});
const StoreInformation = playable(PlainStoreInformation, { controls: { isWaiting: false } });

const none = () => undefined;

const choose = (
  Drawer: typeof VariantDrawer | typeof OptionDrawer,
  product: object,
  quantity?: number,
) => (
  <OpenDrawer>
    {({ visible, onDismiss }) =>
      visible && (
        <Drawer
          product={product as ProductDetail}
          quantity={quantity}
          media={[]}
          onBuyNow={none}
          onDismiss={onDismiss}
          testID="drawer"
        />
      )
    }
  </OpenDrawer>
);
export const Variants = () => choose(VariantDrawer, productItemTypeProductMultipleVariant);
export const OneKindOfVariant = () => choose(VariantDrawer, productItemTypeProductSimpleVariant);
export const WithoutVariants = () => choose(VariantDrawer, productItemSimple);
export const Options = () => choose(OptionDrawer, selectAtributeOptionProduct.productItem);
export const QuantityAlone = () => choose(OptionDrawer, productWithoutOption, 2);

export const Stars = () => (
  <Box gap={16} alignCenter>
    {[0, ...Object.values(RatingStar)].map((rating) => (
      <Rating key={rating} rating={rating} testID={`rating_${rating}`} />
    ))}
  </Box>
);

export const Parts = () => (
  <Box gap={16}>
    {mockProductDetail.map(
      ({ price, originPrice, productImages = [], attributes = [], ...product }, index) => (
        <ProductDetailInformation
          key={index}
          product={{ ...product, orig_price: originPrice, discountPrice: price }}
          productImages={productImages}
          attributes={attributes}
          onSelectVariant={none}
          testID={`product_${index}`}
        />
      ),
    )}
    <StoreInformation
      store={{ plimName: 'Bahama Breeze Grocers, Tailors & Sons', starRank: 4.5 }}
      onPress={none}
      testID="store"
    />
  </Box>
);
