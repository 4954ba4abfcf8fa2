import { RefreshControl, type RefreshControlProps } from 'react-native';
import { LightTheme } from '../theme';

const { primary } = LightTheme.colors;

export const PullControl = (props: RefreshControlProps) => (
  <RefreshControl tintColor={primary} colors={[primary]} {...props} />
);
