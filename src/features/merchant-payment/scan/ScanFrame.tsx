import { StyleSheet, View, type ViewStyle } from 'react-native';
import { scaled } from '@/core';
import { LightTheme } from '@/common-ui';
import { CameraWindow } from '@/domain/camera/CameraWindow';

const { space } = LightTheme;

/** Centres what it holds on the frame. The eye takes what stands a little higher for the middle. */
export const aroundFrame: ViewStyle = {
  ...StyleSheet.absoluteFill,
  alignItems: 'center',
  justifyContent: 'center',
  paddingBottom: scaled(space[10]),
};

/** Shows where to hold the code. It's read anywhere in the picture. */
export const ScanFrame = () => (
  <View pointerEvents="none" style={aroundFrame}>
    <CameraWindow style={styles.window} />
  </View>
);

const styles = StyleSheet.create({ window: { width: scaled(272), aspectRatio: 1 } });
