import { StyleSheet } from 'react-native';
import { type LastLocation, NavigationService, scaled, translatorOf } from '@/core';
import { Chevron, LightTheme, Row, withIconResizeHOC } from '@/common-ui';

const translate = translatorOf({ shopping: { selectYourLocation: 'Select your location' } });

type PlaceRowProps = {
  place?: LastLocation;
  /** On a ground of its own, below a search on white. */
  isBar?: boolean;
  testID?: string;
};

/** Around which place a list looks. A touch leads to where another one is chosen. */
export const PlaceRow = ({ place, isBar = false, testID }: PlaceRowProps) => (
  <Row
    leading={withIconResizeHOC(icons.locationPrimary, { s: 24 })}
    title={place?.description || translate('shopping.selectYourLocation')}
    titleVariant="bodyBold"
    trailing={<Chevron />}
    onPress={() => NavigationService.navigateWithoutAuthentication('setLocationScreen')}
    style={[styles.place, isBar && styles.bar]}
    testID={testID}
  />
);

const { colors, components, radius, sizes, space } = LightTheme;
const { icons } = components;

const styles = StyleSheet.create({
  place: {
    gap: scaled(space[2]),
    minHeight: scaled(44),
    paddingHorizontal: scaled(space[4]),
    marginBottom: scaled(space[2]),
  },
  bar: {
    marginHorizontal: scaled(sizes.horizontalPadding),
    marginBottom: scaled(space[3]),
    paddingHorizontal: scaled(space[3]),
    borderRadius: radius.full,
    backgroundColor: colors.grayscale2,
  },
});
