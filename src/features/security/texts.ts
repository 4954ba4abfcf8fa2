import { type KeyOf, translatorOf } from '@/core';

const authorizes = 'This PIN will be used to authorize your transactions.';

export const translate = translatorOf({
  security: {
    title: 'Security',
    biometrics: 'Biometrics',
    biometricDescription: 'Faster and easier app access and payment verification',
    updateWalletPin: 'Update PIN',
    forgotWalletPin: 'Forgot PIN',
    forgotWalletPinDes:
      'A PIN reset link will be sent to your registered email. Do you want to continue?',
    pinInstructionsSent: 'PIN reset instructions sent.',
    changePassword: 'Change Password',
    deleteAccount: 'Delete Account',
    messageDeleteAccount:
      'Deleting your account is permanent. When you delete your account, your existing points and related benefits will be lost.',
  },
  currentPin: { title: 'Current PIN', subTitle: authorizes },
  setNewPin: { title: 'Set new PIN', subTitle: authorizes },
  verifyNewPin: {
    title: 'Verify new PIN',
    subTitle: authorizes,
    oldPinChanged: 'Your PIN has been changed meanwhile. Please enter the one that holds now.',
    unconfirmed:
      'The connection broke before your new PIN could be confirmed. Enter it here: if it is not accepted, the old one still holds.',
  },
  changePassword: {
    title: 'Change password',
    subTitle: 'The password is necessary to protect your private information.',
    currentPassword: 'Current password',
    plCurrentPassword: 'Enter current password',
    newPassword: 'New password',
    plNewPassword: 'Enter new password',
    btnChangePassword: 'Change password',
    signInAnew: 'Your new password is set. Please sign in with it.',
    msgChangeSuccess: 'The password has been changed',
    unconfirmed:
      'The connection broke before your new password could be confirmed. If your current one is no longer accepted, the new one already holds.',
  },
});

export type TextKey = KeyOf<typeof translate>;
