import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  addBankAccount: {
    title: 'Add Bank Account',
    bankName: 'Bank Name',
    plBankName: 'Enter bank name',
    bankAccountNumber: 'Bank Account Number',
    plBankAccountNumber: 'Enter bank account number',
    accountHolderName: 'Account Holder Name',
    plAccountHolderName: 'Enter account holder name',
    routingNumber: 'Routing Number',
    plRoutingNumber: 'Enter routing number',
    onlyForUS: 'Only for U.S bank accounts',
    swiftCode: 'SWIFT Code',
    plSwiftCode: 'Enter SWIFT Code',
    onlyForNonUS: 'Only for Non-U.S bank accounts',
    iban: 'IBAN',
    plIban: 'Enter IBAN',
    address: 'Address',
    plAddress: 'Enter address',
    errorRequiredInline: 'Please enter {{field}}.',
    addedSuccess: 'Your Bank Account has been added',
  },
  cardInformation: {
    title: 'Card Information',
    lbRemind: 'Verify and complete your card information.',
    lbCardInfo: 'Credit card information',
    titleCardNumber: 'Card Number',
    plCardNumber: 'Enter Card Number',
    errCardNumMin: 'Please enter at least 13 characters.',
    errCardNumMax: 'Please enter no more than 19 characters.',
    titleExpirationDate: 'Expiration Date',
    plExpirationDate: 'MM/YY',
    titleSecurityCode: 'Security Code',
    plSecurityCode: '3 or 4-digits CVV',
    titleNameOnCard: 'Name on Card',
    plNameOnCard: 'Enter Name on Card',
    lbBillingAddress: 'Billing Address',
    titleCountry: 'Country',
    plCountry: 'Select Country',
    titleZipCode: 'Zip Code',
    plZipCode: 'Zip Code',
    titleCity: 'City',
    plCity: 'Enter City',
    titleStreet: 'Street',
    plStreet: 'Enter Street',
    networkNotSupported: 'Card Network Not Supported',
  },
  verifyCard: {
    title: 'Card Verification',
    lbRemind: 'A small amount were charged to your card. Please enter the exact number to confirm.',
    notCharged: 'The verification of your card could not be started.',
    titleChargedAmount: 'Charged Amount',
    errAmount: 'Verified unsuccessfully. You have {{number}} times left. Please try again.',
    btnSkip: 'Skip for Now',
    btnConfirm: 'Confirm',
    verifySuccess: 'Your card is ready to use.',
    processReviewed: 'Your card is being reviewed. We’ll notify you when it’s ready to use.',
    remindTitle: 'Confirmation Failed!',
    remindFailed:
      'You have entered the wrong amount all three times. The credit card will be deactivated.',
  },
});

export type TextKey = KeyOf<typeof translate>;

export const required = (fieldName: string) =>
  translate('validationMessages.standard070', { fieldName });
export const malformed = (fieldName: string) =>
  translate('validationMessages.standard002', { fieldName });
export const tooLong = (maxLength: number) =>
  translate('validationMessages.standard003', { maxLength });
