import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  profileDetails: {
    title: 'Profile Details',
    firstName: 'First Name',
    plFirstName: 'John',
    lastName: 'Last Name',
    plLastName: 'Smith',
    emailAddress: 'Email Address',
    phoneNumber: 'Phone Number',
    dateOfBirth: 'Date of Birth',
    plDateOfBirth: 'mm/dd/yyyy',
    country: 'Country',
    plCountry: 'Select your country',
    region: 'Region',
    plRegion: 'Enter your region',
    changePicture: 'Change your picture',
    uploadPhotoFrom: 'Upload photo from',
    camera: 'Camera',
    photoLibrary: 'Photo Library',
    pictureNotSaved: 'Your profile is saved, but your new picture is not. Please try it again.',
    pictureUnreadable: 'This picture could not be read. Please use another one.',
  },
  otpVerification: {
    emailVerification: 'Email Verification',
    phoneVerification: 'Phone Verification',
    enterCode: 'Enter Verification Code',
    enterEmailCode: 'Enter verification code sent to your email.',
    enterPhoneCode: 'Enter verification code sent to your phone number.',
    sec: '{{time}} sec',
  },
  kyc: {
    jumio: {
      cameraDenied: 'Camera Access Denied',
      cameraRemind: 'Please grant permission to access the camera for scanning document.',
    },
  },
});

export type TextKey = KeyOf<typeof translate>;
