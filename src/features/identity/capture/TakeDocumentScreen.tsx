import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import {
  AppVectorIcons,
  Button,
  Footer,
  Header,
  IconButton,
  LightTheme,
  Loading,
  Text,
} from '@/common-ui';
import { CameraProblem } from '@/domain/camera/CameraProblem';
import { CameraWindow } from '@/domain/camera/CameraWindow';
import { DocumentCamera } from '@/platform/document-camera';
import { translate } from '../texts';
import { useTakeDocument } from './useTakeDocument';

const label = 'kyc.documentInstruction';

type TakeDocument = ReturnType<typeof useTakeDocument>;

const Viewfinder = ({ view, camera, frame, flash }: TakeDocument) => (
  <>
    <DocumentCamera
      ref={view}
      isActive={camera.isRunning}
      hasFlash={flash?.isOn}
      onReady={camera.onReady}
      onError={camera.onError}
      style={StyleSheet.absoluteFill}
    />
    <CameraWindow style={frame} />
    {!camera.isReady && (
      <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.middle]}>
        <Loading size="small" color={colors.white} />
      </View>
    )}
  </>
);

const FlashButton = ({ isOn, toggle }: NonNullable<TakeDocument['flash']>) => (
  <IconButton
    accessibilityLabel={translate(`${label}.flash`)}
    aria-checked={isOn}
    icon={({ size }) => (
      <AppVectorIcons
        type="MaterialCommunityIcons"
        name={isOn ? 'flash' : 'flash-off'}
        size={size}
        color={colors.white}
      />
    )}
    onPress={toggle}
    testID="kyc_flash"
  />
);

/** Photographs one side of the document, and cuts the picture to the frame that it was held in. */
export default function TakeDocumentScreen() {
  const document = useTakeDocument();
  const { camera, choose, flash, isWorking } = document;
  const problem = camera.status && camera.status !== 'granted' ? camera.status : undefined;
  return (
    <View style={styles.screen}>
      <View style={styles.view} onLayout={document.onLayout}>
        {camera.status === 'granted' && <Viewfinder {...document} />}
        {problem && (
          <CameraProblem
            text={translate(
              `${label}.${problem === 'unavailable' ? 'msgNoCamera' : 'msgPermissionDenied'}`,
            )}
            onOpenSettings={problem === 'unavailable' ? undefined : camera.openSettings}
          />
        )}
      </View>
      <Header
        translucent
        isDark
        title={translate(`${label}.titleScanDocument`)}
        backButtonOnPress={document.goBack}
        rightActionComponent={flash && !problem && <FlashButton {...flash} />}
      />
      <Footer paddingTop="4" paddingBottom="3" style={styles.panel}>
        <Text variants="body" textAlignCenter>
          {translate(`${label}.lblTakePictureNote`)}
        </Text>
        <Button
          text={translate(`${label}.btnCapture`)}
          loading={isWorking}
          loadingText=" "
          disabled={!camera.isReady || !!problem || isWorking}
          onPress={() => void document.capture()}
          testID="kyc_capture"
        />
        {!!choose && (
          <Button
            type="linked"
            text={translate(`${label}.btnChooseFile`)}
            disabled={isWorking}
            onPress={() => void choose()}
            testID="kyc_choose"
          />
        )}
      </Footer>
    </View>
  );
}

const { colors, space } = LightTheme;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  middle: { alignItems: 'center', justifyContent: 'center' },
  // What is photographed is what shows here, so that the frame is in the middle of both.
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  panel: { gap: scaled(space[4]) },
});
