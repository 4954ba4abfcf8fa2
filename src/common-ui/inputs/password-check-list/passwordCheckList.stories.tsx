import { useState } from 'react';
import { Box } from '../../box';
import { fieldControls, live } from '../LiveField';
import { playable } from '../../helpers/playable';
import {
  newPasswordRules,
  NewPasswordInput as PlainNewPasswordInput,
  PasswordCheckList as PlainPasswordCheckList,
  PasswordCheckListBottomSheet as PlainInSheet,
  ShowPasswordButton,
} from '.';
import type { PasswordCheckListProps } from '.';

export default { title: 'Inputs/PasswordCheckList' };

const PasswordCheckList = playable(PlainPasswordCheckList, {
  controls: { placeholder: '', minLength: 8, startChecking: false, disabled: false, secure: false },
});
const PasswordCheckListBottomSheet = playable(live(PlainInSheet), {
  controls: { label: '', placeholder: '', minLength: 8, startChecking: false, secure: false },
});
const NewPasswordInput = playable(PlainNewPasswordInput, {
  controls: {
    placeholder: '',
    isOnColor: false,
    ...fieldControls,
  },
});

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

export const NewPassword = () => {
  const [value, setValue] = useState('Sunny');
  return <NewPasswordInput value={value} onChangeText={setValue} />;
};

export const InSheet = () => (
  <PasswordCheckListBottomSheet
    label="Password"
    rules={newPasswordRules}
    value="Sunny"
    startChecking
  />
);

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
