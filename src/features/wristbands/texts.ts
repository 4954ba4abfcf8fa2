import { translatorOf } from '@/core';

export const translate = translatorOf({
  wallet: {
    nfcList: {
      title: 'Linked Devices',
      linkedTime: 'Linked Time:',
      noDeviceFound: 'No device found',
    },
    nfcDetail: {
      title: 'Device Settings',
      information: 'Information',
      ownerName: 'Owner Name',
      ownerPhoneNumber: 'Owner Phone Number',
      linkedTime: 'Linked Time',
      usedForPaymentCard: 'Used for Payment Card',
      sandDollarCard: 'The Sand Dollar Card',
      dailySpendingLimit: 'Daily Spending Limit',
      weeklySpendingLimit: 'Weekly Spending Limit',
      monthlySpendingLimit: 'Monthly Spending Limit',
      optional: '(Optional)',
      perDay: '/day',
      perWeek: '/week',
      perMonth: '/month',
      unlinkDevice: 'Unlink Device',
      popupMessage: 'Are you sure you want to unlink this device?',
      unlinkSuccess: 'Device unlinked successfully!',
      unlinkError: 'Change was unsuccessful',
    },
  },
});
