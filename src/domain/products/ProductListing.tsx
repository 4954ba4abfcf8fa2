import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { LightTheme, VerticalList, type VerticalListProps } from '@/common-ui';
import { translate } from './texts';
import { openProduct } from './openProduct';
import type { Product } from './product';
import { ProductItem, ProductItemPlaceholder, useProductWidth } from './ProductItem';

type ProductListingProps = Omit<VerticalListProps<Product>, 'renderItem'> & {
  /** Where points buy them: what each costs in points. */
  showRewardPoint?: boolean;
  testID: string;
};

/** Products in two columns. A touch on one opens its page. */
export function ProductListing({ showRewardPoint, testID, ...list }: ProductListingProps) {
  const width = useProductWidth();
  return (
    <VerticalList
      {...list}
      numColumns={2}
      renderItem={({ item, index }) => (
        <View style={styles.cell}>
          <ProductItem
            item={item}
            width={width}
            index={index}
            showRewardPoint={showRewardPoint}
            onPress={openProduct}
            testID={`${testID}_${index}`}
          />
        </View>
      )}
      renderSkeleton={(index) => (
        <View style={styles.cell}>
          <ProductItemPlaceholder index={index} />
        </View>
      )}
      extensionProps={{ emptyString: translate('noResultsFound') }}
      testIDs={{
        empty: `${testID}_empty`,
        loadingMore: `${testID}_footer_load_more`,
        footer: `${testID}_footer`,
      }}
      testID={`${testID}_flat_list`}
    />
  );
}

const styles = StyleSheet.create({ cell: { paddingVertical: scaled(LightTheme.space[2]) } });
