import { defineCase, PaymentGQL } from '@/api';

export const getLinkedDevices = defineCase(
  'nfc/payment/getLinkedDevices',
  PaymentGQL.GetLinkedDevicesQuery,
  { takes: ({ result }) => result ?? [] },
);

export const getDetailWristBand = defineCase(
  'nfc/payment/getDetailWristBand',
  PaymentGQL.GetDetailWristBandQuery,
  {
    takes({ result }) {
      // Nothing is shown of a wristband that isn't there, and nothing set.
      if (!result?.bandId) throw new Error('The answer has no wristband');
      return result;
    },
  },
);

export const setDetailWristBand = defineCase(
  'nfc/payment/setDetailWristBand',
  PaymentGQL.SetDetailWristBandMutation,
);

export const unlink = defineCase('nfc/payment/unlink', PaymentGQL.UnlinkMutation, {
  counts: 'first',
  isFinal: true,
});
