import { StyleSheet, View } from 'react-native';
import { scaled, scaledSize } from '@/core';
import { LightTheme, SearchRow, SelectionChip, withIconResizeHOC } from '@/common-ui';
import { ProductListing } from '@/domain/products/ProductListing';
import { translate } from '../texts';
import type { UnderHeader } from '../useFoldingHeader';
import type { useProducts } from './useProducts';

type ProductsTabProps = UnderHeader & {
  products: ReturnType<typeof useProducts>;
  testID?: string;
};

/** What all merchants sell, to be searched and sorted. */
export function ProductsTab({
  products,
  testID = '',
  renderAbove,
  ...underHeader
}: ProductsTabProps) {
  const { list, search, sort, setSort } = products;
  return (
    <>
      {renderAbove(
        <>
          <SearchRow
            {...search}
            testIDs={{ field: `${testID}_search`, cancel: `${testID}_cancel` }}
          />
          <View style={styles.sorts}>
            <SelectionChip
              text={translate('shopping.price')}
              focused={sort === 'PRICE_DESC' || sort === 'PRICE_ASC'}
              icon={priceIcon(sort)}
              iconCustom
              onPress={() => setSort(sort === 'PRICE_DESC' ? 'PRICE_ASC' : 'PRICE_DESC')}
              style={styles.sort}
              testID={`${testID}_price`}
            />
            <SelectionChip
              text={translate('shopping.newest')}
              focused={sort === 'NEWEST'}
              onPress={() => setSort('NEWEST')}
              style={styles.sort}
              testID={`${testID}_newest`}
            />
            <SelectionChip
              text={translate('shopping.discount')}
              focused={sort === 'DISCOUNT'}
              onPress={() => setSort('DISCOUNT')}
              style={styles.sort}
              testID={`${testID}_discount`}
            />
          </View>
        </>,
      )}
      <ProductListing list={list} {...underHeader} testID={testID} />
    </>
  );
}

function priceIcon(sort: ProductsTabProps['products']['sort']) {
  const { sortPriceDownCustom, sortPriceUpCustom, sortPriceNoneCustom } =
    LightTheme.components.icons;
  if (sort === 'PRICE_DESC')
    return withIconResizeHOC(sortPriceDownCustom, { s: 24, color: colors.primary100 });
  if (sort === 'PRICE_ASC')
    return withIconResizeHOC(sortPriceUpCustom, { s: 24, color: colors.primary100 });
  return withIconResizeHOC(sortPriceNoneCustom, { s: 24, color: colors.grey40 });
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  sorts: {
    flexDirection: 'row',
    gap: scaledSize.verticalScale(space[2]),
    paddingHorizontal: scaled(space[4]),
    paddingBottom: scaled(space[2]),
  },
  sort: { minHeight: scaledSize.verticalScale(40) },
});
