import { StyleSheet, View, type ViewProps } from 'react-native';
import { LocationService, NavigationService, scaledSize } from '@/core';
import { Button, LightTheme, NoResultsFound, SearchRow, VerticalList } from '@/common-ui';
import type { MerchantNearby } from '@/domain/merchants/nearbyCases';
import { PlaceRow } from '@/domain/places/PlaceRow';
import { translate } from '../texts';
import { useStandingHeader, type UnderHeader } from '../useFoldingHeader';
import { CategoryFilter } from './CategoryFilter';
import { MerchantItem, SkeletonMerchantItem } from './MerchantItem';
import type { useNearby } from './useNearby';

type NearbyTabProps = UnderHeader & { nearby: ReturnType<typeof useNearby> };

const openStore = (merchant: MerchantNearby) =>
  NavigationService.navigateWithoutAuthentication('storeDetailScreen', merchant);

/** Merchants around a place. */
export function NearbyTab({ nearby, renderAbove, ...underHeader }: NearbyTabProps) {
  const { list, place } = nearby;
  return (
    <>
      {renderAbove(
        <>
          <SearchRow
            {...nearby.search}
            placeholder={translate('shopping.searchByBrand')}
            renderRightActionButton={() => <CategoryFilter {...nearby} />}
            testID="nearby_search"
          />
          <PlaceRow place={place} testID="nearby_location" />
        </>,
      )}
      {nearby.needsPermission ? (
        <PermissionNotice
          onAsked={nearby.locate}
          style={{ paddingTop: underHeader.progressViewOffset }}
        />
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

type PermissionNoticeProps = Pick<ViewProps, 'style'> & { onAsked: () => unknown };

function PermissionNotice({ style, onAsked }: PermissionNoticeProps) {
  useStandingHeader();
  return (
    <View style={[styles.notice, style]}>
      <View style={styles.reason}>
        <NoResultsFound text={translate('shopping.grantPermissionDescription')} />
      </View>
      <Button
        size="small"
        text={translate('openSettings')}
        onPress={() => void LocationService.goToSetting().then(onAsked)}
      />
    </View>
  );
}

const { space } = LightTheme;

const styles = StyleSheet.create({
  gap: { height: scaledSize.verticalScale(space[3]) },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  reason: { width: scaledSize.scale(243 + 64) },
});
