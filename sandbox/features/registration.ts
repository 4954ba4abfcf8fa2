import { answerNewcomers } from '../operations';
import { memberOf } from '../world';
import { grantNonce, sendCode, sendCodeOnce, takeCode } from '../world/codes';
import { Refusal } from '../world/refusal';
import { takeCaptcha } from './captcha';

answerNewcomers({
  deliverOtp({ input, world }) {
    takeCaptcha(world, input);
    const isTaken =
      memberOf(world, input.email) ||
      world.members.some(({ phoneNumber }) => phoneNumber === input.phoneNumber);
    if (isTaken)
      throw new Refusal('1111017', 'This email or phone number belongs to an account already.');
    return sendCode(world, input.email);
  },
  reDeliverOtp({ input, world }) {
    takeCaptcha(world, input);
    return sendCode(world, input.email);
  },
  verifyOtp({ input, world }) {
    takeCode(world, input.email, input.otp);
    const { remainingTime } = sendCodeOnce(world, input.phoneNumber);
    return { nonce: grantNonce(world, input.email), remainingTime };
  },
  reDeliverSmsOtp({ input, world }) {
    takeCaptcha(world, input);
    return sendCode(world, input.phoneNumber);
  },
  verifySmsOtp({ input, world }) {
    takeCode(world, input.phoneNumber, input.otp);
    return { nonce: grantNonce(world, input.phoneNumber) };
  },
});
