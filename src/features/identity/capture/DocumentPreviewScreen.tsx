import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { Button, Container, Content, Footer, Header, Image, LightTheme, Text } from '@/common-ui';
import { translate } from '../texts';
import { useDocumentPreview } from './useDocumentPreview';

/** Whether everything on the document can be read is for the member to judge. */
export default function DocumentPreviewScreen() {
  const { picture, proportions, label, captureAgain, goOn, goBack } = useDocumentPreview();
  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{
        title: translate('kyc.documentInstruction.titleDocumentReview'),
        backButtonOnPress: goBack,
      }}
    >
      <Content scrollEnabled contentContainerStyle={styles.content}>
        <Image
          source={{ uri: picture }}
          isPrivate
          resizeMode="contain"
          accessibilityLabel={translate('kyc.documentInstruction.titleDocumentReview')}
          style={[styles.picture, { aspectRatio: proportions }]}
          testID="kyc_picture"
        />
        <Text variants="bodyLarge" textAlignCenter>
          {translate('kyc.documentInstruction.lblNote')}
        </Text>
      </Content>
      <Footer paddingTop="3" paddingBottom="3">
        <Button
          type="linked"
          text={translate('kyc.documentInstruction.btnCaptureAgain')}
          onPress={captureAgain}
          testID="kyc_capture_again"
        />
        <Button text={label} onPress={goOn} testID="kyc_go_on" />
      </Footer>
    </Container>
  );
}

const { space } = LightTheme;

const styles = StyleSheet.create({
  content: { gap: scaled(space[4]) },
  picture: { width: '100%' },
});
