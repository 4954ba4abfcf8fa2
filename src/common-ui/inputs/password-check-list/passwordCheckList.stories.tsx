import { useState } from 'react';
import { Box } from '../../box';
import { newPasswordRules, NewPasswordInput, PasswordCheckList, ShowPasswordButton } from '.';
import type { PasswordCheckListProps } from '.';

export default { title: 'Inputs/PasswordCheckList' };

function Field({ value: start = '', ...rest }: PasswordCheckListProps) {
  const [value, setValue] = useState(start);
  const [isHidden, setHidden] = useState(true);
  const [wasLeft, setLeft] = useState(false);
  return (
    <PasswordCheckList
      placeholder="Password"
      startChecking={wasLeft}
      {...rest}
      value={value}
      onChangeText={setValue}
      onBlur={() => setLeft(true)}
      secure={isHidden}
      right={
        <ShowPasswordButton
          secure={isHidden}
          disabled={rest.disabled}
          onPress={() => setHidden(!isHidden)}
        />
      }
    />
  );
}

export const NewPassword = ({ value: start = 'Sunny' }: { value?: string }) => {
  const [value, setValue] = useState(start);
  return <NewPasswordInput value={value} onChangeText={setValue} />;
};
NewPassword.controls = { value: 'Sunny' };

export const States = () => (
  <Box gap={16}>
    <Field rules={['notEmpty']} />
    <Field rules={['notEmpty']} value="something" />
    <Field rules={['notEmpty']} startChecking />
    <Field rules={newPasswordRules} value="abcdefgh" startChecking />
    <Field rules={['custom']} value="something" startChecking showCustomMessage />
    <Field value="something" disabled />
  </Box>
);
