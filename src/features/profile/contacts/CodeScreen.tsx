import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { Container, Content, Header, LightTheme, Text } from '@/common-ui';
import { CodeEntry } from '@/domain/one-time-codes/CodeEntry';
import type { useCodeEntry } from '@/domain/one-time-codes/useCodeEntry';
import { type TextKey, translate } from '../texts';

type CodeScreenProps = {
  title: TextKey;
  description: TextKey;
  address: string;
  entry: ReturnType<typeof useCodeEntry>;
  testID: string;
};

/** Takes the code that proves a new e-mail address or phone. */
export const CodeScreen = ({ title, description, address, entry, testID }: CodeScreenProps) => (
  <Container
    HeaderComponentContainer={Header}
    headerComponentProps={{ title: translate(title) }}
    testID={`${testID}_container`}
  >
    <Content scrollEnabled contentContainerStyle={styles.content} testID={`${testID}_content`}>
      <Text variants="h4" role="heading" testID={`${testID}_header`}>
        {translate('otpVerification.enterCode')}
      </Text>
      <Text variants="bodyLarge">{translate(description)}</Text>
      <Text variants="bodyLargeBold">{address}</Text>
      <CodeEntry
        entry={entry}
        testIDs={{
          input: `${testID}_input`,
          resend: `${testID}_resendOTP`,
          message: `${testID}_errorMessage`,
          loading: `${testID}_loading`,
          waiting: `${testID}_countdown`,
          countdown: `${testID}_countdownValue`,
        }}
      />
    </Content>
  </Container>
);

const styles = StyleSheet.create({ content: { gap: scaled(LightTheme.space[4]) } });
