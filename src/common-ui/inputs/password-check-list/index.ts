export { NewPasswordInput } from './NewPasswordInput';
export { PasswordCheckListBottomSheet } from './PasswordCheckListBottomSheet';
export { PasswordCheckList, type PasswordCheckListProps } from './PasswordCheckList';
export {
  defaultMessageErrors,
  MAX_LENGTH_PASSWORD,
  MIN_LENGTH_PASSWORD,
  newPasswordProblem,
  newPasswordRules,
} from './rules';
export { ShowPasswordButton } from './ShowPasswordButton';
