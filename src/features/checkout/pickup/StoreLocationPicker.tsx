import { type ComponentProps, useState } from 'react';
import { concatTestID, LightTheme, withIconResizeHOC } from '@/common-ui';
import { type BusinessLocation, LocationPicker } from '@/domain/merchants/LocationPicker';
import { keyboard } from '@/platform/keyboard';
import { PressedField } from '../PressedField';

type Field = Pick<
  ComponentProps<typeof PressedField>,
  'label' | 'placeholder' | 'disabled' | 'status' | 'messageError' | 'getInputRef'
>;

type StoreLocationPickerProps = Field & {
  value?: BusinessLocation;
  /** Where the merchant's goods can be picked up. */
  data?: readonly BusinessLocation[];
  isLoading?: boolean;
  /** Asks for them again where they couldn't be had. */
  onRetry?: () => void;
  onChangeLocation?: (location: BusinessLocation) => void;
  testID?: string;
};

/** A field that lets the member choose one of a merchant's stores. */
export function StoreLocationPicker({
  value,
  data,
  isLoading,
  onRetry,
  onChangeLocation,
  testID = '',
  ...field
}: StoreLocationPickerProps) {
  const [visible, setVisible] = useState(false);
  function open() {
    keyboard.dismiss();
    setVisible(true);
  }
  return (
    <>
      <PressedField
        {...field}
        value={value?.businessLocation ?? ''}
        iconRight={withIconResizeHOC(LightTheme.components.icons.dropdownArrow, { s: 24 })}
        onPress={open}
        pressTestID={concatTestID(testID, 'time_picker')}
        testID={concatTestID(testID, 'input')}
      />
      <LocationPicker
        data={data}
        isLoading={isLoading}
        onRetry={onRetry}
        visible={visible}
        setVisible={setVisible}
        locationSelected={value}
        setLocationSelected={({ businessLocationId, businessLocation }) =>
          onChangeLocation?.({ businessLocationId, businessLocation })
        }
        testID={testID}
      />
    </>
  );
}
