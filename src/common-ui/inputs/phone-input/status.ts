export const PhoneInputStatusEnum = {
  NORMAL: 'normal',
  SUCCESS: 'success',
  ERROR: 'error',
  READ_ONLY: 'readonly',
} as const;

export type PhoneInputStatus = (typeof PhoneInputStatusEnum)[keyof typeof PhoneInputStatusEnum];
