import { AccountManagementGQL, defineCase } from '@/api';

const guest = { isSecret: true, isCheckSessionLogin: false } as const;

/** Sends the first code, to the e-mail address. The right one has the next sent to the phone. */
export const deliverOtp = defineCase(
  'createAccount/deliverOtp',
  AccountManagementGQL.DeliverOtp,
  guest,
);

export const reDeliverOtp = defineCase(
  'createAccount/reDeliverOtp',
  AccountManagementGQL.ReDeliverOtp,
  guest,
);

export const verifyOtp = defineCase(
  'createAccount/verifyOtp',
  AccountManagementGQL.VerifyOtp,
  guest,
);

export const reDeliverSmsOtp = defineCase(
  'createAccount/reDeliverSmsOtp',
  AccountManagementGQL.ReDeliverSmsOtp,
  guest,
);

export const verifySmsOtp = defineCase(
  'createAccount/verifySmsOtp',
  AccountManagementGQL.VerifySmsOtp,
  guest,
);

/** Making the account uses up the proofs that the address and the phone are somebody's. */
const making = { ...guest, isFinal: true, counts: 'first' } as const;

/** Makes the account. */
export const registerUser = defineCase(
  'createAccount/registerUser',
  AccountManagementGQL.RegisterUser,
  making,
);

/** The same in one step, for whoever has an e-mail code and no code for a phone. */
export const createAccount = defineCase(
  'createAccount/createAccount',
  AccountManagementGQL.CreateAccount,
  making,
);
