import type { FieldStatus } from './looks';

/** The words for a field's state. Some fields also know them written small. */
export type AnyStatus = FieldStatus | Uncapitalize<FieldStatus> | 'readOnly';

const statuses: Record<string, FieldStatus> = {
  active: 'Active',
  success: 'Success',
  error: 'Error',
  disabled: 'Disabled',
  readonly: 'Readonly',
};

/** Any other text is the resting state. */
export const statusOf = (status: string, isDisabled = false): FieldStatus =>
  isDisabled ? 'Disabled' : (statuses[status.toLowerCase()] ?? 'Normal');
