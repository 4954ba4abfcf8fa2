import { Box, OpenDrawer } from '@/common-ui';
import { ProductDescription } from '@/domain/products/ProductDescription';
import type { ProductDetail } from '@/domain/products/product';
import { OptionDrawer } from './choice/OptionDrawer';
import { VariantDrawer } from './choice/VariantDrawer';
import { ProductDetailInformation } from './ProductDetailInformation';
import { StoreInformation } from './StoreInformation';

export default { title: 'Shopping/Product' };

const drawn = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><path fill="${color}" d="M0 0h9v9H0z"/><path fill="#fff" d="M3 2h3l2 2-1 1v3H2V5L1 4z"/></svg>`,
  )}`;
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

export const Variants = () => (
  <OpenDrawer>
    {({ visible, onDismiss }) => visible && <VariantDrawer {...drawer} onDismiss={onDismiss} />}
  </OpenDrawer>
);
export const Options = () => (
  <OpenDrawer>
    {({ visible, onDismiss }) => visible && <OptionDrawer {...drawer} onDismiss={onDismiss} />}
  </OpenDrawer>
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
    <StoreInformation
      store={{ plimName: 'Bahama Breeze Grocers, Tailors & Sons', starRank: 4.5 }}
      onPress={none}
      testID="store"
    />
    <ProductDescription description="Washed once, and soft from the first day." />
  </Box>
);
