import { RefreshControl as DeviceControl, type RefreshControlProps } from 'react-native';
import { LightTheme } from '../theme';

const { primary } = LightTheme.colors;

/** For the `refreshControl` of any scroll area: pulling it down at its top calls `onRefresh`. */
export const RefreshControl = (props: RefreshControlProps) => (
  <DeviceControl tintColor={primary} colors={[primary]} {...props} />
);
