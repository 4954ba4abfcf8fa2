import { answerNewcomers } from '../operations';
import { memberOf } from '../world';
import { grantNonce, sendCode, sendCodeOnce, takeCode, takeNonce, takeProof } from '../world/codes';
import { createMember, type Member } from '../world/members';
import { detailsOf } from '../world/profile';
import { Refusal } from '../world/refusal';
import { grantTokens } from '../world/sessions';
import { takeCaptcha } from './captcha';

// Profiles have a number in place of each word.
const genders: unknown[] = ['MALE', 'FEMALE'];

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
  registerUser({ input, world }) {
    // Who has proved an e-mail address with the shorter code has no more to show, and no phone.
    if (!takeProof(world, input.email)) {
      takeNonce(world, input.email, input.nonceEmail);
      takeNonce(world, input.phoneNumber, input.noncePhone);
    }
    const { firstName, lastName, email, phoneNumber } = input as Record<string, string>;
    const member: Member = {
      ...createMember(1_000 + world.members.length + 1, `${firstName} ${lastName}`, {
        balance: 0,
        kycStatus: 'LV1',
      }),
      email: email!,
      phoneNumber: phoneNumber!,
      fname: firstName!,
      lname: lastName!,
      password: String(input.password),
      pin: String(input.walletPin),
    };
    world.members.push(member);
    const { birthDay: birthday, gender, country, island } = input;
    const { alpha2Code, callingCode: callingCodes } = input.phoneInfo as Record<string, string>;
    const phoneCountry = { alpha2Code, callingCodes };
    const details = { birthday, gender: genders.indexOf(gender), country, island, phoneCountry };
    Object.assign(detailsOf(member), details);
    const { accessToken, refreshToken } = grantTokens(world, member);
    return { email, firstName, lastName, phoneNumber, accessToken, refreshToken };
  },
  getMarketplaceTermCondition: () =>
    '<h3>Terms of the wallet</h3><p>Money that you load is yours. What you pay is final once it is confirmed.</p>',
  getMarketplacePrivacyPolicy: () =>
    '<h3>What we know of you</h3><p>We keep what the law asks for, and share it with nobody else.</p>',
  verifySmsOtp({ input, world }) {
    takeCode(world, input.phoneNumber, input.otp);
    return { nonce: grantNonce(world, input.phoneNumber) };
  },
});
