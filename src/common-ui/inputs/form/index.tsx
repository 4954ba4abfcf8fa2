import { useMemo, type ReactNode } from 'react';
import type { Focusable } from '../field';
import type { Form } from './formStore';
import { useFormState } from './useForm';

export { FormButton } from './FormButton';
export type { Form, FormErrors, FormOptions } from './formStore';
export { useForm, useFormState } from './useForm';

type FieldOptions = {
  /** Shows what is wrong with an entry while it's typed, as with an amount above the balance. */
  isJudgedAtOnce?: boolean;
};

/** One field of a form. `input` holds all that an input of the kit needs of it. */
export function useField<Values extends object, Name extends keyof Values>(
  form: Form<Values>,
  name: Name,
  { isJudgedAtOnce = false }: FieldOptions = {},
) {
  const value = useFormState(form, ({ values }) => values[name]);
  const isTouched = useFormState(form, ({ touched }) => !!touched[name]);
  const isSubmitting = useFormState(form, (state) => state.isSubmitting);
  const wrong = useFormState(form, ({ errors }): string | undefined => errors[name] || undefined);
  const { onChangeText, onChangeValue, ...handlers } = useMemo(() => {
    const set = (next: Values[Name]) => form.set(name, next);
    return {
      onChangeText: set,
      onChangeValue: (amount: string | null) => set((amount ?? '') as Values[Name]),
      onDateChange: set,
      onTimeChange: set,
      onBlur: () => form.touch(name),
      getInputRef: (input: Focusable | null) => form.place(name, input),
      onSubmitEditing: () => form.onReturn(name),
    };
  }, [form, name]);
  const error = isTouched || (isJudgedAtOnce && value) ? wrong : undefined;
  const status = isSubmitting ? 'Disabled' : error ? 'Error' : 'Normal';
  const shared = {
    ...handlers,
    value,
    status: status as 'Disabled' | 'Error' | 'Normal',
    messageError: error,
    returnKeyType: form.isLast(name) ? ('go' as const) : ('next' as const),
    // The form decides where the focus goes, so that the keyboard stays from field to field. Browsers
    // know only the older name.
    submitBehavior: 'submit' as const,
    blurOnSubmit: false,
  };
  return {
    value,
    /** What to show under the field: nothing until the member has left it. */
    error,
    isTouched,
    set: onChangeText,
    touch: handlers.onBlur,
    input: { ...shared, onChangeText },
    /** The same for an `AmountInput`, whose text is "1,234.50" where the amount is 1234.50. */
    amountInput: { ...shared, onChangeValue },
  };
}

type FormFieldProps<Values extends object, Name extends keyof Values> = FieldOptions & {
  form: Form<Values>;
  name: Name;
  children: (field: ReturnType<typeof useField<Values, Name>>) => ReactNode;
};

/** Draws one field of a form, on its own: `{({ input }) => <TextInputBase {...input} />}`. */
export const FormField = <Values extends object, Name extends keyof Values>({
  form,
  name,
  children,
  ...options
}: FormFieldProps<Values, Name>) => children(useField(form, name, options));
