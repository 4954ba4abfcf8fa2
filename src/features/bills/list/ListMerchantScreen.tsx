import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { Container, Header, LightTheme, SearchBarV2, VerticalList } from '@/common-ui';
import { translate } from '../texts';
import { BillerRow, BillerRowSkeleton } from './BillerRow';
import { useBillers } from './useBillers';

/** Everybody who takes bill payments. */
export default function ListMerchantScreen() {
  const { text, setText, search, list, toggleFavorite } = useBillers();
  return (
    <Container
      hasSpaceGradient={false}
      HeaderComponentContainer={<Header title={translate('payBill.merchant.allProviders')} />}
      testID="ListMerchant_container"
    >
      <View style={styles.search} testID="ListMerchant_searchbar_box">
        <SearchBarV2
          textInput={text}
          setTextInput={setText}
          onSubmitEditing={search}
          autoFocus={false}
          testID="ListMerchant_searchbar"
        />
      </View>
      <VerticalList
        list={list}
        onRefresh={search}
        keyExtractor={({ profileId }, index) => profileId ?? String(index)}
        renderItem={({ item }) => (
          <BillerRow biller={item} onFavoritePress={() => void toggleFavorite(item)} />
        )}
        renderSkeleton={BillerRowSkeleton}
        skeletonCount={9}
        extensionProps={{ emptyString: translate('payBill.merchant.noProviderFound') }}
        testID="ListMerchant_content"
        testIDs={{
          empty: 'ListMerchant_noProviderFound',
          loadingMore: 'ListMerchant_load_more_indicator',
        }}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  search: {
    paddingVertical: scaled(LightTheme.space[3]),
    backgroundColor: LightTheme.colors.white,
  },
});
