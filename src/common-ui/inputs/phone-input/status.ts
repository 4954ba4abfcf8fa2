export const PhoneInputStatusEnum = {
  NORMAL: 'normal',
  SUCCESS: 'success',
  ERROR: 'error',
  READ_ONLY: 'readonly',
} as const;
