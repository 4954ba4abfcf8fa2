import { defineCase, PaymentGQL } from '@/api';

// Other devices that pay, which the server knows by the code that is written on them.

export const getAllLinkedDevices = defineCase(
  'nfc/payment/getAllLinkedDevices',
  PaymentGQL.GetAllLinkedDevicesQuery,
  { takes: ({ result }) => result?.content ?? [] },
);

export const getPaymentDeviceDetail = defineCase(
  'nfc/payment/getPaymentDeviceDetail',
  PaymentGQL.GetPaymentDeviceDetailQuery,
);

export const updatePaymentDeivce = defineCase(
  'nfc/payment/updatePaymentDeivce',
  PaymentGQL.UpdatePaymentDeviceDetailMutation,
);

export const unlinkPaymentDevice = defineCase(
  'nfc/payment/unlinkPaymentDevice',
  PaymentGQL.UnlinkPaymentDeviceMutation,
  { counts: 'first', isFinal: true },
);
