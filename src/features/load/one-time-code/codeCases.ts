import { defineCase, LoadGQL } from '@/api';

/** Sends a code to the member's phone. */
export const sendOTPPayment = defineCase('otpSheet/sendOTPPayment', LoadGQL.SendOTPPayment, {
  counts: 'first',
});

/** Whether it is the code that was sent. */
export const verifyOTPPayment = defineCase('otpSheet/verifyOTPPayment', LoadGQL.VerifyOTPPayment, {
  isSecret: true,
  takes: ({ statusCode }) => statusCode === 'SUCCESS',
});
