import { translatorOf } from '@/core';

export const translate = translatorOf({
  home: { paymentShortcuts: { payWithNFC: 'Pay With NFC' } },
  nfc: {
    title_ready_to_scan: 'Ready to Scan',
    btnProcessing: 'Processing',
    msgPaymentCompleted: 'Payment Completed',
    alert_message_helpText: 'Hold your phone close to the POS Terminal for payment.',
    alert_message_success: 'Payment detected.',
    alert_message_write_ndef: 'Ready to write some NDEF',
    alert_message_erase_nfc: 'Erase Nfc Success',
    alert_message_device_not_support: 'Your device does not have NFC capabilities.',
    alert_message_nfc_is_off: 'NFC is not enable on your device.',
    alert_request_permission_title: 'Permission',
    alert_request_permission_message_android:
      "To make a payment with sound, please allow this app to use device's microphone.",
    alert_request_permission_message_ios:
      "To make a payment with sound, please allow this app to use device's microphone. \nOpen Setting -> Privacy -> Microphone and turn it on.",
    alert_request_permission_allow: 'Allow',
    alert_request_permission_do_not_allow: "Don't Allow",
  },
});
