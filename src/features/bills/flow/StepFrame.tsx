import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { scaled } from '@/core';
import { Container, Content, type Form, FormFooter, Header, LightTheme } from '@/common-ui';
import { translate } from '../texts';
import type { Biller } from './bill';
import { BillerBlock } from './BillerBlock';
import { useTestIDs } from './testIDs';

type StepFrameProps<Values extends object> = {
  title: string;
  biller: Biller;
  /** Its button leads on. */
  form: Form<Values>;
  isLocked?: boolean;
  children: ReactNode;
};

/** A step on the way to the confirmation: whom it goes to, and what the member enters. */
export function StepFrame<Values extends object>(props: StepFrameProps<Values>) {
  const { title, biller, form, isLocked, children } = props;
  const idOf = useTestIDs();
  return (
    <Container
      HeaderComponentContainer={<Header title={title} />}
      style={styles.screen}
      testID={idOf('container')}
    >
      <Content scrollEnabled contentContainerStyle={styles.body} testID={idOf('content')}>
        <BillerBlock biller={biller} />
        {children}
      </Content>
      <FormFooter
        form={form}
        text={translate('next')}
        disabled={isLocked}
        footerTestID={idOf('footer')}
        testID={idOf('submitButton')}
      />
    </Container>
  );
}

const { colors, sizes, space } = LightTheme;

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background },
  body: { gap: scaled(space[4]), padding: scaled(sizes.horizontalPadding) },
});
