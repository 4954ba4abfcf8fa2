import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { LightTheme } from '../theme';

/** The ground of the screens around signing in, where these are colourful. */
export const ColorfulGround = () => (
  <LinearGradient
    colors={LightTheme.colors.signInGround}
    start={{ x: 0.871, y: 0 }}
    end={{ x: 0, y: 1 }}
    style={StyleSheet.absoluteFill}
  />
);
