import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import {
  Box,
  LightTheme,
  playable,
  samplePicture,
  SectionContainer,
  SectionItem,
} from '@/common-ui';
import { productListing } from '@/domain/samples';
import { CashbackPoint as PlainCashbackPoint } from './CashbackPoint';
import {
  ProductItem as PlainProductItem,
  ProductItemPlaceholder,
  useProductWidth,
} from './ProductItem';
import type { Product } from './product';
import { ProductDescription as PlainProductDescription } from './ProductDescription';
import { PromotionRibbon as PlainPromotionRibbon } from './PromotionRibbon';

export default { title: 'Shopping/ProductItem' };

const ProductItem = playable(PlainProductItem, {
  controls: { width: 126, showRewardPoint: false },
  actions: ['onPress'],
});
const ProductDescription = playable(PlainProductDescription, {
  controls: { title: '', description: '' },
});
const PromotionRibbon = playable(PlainPromotionRibbon, { controls: { content: '' } });

const bahamas = { currency: 'BSD' } as Product['locale'];
const products: Product[] = [
  {
    title: 'straw hat, woven by hand on Andros',
    urlImage: samplePicture(
      '#FBE9C8',
      '<path fill="#B9853A" d="M1 6c1-1 2-1 2-1q1-3 3 0s1 0 2 1z"/>',
    ),
    orig_price: 24.5,
    discountPrice: 19.6,
    discount: 20,
    cashbackPoint: 15000,
    pointToPrice: 0.01,
    locale: bahamas,
  },
  {
    title: 'Sea Salt',
    urlImage: samplePicture('#D8EEF4', '<path fill="#4A90A8" d="M3 3h3l1 4H2z"/>'),
    minPrice: 4.99,
    maxPrice: 12,
    cashbackPoint: 1,
    locale: bahamas,
  },
  { title: 'Without a picture', orig_price: 1234.5, locale: bahamas },
  { title: 'Without a price', locale: bahamas },
];

const CashbackPoint = playable<{ cashbackPoint?: number }>(PlainCashbackPoint, {
  controls: { cashbackPoint: 1000 },
});

function Tiles({ showRewardPoint }: { showRewardPoint?: boolean }) {
  const width = useProductWidth();
  return (
    <View style={styles.grid}>
      {products.map((item, index) => (
        <View key={item.title} style={styles.column}>
          <ProductItem
            item={item}
            index={index}
            width={width}
            showRewardPoint={showRewardPoint}
            onPress={() => {}}
          />
        </View>
      ))}
    </View>
  );
}

export const Grid = () => <Tiles />;
export const BoughtWithPoints = () => <Tiles showRewardPoint />;

export const Row = () => (
  <View style={styles.row}>
    {products.map((item) => (
      <ProductItem key={item.title} item={item} width={scaled(126)} />
    ))}
  </View>
);

export const Loading = () => (
  <View style={styles.grid}>
    {[0, 1].map((index) => (
      <View key={index} style={styles.column}>
        <ProductItemPlaceholder index={index} />
      </View>
    ))}
    <View style={styles.single}>
      <ProductItemPlaceholder />
    </View>
  </View>
);

/** What lies on the corners of a picture. */
export const Badges = () => (
  <Box row center gap={24}>
    {[undefined, 1, 15000].map((points) => (
      <Box key={points ?? 'usual'} width={88} height={88} radius="sm" backgroundColor={ground}>
        <CashbackPoint cashbackPoint={points} />
        <PromotionRibbon content="69% OFF" />
      </Box>
    ))}
  </Box>
);

/** A tile in a section that folds out. */
export function ProductListItemExample() {
  const [isExpand, setExpand] = useState(false);
  const width = useProductWidth();
  return (
    <SectionContainer>
      <SectionItem
        itemData={{ title: 'Product List Item', icon: 'text', mode: 'collapse', isExpand }}
        useIconType="MaterialCommunityIcons"
        onPress={() => setExpand(!isExpand)}
      />
      {isExpand && (
        <Box padding="4">
          <ProductItem item={productListing[3]!} width={width} />
        </Box>
      )}
    </SectionContainer>
  );
}

const sentence =
  'A soft cotton shirt, cut wide for hot days and sewn so that it keeps its shape in the wash. ';
export const Description = () => <ProductDescription description={sentence.repeat(8)} />;

const ground = LightTheme.colors.grayscale12;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 24, marginHorizontal: -16 },
  column: { width: '50%' },
  single: { marginLeft: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 24, columnGap: 12 },
});
