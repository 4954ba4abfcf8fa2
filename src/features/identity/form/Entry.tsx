import type { ComponentProps } from 'react';
import { FormField, TextInputBase, type Form } from '@/common-ui';
import { translate, type TextKey } from '../texts';

type EntryProps<Values extends object> = Omit<
  ComponentProps<typeof TextInputBase.WithLabel>,
  'label' | 'placeholder' | 'testID' | 'isShowOptional'
> & {
  form: Form<Values>;
  name: keyof Values & string;
  label: TextKey;
  /** "Enter your …" when left out. */
  placeholder?: TextKey;
  hint?: TextKey;
  isOptional?: boolean;
  isJudgedAtOnce?: boolean;
};

/** A text that the member types about themselves. */
export const Entry = <Values extends object>({
  form,
  name,
  label,
  placeholder,
  hint,
  isOptional,
  isJudgedAtOnce,
  ...field
}: EntryProps<Values>) => (
  <FormField form={form} name={name} isJudgedAtOnce={isJudgedAtOnce}>
    {({ input }) => (
      <TextInputBase.WithLabel
        {...field}
        {...input}
        value={String(input.value ?? '')}
        onChangeText={(text) => input.onChangeText(text as Values[typeof name])}
        label={`${translate(label)}${isOptional ? translate('kyc.generalInformation.optional') : ''}`}
        placeholder={
          placeholder
            ? translate(placeholder)
            : translate('pldEnterInput', { title: translate(label) })
        }
        messageDescription={translate(hint)}
        testID={`kyc_${name}`}
      />
    )}
  </FormField>
);
