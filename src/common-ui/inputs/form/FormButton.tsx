import { useEffect } from 'react';
import { Button, type ButtonProps } from '../../button';
import type { Form } from './formStore';
import { useFormState } from './useForm';

type FormButtonProps<Values extends object> = Omit<ButtonProps, 'onPress' | 'loading'> & {
  form: Form<Values>;
  /** Can't be pressed until every field is right. Else a press tells what is wrong. */
  waitsForValid?: boolean;
};

/** Submits a form, and shows that it's under way. */
export function FormButton<Values extends object>({
  form,
  waitsForValid = false,
  disabled,
  ...rest
}: FormButtonProps<Values>) {
  const isSubmitting = useFormState(form, (state) => state.isSubmitting);
  const isWrong = useFormState(form, ({ errors }) => Object.values(errors).some(Boolean));
  useEffect(() => {
    form.lock(!!disabled);
    return () => form.lock(false);
  }, [form, disabled]);
  return (
    <Button
      {...rest}
      loading={isSubmitting}
      disabled={disabled || (waitsForValid && isWrong) || undefined}
      onPress={form.submit}
    />
  );
}
