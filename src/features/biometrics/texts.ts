import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  security: {
    biometrics: 'Biometrics',
    promptMessage: 'Use {{biometric}} to unlock {{appName}}.',
    notSupportBiometric: '{{biometric}} is not supported',
    popupTitleRequestPermission: 'Turn on {{biometric}}',
    popupMsgRequestPermission:
      'Use {{biometric}} to unlock the app and confirm payments faster and more conveniently.',
    popupBiometricAuthenticationTitle: 'Biometric Authentication',
    step1: 'Tap on Open Settings',
    step2: 'Grant {{biometric}} access',
    requestEnableBiometricTitle: 'Use Biometric Authentication',
    requestEnableBiometricMessage:
      'Use biometric sign-in with your face or fingerprint for faster and easier access to your account.',
    requestSkipBtn: 'Skip for Now',
    requestEnableBtn: 'Enable',
  },
});

export type TextKey = KeyOf<typeof translate>;
