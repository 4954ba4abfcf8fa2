import type { FieldStatus } from '../text-input-base';

export const PhoneInputStatusEnum = {
  NORMAL: 'normal',
  SUCCESS: 'success',
  ERROR: 'error',
  READ_ONLY: 'readonly',
} as const;

export type PhoneInputStatus = (typeof PhoneInputStatusEnum)[keyof typeof PhoneInputStatusEnum];

const looks: Record<string, FieldStatus> = {
  success: 'Success',
  error: 'Error',
  readonly: 'Readonly',
  disabled: 'Disabled',
};

/** A form's own statuses ("Error") are as good. Any other text has the resting look. */
export const lookOf = (status: string): FieldStatus => looks[status.toLowerCase()] ?? 'Normal';
