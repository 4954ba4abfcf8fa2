import { Footer } from '../frame';
import type { Form } from '../inputs/form';
import { FormButton } from '../inputs/form/FormButton';
import { authLook } from './look';

type AuthFooterProps<Values extends object> = { form: Form<Values>; text: string; testID: string };

/** Submits the form of an `AuthScreen`. */
export const AuthFooter = <Values extends object>(button: AuthFooterProps<Values>) => (
  <Footer backgroundColor={authLook.footer} shadow="none" paddingTop="3" paddingBottom="3">
    <FormButton type={authLook.main} {...button} />
  </Footer>
);
