import { StyleSheet } from 'react-native';
import { type LastLocation, NavigationService, scaled, translatorOf } from '@/core';
import { Chevron, LightTheme, Row, withIconResizeHOC } from '@/common-ui';

const translate = translatorOf({ shopping: { selectYourLocation: 'Select your location' } });

/** Around which place a list looks. A touch leads to where another one is chosen. */
export const PlaceRow = ({ place, testID }: { place?: LastLocation; testID?: string }) => (
  <Row
    leading={withIconResizeHOC(icons.locationPrimary, { s: 24 })}
    title={place?.description || translate('shopping.selectYourLocation')}
    titleVariant="bodyBold"
    trailing={<Chevron />}
    onPress={() => NavigationService.navigateWithoutAuthentication('setLocationScreen')}
    style={styles.place}
    testID={testID}
  />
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
});
