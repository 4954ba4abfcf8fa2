import { Footer } from '../frame';
import type { Form } from '../inputs/form';
import { FormButton } from '../inputs/form/FormButton';
import { authFoot, type AuthGround, authGround } from './look';

type AuthFooterProps<Values extends object> = {
  form: Form<Values>;
  text: string;
  loadingText?: string;
  disabled?: boolean;
  ground?: AuthGround;
  testID: string;
};

/** Submits the form of an `AuthScreen`. */
export const AuthFooter = <Values extends object>({
  ground: { look } = authGround,
  ...button
}: AuthFooterProps<Values>) => (
  <Footer {...authFoot} backgroundColor={look.footer}>
    <FormButton type={look.main} {...button} />
  </Footer>
);
