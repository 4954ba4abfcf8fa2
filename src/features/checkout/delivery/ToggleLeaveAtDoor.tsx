import { StyleSheet, View } from 'react-native';
import { scaled, translate } from '@/core';
import { concatTestID, LightTheme, Text, Toggle } from '@/common-ui';

type ToggleLeaveAtDoorProps = {
  value?: boolean;
  onChangeValue?: (value: boolean) => void;
  disabled?: boolean;
  testID?: string;
};

/** Whether a parcel may be left where nobody takes it. */
export const ToggleLeaveAtDoor = ({
  value = false,
  onChangeValue,
  disabled = false,
  testID = '',
}: ToggleLeaveAtDoorProps) => (
  <View style={styles.row}>
    <Toggle
      value={value}
      onToggle={onChangeValue}
      disabled={disabled}
      aria-label={translate('leaveAtDoor')}
      testID={concatTestID(testID, 'toggle')}
    />
    <Text
      variants="bodyLarge"
      color={LightTheme.colors.grayscale80}
      testID={concatTestID(testID, 'title')}
    >
      {translate('leaveAtDoor')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(LightTheme.sizes[3]) },
});
