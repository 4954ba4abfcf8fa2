import { Footer } from '../frame';
import type { Form } from '../inputs/form';
import { FormButton } from '../inputs/form/FormButton';
import { authFoot, authLook } from './look';

type AuthFooterProps<Values extends object> = {
  form: Form<Values>;
  text: string;
  loadingText?: string;
  testID: string;
};

/** Submits the form of an `AuthScreen`. */
export const AuthFooter = <Values extends object>(button: AuthFooterProps<Values>) => (
  <Footer {...authFoot}>
    <FormButton type={authLook.main} {...button} />
  </Footer>
);
