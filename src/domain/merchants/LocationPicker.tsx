import { translate } from '@/core';
import { LightTheme, SingleDrawerWithSearch } from '@/common-ui';

export type BusinessLocation = {
  businessLocationId?: number | null;
  businessLocation?: string | null;
};

type LocationRow<Location> = Location & {
  title?: string;
  icon?: typeof components.icons.locationPrimary;
};

type LocationPickerProps<Location> = {
  data?: readonly Location[];
  isLoading?: boolean;
  onRetry?: () => void;
  visible?: boolean;
  /** Hears false whenever the sheet has closed. */
  setVisible?: (isVisible: boolean) => void;
  locationSelected?: Location | null;
  setLocationSelected?: (location: LocationRow<Location>) => void;
  /** One point of the sheet stays in view while it is closed. */
  isAlwaysOpen?: boolean;
  testID?: string;
};

/** To pick one of a store's locations. */
export function LocationPicker<Location extends BusinessLocation>({
  data,
  isLoading,
  onRetry,
  visible,
  setVisible,
  locationSelected,
  setLocationSelected,
  isAlwaysOpen,
  testID,
}: LocationPickerProps<Location>) {
  const rows = data?.map((location) => ({
    ...location,
    title: location.businessLocation ?? '',
    icon: components.icons.locationPrimary,
  }));
  return (
    <SingleDrawerWithSearch<LocationRow<Location>>
      title={translate('storeLocation')}
      data={rows}
      isLoading={isLoading}
      onRetry={onRetry}
      visible={visible}
      onDismiss={() => setVisible?.(false)}
      itemSelected={locationSelected}
      uniqueIdField="businessLocationId"
      onSelect={setLocationSelected}
      useSearch={false}
      itemVariant="outline-only-bottom"
      isCountryCode
      isPaddingIcon
      useColorPrimary
      isMultiLine
      isAlwaysOpen={isAlwaysOpen}
      testID={`${testID ?? 'store'}_location_picker`}
    />
  );
}

const { components } = LightTheme;
