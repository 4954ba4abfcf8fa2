import { Box, OpenDrawer, samplePicture } from '@/common-ui';
import type { ProductDetail } from '@/domain/products/product';
import { OptionDrawer } from './choice/OptionDrawer';
import { VariantDrawer } from './choice/VariantDrawer';
import { ProductDetailInformation } from './ProductDetailInformation';
import { Rating } from './Rating';
import { StoreInformation } from './StoreInformation';

export default { title: 'Shopping/Product' };

const drawn = (color: string) =>
  samplePicture(color, '<path fill="#fff" d="M3 2h3l2 2-1 1v3H2V5L1 4z"/>');
const colors = { Sea: '#177F90', Coral: '#C9502C' };
const valuesOf = (names: string[], first: number) =>
  names.map((value, index) => ({ id: first + index, value }));
const options = [
  { id: 1, name: 'Color', values: valuesOf(Object.keys(colors), 11) },
  { id: 2, name: 'Size', values: valuesOf(['S', 'M', 'L'], 21) },
];
/** The colour's place, the size's place, and how many there are. */
const made = [
  [0, 0, 12],
  [0, 1, 3],
  [1, 1, 1],
  [1, 2, 0],
] as const;

const product = {
  title: 'Linen shirt, sewn on Eleuthera',
  urlImage: drawn('#8A6437'),
  minPrice: 39,
  maxPrice: 42,
  orig_price: 39,
  discountedMinPrice: 33.15,
  discountedMaxPrice: 35.7,
  discount: 15,
  cashbackPoint: 250,
  stockInUse: 16,
  locale: { currency: 'BSD' },
  options,
  variants: made.map(([color, size, stockInUse], index) => ({
    id: index,
    price: 39 + index,
    discountedPrice: (39 + index) * 0.85,
    stockInUse,
    media: [{ mediaType: 0, mediaUrl: drawn(Object.values(colors)[color]!) }],
    attributes: [color, size].map((value, group) => ({
      id: options[group]!.id,
      value: options[group]!.values[value],
    })),
  })),
  listAttribute: [
    { id: 1, name: 'Buttons', type: 1, lstAttributeValue: [{ id: 1, valueAttribute: 'Wood' }] },
    {
      id: 2,
      name: 'Extras',
      type: 2,
      lstAttributeValue: [
        { id: 2, valueAttribute: 'Your initials', priceByAttribute: 5 },
        { id: 3, valueAttribute: 'Gift box', priceByAttribute: 3 },
      ],
    },
  ],
} as unknown as ProductDetail;

const drawer = { product, media: [], onBuyNow: () => undefined, testID: 'drawer' };
const none = () => undefined;

const choose = (Drawer: typeof VariantDrawer | typeof OptionDrawer, given: object = {}) => (
  <OpenDrawer>
    {({ visible, onDismiss }) =>
      visible && <Drawer {...drawer} product={{ ...product, ...given }} onDismiss={onDismiss} />
    }
  </OpenDrawer>
);
export const Variants = () => choose(VariantDrawer);
export const OneKindOfVariant = () =>
  choose(VariantDrawer, {
    options: options.slice(0, 1),
    variants: product.variants?.slice(1, 3).map((variant) => ({
      ...variant,
      attributes: variant.attributes?.slice(0, 1),
    })),
  });
export const Options = () => choose(OptionDrawer);
export const QuantityAlone = () => choose(OptionDrawer, { listAttribute: [] });

export const Stars = () => (
  <Box gap={16} alignCenter>
    {[0, 1, 2, 3, 4, 5].map((rating) => (
      <Rating key={rating} rating={rating} testID={`rating_${rating}`} />
    ))}
  </Box>
);

export const Parts = () => (
  <Box gap={16}>
    <ProductDetailInformation
      product={product}
      productImages={Object.values(colors).map(drawn)}
      attributes={['Color', 'Size']}
      onSelectVariant={none}
      testID="reduced"
    />
    <ProductDetailInformation
      product={{ ...product, discount: 0, cashbackPoint: 0 }}
      productImages={[]}
      attributes={[]}
      onSelectVariant={none}
      testID="plain"
    />
    <ProductDetailInformation
      product={product}
      productImages={[]}
      attributes={['Buttons', 'Extras']}
      onSelectVariant={none}
      testID="options"
    />
    <StoreInformation
      store={{ plimName: 'Bahama Breeze Grocers, Tailors & Sons', starRank: 4.5 }}
      onPress={none}
      testID="store"
    />
  </Box>
);
