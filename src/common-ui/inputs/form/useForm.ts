import { useEffect, useReducer, useState, useSyncExternalStore } from 'react';
import { formStore, type Form, type FormOptions, type FormState } from './formStore';

/** A form's values, errors and touched marks, and its submit. Typing in it doesn't draw the caller. */
export function useForm<Values extends object>(options: FormOptions<Values>): Form<Values> {
  // `useOnceDrawn` would also send a form whose owner has gone meanwhile.
  const [tries, askToSend] = useReducer((count: number) => count + 1, 0);
  const [form] = useState(() => formStore(options, askToSend));
  useEffect(() => form.renew(options, tries));
  return form;
}

/** Draws the caller again only when the selected part changes. Select a value, not a new object. */
export function useFormState<Values extends object, Part>(
  form: Form<Values>,
  select: (state: FormState<Values>) => Part,
): Part {
  return useSyncExternalStore(form.subscribe, () => select(form.get()));
}
