import { StyleSheet, View } from 'react-native';
import { scaled } from '@/core';
import { Button, Container, Content, Footer, Header, LightTheme, Text } from '@/common-ui';
import { Steps } from '../form/FormScreen';
import { translate } from '../texts';
import { useVendorCheck } from './useVendorCheck';

const label = 'kyc.documentInstruction';
const accepted = [
  `${label}.passport`,
  `${label}.driverLicense`,
  `${label}.govermentIdCard`,
] as const;

/** Which documents the vendor accepts, and the way to its screens. */
export default function KYCDocumentInstructionScreen() {
  const { isChecking, start } = useVendorCheck();
  return (
    <Container
      HeaderComponentContainer={Header}
      headerComponentProps={{ title: translate('kyc.title') }}
    >
      <Content scrollEnabled contentContainerStyle={styles.content}>
        <Steps at={1} of={2} />
        <Text variants="h5" role="heading" textAlignCenter>
          {translate(`${label}.identifyVerification`)}
        </Text>
        <Text variants="bodyLarge">{translate(`${label}.instruction3`)}</Text>
        <View style={styles.accepted}>
          {accepted.map((document) => (
            <Text key={document} variants="bodyLargeBold">
              {translate(document)}
            </Text>
          ))}
        </View>
      </Content>
      <Footer paddingTop="3" paddingBottom="3">
        <Button
          text={translate('next')}
          loading={isChecking}
          onPress={() => void start()}
          testID="kyc_start_vendor"
        />
      </Footer>
    </Container>
  );
}

const { space } = LightTheme;

const styles = StyleSheet.create({
  content: { gap: scaled(space[4]) },
  accepted: { gap: scaled(space[2]), paddingLeft: scaled(space[4]) },
});
