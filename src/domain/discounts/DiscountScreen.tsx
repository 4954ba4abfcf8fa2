import type { ReactNode } from 'react';
import { Button, type ButtonProps, Container, Footer, Header, ModalCustom } from '@/common-ui';

type DiscountScreenProps = {
  visible: boolean;
  onDismiss?: () => void;
  title: string;
  children: ReactNode;
};

/** The whole screen on which discounts are chosen, above the one that they are for. */
export const DiscountScreen = ({ visible, onDismiss, title, children }: DiscountScreenProps) => (
  <ModalCustom visible={visible} label={title} onRequestClose={onDismiss}>
    <Container>
      <Header title={title} backButtonOnPress={() => onDismiss?.()} />
      {children}
    </Container>
  </ModalCustom>
);

/** Hands the choice over. */
export const DiscountButton = (props: ButtonProps) => (
  <Footer paddingTop="3" paddingBottom="3">
    <Button {...props} />
  </Footer>
);
