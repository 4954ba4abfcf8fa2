import { View } from 'react-native';
import { scaleXStyleRTL } from '../helpers/direction';
import { LightTheme } from '../theme';
import { withIconResizeHOC } from './withIconResizeHOC';

type ChevronProps = { size?: number; color?: string; testID?: string };

/** At the end of what leads on, pointing there. */
export const Chevron = ({ size = 24, color = colors.black60, testID }: ChevronProps) => (
  <View style={{ transform: [{ scaleX: scaleXStyleRTL() }] }} testID={testID}>
    {withIconResizeHOC(components.icons.chevronRightCustom, { s: size, color })}
  </View>
);

const { colors, components } = LightTheme;
