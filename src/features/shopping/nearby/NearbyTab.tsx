import { StyleSheet, View, type ViewProps } from 'react-native';
import { LocationService, NavigationService, scaled, scaledSize } from '@/core';
import {
  Button,
  Chevron,
  LightTheme,
  NoResultsFound,
  Row,
  SearchRow,
  VerticalList,
  withIconResizeHOC,
} from '@/common-ui';
import type { MerchantNearby } from '@/domain/merchants/nearbyCases';
import { translate } from '../texts';
import type { UnderHeader } from '../useFoldingHeader';
import { CategoryFilter } from './CategoryFilter';
import { MerchantItem, SkeletonMerchantItem } from './MerchantItem';
import type { useNearby } from './useNearby';

type NearbyTabProps = UnderHeader & { nearby: ReturnType<typeof useNearby> };

const openStore = (merchant: MerchantNearby) =>
  NavigationService.navigateWithoutAuthentication('storeDetailScreen', merchant);

/** Merchants around a place. */
export function NearbyTab({ nearby, ...underHeader }: NearbyTabProps) {
  const { list, place } = nearby;
  return (
    <>
      <SearchRow
        {...nearby.search}
        placeholder={translate('shopping.searchByBrand')}
        renderRightActionButton={() => <CategoryFilter {...nearby} />}
        testID="nearby_search"
      />
      <Row
        leading={withIconResizeHOC(icons.locationPrimary, { s: 24 })}
        title={place?.description || translate('shopping.selectYourLocation')}
        titleVariant="bodyBold"
        trailing={<Chevron />}
        onPress={() => NavigationService.navigateWithoutAuthentication('setLocationScreen')}
        style={styles.place}
        testID="nearby_location"
      />
      {nearby.needsPermission ? (
        <PermissionNotice style={underHeader.contentContainerStyle} />
      ) : (
        <VerticalList
          list={list}
          renderItem={({ item }) => (
            <MerchantItem merchant={item} onPress={() => openStore(item)} />
          )}
          renderSkeleton={() => <SkeletonMerchantItem />}
          ItemSeparatorComponent={Gap}
          extensionProps={{ emptyString: translate('noResultsFound') }}
          {...underHeader}
          testID="nearby_merchants"
        />
      )}
    </>
  );
}

const Gap = () => <View style={styles.gap} />;

const PermissionNotice = ({ style }: Pick<ViewProps, 'style'>) => (
  <View style={[styles.notice, style]}>
    <View style={styles.reason}>
      <NoResultsFound text={translate('shopping.grantPermissionDescription')} />
    </View>
    <Button
      size="small"
      text={translate('openSettings')}
      onPress={() => void LocationService.goToSetting()}
    />
  </View>
);

const { components, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  place: {
    gap: scaled(space[2]),
    minHeight: scaled(44),
    paddingHorizontal: scaled(space[4]),
    marginBottom: scaled(space[2]),
  },
  gap: { height: scaledSize.verticalScale(space[3]) },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  reason: { width: scaledSize.scale(243 + 64) },
});
