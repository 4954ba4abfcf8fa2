import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import {
  AlertStatic,
  Button,
  Container,
  Content,
  Footer,
  Header,
  Image,
  LightTheme,
  Text,
} from '@/common-ui';
import { Steps } from '../form/FormScreen';
import { translate } from '../texts';
import { Examples } from './Examples';

/** How to hold still for a picture of one's face. */
export default function FaceInstructionStep() {
  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{ title: translate('kyc.title') }}
    >
      <Content scrollEnabled contentContainerStyle={styles.content}>
        <Steps at={1} of={3} />
        <Text variants="h5" role="heading" textAlignCenter>
          {translate('kyc.faceInstruction.title')}
        </Text>
        <Text variants="body" textAlignCenter>
          {translate('kyc.faceInstruction.messageRemind')}
        </Text>
        <View style={styles.face}>
          <Image
            source={images['face-guideline']}
            isFramed={false}
            resizeMode="contain"
            style={styles.guideline}
          />
        </View>
        <Examples
          height={121.33}
          examples={[
            { icon: icons.faceGuideline1, text: 'kyc.faceInstruction.lblRemind1', isGood: true },
            { icon: icons.faceGuideline2, text: 'kyc.faceInstruction.lblRemind2' },
            { icon: icons.faceGuideline3, text: 'kyc.faceInstruction.lblRemind3' },
          ]}
        />
      </Content>
      <Footer paddingTop="3" paddingBottom="3">
        <Button
          text={translate('kyc.faceInstruction.btnStartScan')}
          onPress={() =>
            AlertStatic.show('Show Jumio for the capture your face feature', { type: 'normal' })
          }
        />
      </Footer>
    </Container>
  );
}

const { components, images, space } = LightTheme;
const { icons } = components;
const styles = StyleSheet.create({
  content: { gap: scaled(space[4]) },
  face: { alignItems: 'center' },
  guideline: { width: scaled(186), height: scaled(234) },
});
