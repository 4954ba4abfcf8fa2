import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import {
  Container,
  Content,
  type Form,
  FormFooter,
  Header,
  LightTheme,
  Step,
  Text,
} from '@/common-ui';
import { translate, type TextKey } from '../texts';

export const FormTitle = ({ text }: { text: TextKey }) => (
  <Text variants="h5" role="heading" textAlignCenter>
    {translate(text)}
  </Text>
);

type FormScreenProps<Values extends object> = {
  form: Form<Values>;
  /** Counted from 0. */
  step: number;
  steps: number;
  submit: TextKey;
  isLoading?: boolean;
  onBack?: () => void;
  children: ReactNode;
};

/** A step of the verification on which the member tells who they are. */
export const FormScreen = <Values extends object>({
  form,
  step,
  steps,
  submit,
  isLoading,
  onBack,
  children,
}: FormScreenProps<Values>) => (
  <Container
    HeaderComponentContainer={Header}
    headerComponentProps={{ title: translate('kyc.title'), backButtonOnPress: onBack }}
  >
    <Content scrollEnabled contentContainerStyle={styles.fields}>
      <Steps at={step} of={steps} />
      {children}
    </Content>
    <FormFooter form={form} disabled={isLoading} text={translate(submit)} testID="kyc_submit" />
  </Container>
);

/** How far the member has come. */
export const Steps = ({ at, of }: { at: number; of: number }) => (
  <Step
    numberNode={of}
    activePos={at}
    completedPos={Array.from({ length: at }, (_, done) => done)}
  />
);

const styles = StyleSheet.create({ fields: { gap: scaled(LightTheme.space[4]) } });
