import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { scaled, scaledSize } from '@/core';
import {
  Header,
  Image,
  LightTheme,
  Loading,
  Text,
  Touchable,
  useInsets,
  withIconResizeHOC,
} from '@/common-ui';
import { CameraProblem } from '@/domain/camera/CameraProblem';
import { CodeCamera } from '@/platform/code-camera';
import { translate } from '../texts';
import { aroundFrame, ScanFrame } from './ScanFrame';
import { TextInputDrawer } from './TextInputDrawer';
import { useScanQR } from './useScanQR';

const Fades = () => (
  <>
    <LinearGradient pointerEvents="none" colors={fade} style={styles.topFade} />
    <LinearGradient pointerEvents="none" colors={fade} style={styles.bottomFade} />
  </>
);

/** Reads a payment code with the camera, and leads to paying whom it names. */
export default function ScanQRCodeScreen() {
  const { camera, drawer, ...scan } = useScanQR();
  const { bottom } = useInsets();
  const problem = camera.status && camera.status !== 'granted' ? camera.status : undefined;
  const isBusy = scan.isReading || (!camera.isReady && !problem);

  return (
    <View style={styles.screen}>
      {camera.status === 'granted' && (
        <>
          <CodeCamera
            kinds={['qr']}
            isActive={camera.isRunning}
            onCodes={camera.onCodes}
            onReady={camera.onReady}
            onError={camera.onError}
            style={StyleSheet.absoluteFill}
          />
          <ScanFrame />
          <Fades />
        </>
      )}
      {scan.onlyTransferToExternal && (
        <Image source={images['external-branches']} style={styles.branches} />
      )}
      <Header
        translucent
        isDark
        title={translate('payment.scanQr.title')}
        backButtonOnPress={scan.goBack}
        backIconProps={{ testID: 'scan_qrcode_close_button' }}
        style={styles.header}
      />
      <View style={styles.middle}>
        {problem && (
          <CameraProblem
            text={translate(
              problem === 'unavailable'
                ? 'payment.scanQr.noCamera'
                : 'payment.scanQr.permissionRequire',
            )}
            onOpenSettings={problem === 'unavailable' ? undefined : camera.openSettings}
          />
        )}
      </View>
      <Touchable
        disabled={scan.isReading}
        onPress={scan.openDrawer}
        style={[styles.typing, { marginBottom: bottom + edge }]}
        testID="scan_qrcode_enter_code_manual_button"
      >
        {withIconResizeHOC(icons.keyboardIcon, { s: iconSizes[2], color: colors.white })}
        <Text variants="bodyLarge" color={colors.white} style={styles.typingText}>
          {translate('payment.scanQr.enterCode')}
        </Text>
      </Touchable>
      {isBusy && (
        // The way back stays open below it.
        <View pointerEvents="none" style={[aroundFrame, scan.isReading && styles.dimming]}>
          <Loading size="small" color={colors.white} />
        </View>
      )}
      <TextInputDrawer ref={drawer} onClosed={scan.onDrawerClosed} />
    </View>
  );
}

const { colors, components, fontWeights, iconSizes, images, radius, sizes, space } = LightTheme;
const { icons } = components;
const fade = [colors.black60, colors.black12, colors.transparent] as const;
const edge = scaled(sizes.horizontalPadding);
const quarter = { position: 'absolute', left: 0, right: 0, height: '25%' } as const;

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.black },
  topFade: { ...quarter, top: 0 },
  bottomFade: { ...quarter, bottom: 0, transform: [{ scaleY: -1 }] },
  branches: {
    position: 'absolute',
    bottom: scaled(122),
    width: scaledSize.deviceWidth,
    height: scaled(96),
  },
  header: { position: 'relative', zIndex: 0 },
  middle: { flex: 1, justifyContent: 'center' },
  typing: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: scaled(space[2]),
    minHeight: Math.max(scaled(sizes[12]), 44),
    paddingHorizontal: scaled(space[5]),
    borderRadius: radius.full,
    backgroundColor: colors.white20,
  },
  typingText: { fontWeight: fontWeights.semibold },
  dimming: { backgroundColor: colors.black60 },
});
