import type { ComponentProps } from 'react';
import { Footer, type FooterProps } from '../../frame';
import { FormButton } from './FormButton';

type FormFooterProps<Values extends object> = ComponentProps<typeof FormButton<Values>> &
  Pick<FooterProps, 'shadow'> & { footerTestID?: string };

/** Submits a form from the bottom of its screen. */
export const FormFooter = <Values extends object>({
  shadow,
  footerTestID,
  ...button
}: FormFooterProps<Values>) => (
  <Footer shadow={shadow} paddingTop="3" paddingBottom="3" testID={footerTestID}>
    <FormButton {...button} />
  </Footer>
);
