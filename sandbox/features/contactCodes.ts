import { answerAnyone } from '../operations';
import { memberOf, type World } from '../world';
import {
  checkCode,
  deliver,
  grantNonce,
  proveAddress,
  sendCode,
  sendCodeOnce,
  takeCode,
  takeNonce,
} from '../world/codes';
import { Refusal } from '../world/refusal';
import { takeCaptcha } from './captcha';

const ownerOf = (world: World, address: unknown) =>
  memberOf(world, address) ?? world.members.find(({ phoneNumber }) => phoneNumber === address);

/** Both for a forgotten password and for a contact that a member changes. */
answerAnyone({
  verifyEmailResetPassword({ input, world }) {
    takeCaptcha(world, input);
    const address = input.email ?? input.phoneNumber;
    // That is how the platform says that nobody has registered with it.
    if (input.type === 'FORGOT_PASSWORD' && !ownerOf(world, address)) return { remainingTime: 0 };
    return sendCode(world, address);
  },
  verifyOTPResetPassword({ input, world }) {
    const address = input.email ?? input.phoneNumber;
    takeCode(world, address, input.otp);
    return { nonce: grantNonce(world, address) };
  },
  resetPassword({ input, world }) {
    const address = input.email ?? input.phoneNumber;
    takeNonce(world, address, input.nonce);
    const member = ownerOf(world, address);
    if (!member) throw new Refusal('user_not_exist', 'There is no such account.');
    member.password = String(input.password);
    return 'SUCCESS';
  },
});

/** The older way, without a captcha and with shorter codes. */
answerAnyone({
  checkExistEmailAndPhone: ({ input, world }) => ({
    email: memberOf(world, input.email) ? '1' : '0',
  }),
  sendOtpToEmail({ input, world }) {
    sendCodeOnce(world, input.email, 4);
  },
  verifyEmailByOtp({ input, world }) {
    takeCode(world, input.email, input.otpCode);
    proveAddress(world, input.email);
  },
  sendMessageForAccount({ input, world }) {
    if (!ownerOf(world, input.phone))
      throw new Refusal('user_not_exist', 'There is no account with this phone number.');
    return sendCodeOnce(world, input.phone, 4);
  },
  doVerify({ input, world }) {
    checkCode(world, input.phoneNumber, input.otpCode);
    return { nonce: grantNonce(world, input.phoneNumber) };
  },
  recoverEmailByPhone({ input, world }) {
    takeCode(world, input.phone, input.otpCode);
    const email = ownerOf(world, input.phone)?.email;
    deliver(world, { to: String(input.phone), text: `You sign in as ${email}.` });
  },
});
