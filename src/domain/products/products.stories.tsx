import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { ProductItem, ProductItemPlaceholder, useProductWidth } from './ProductItem';
import type { Product } from './product';

export default { title: 'Shopping/ProductItem' };

const drawn = (ground: string, thing: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><path fill="${ground}" d="M0 0h9v9H0z"/>${thing}</svg>`,
  )}`;

const bahamas = { currency: 'BSD' } as Product['locale'];
const products: Product[] = [
  {
    title: 'straw hat, woven by hand on Andros',
    urlImage: drawn('#FBE9C8', '<path fill="#B9853A" d="M1 6c1-1 2-1 2-1q1-3 3 0s1 0 2 1z"/>'),
    orig_price: 24.5,
    discountPrice: 19.6,
    discount: 20,
    cashbackPoint: 15000,
    pointToPrice: 0.01,
    locale: bahamas,
  },
  {
    title: 'Sea Salt',
    urlImage: drawn('#D8EEF4', '<path fill="#4A90A8" d="M3 3h3l1 4H2z"/>'),
    minPrice: 4.99,
    maxPrice: 12,
    cashbackPoint: 1,
    locale: bahamas,
  },
  { title: 'Without a picture', orig_price: 1234.5, locale: bahamas },
  { title: 'Without a price', locale: bahamas },
];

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
    <ProductItemPlaceholder />
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 24, marginHorizontal: -16 },
  column: { width: '50%' },
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 24, columnGap: 12 },
});
