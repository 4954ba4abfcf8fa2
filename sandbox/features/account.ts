import { answerAnyone, answerMembers, Envelope } from '../operations';
import { drawPicture, drawPortrait, pictureAddress } from '../pictures';
import { merchants } from '../world/merchants';
import { takeNonce } from '../world/codes';
import { detailsOf, profileOf } from '../world/profile';
import { grantTokens } from '../world/sessions';
import { countryNameOf } from './startup';

answerAnyone({
  getAvatarById({ input, world }) {
    const id = Number(input.fkUserId);
    if (id <= 0) return new Envelope({});
    const merchant = merchants.find(({ fkUser }) => fkUser === id);
    if (merchant) {
      const { type, body } = drawPicture(new URL(pictureAddress(world, merchant.name, 'logo')));
      return new Envelope({ contentType: type, imageInByte: Buffer.from(body).toString('base64') });
    }
    const member = world.members.find(({ idUsers }) => idUsers === id);
    const own = member && detailsOf(member).picture;
    if (own) return new Envelope({ contentType: own.contentType, imageInByte: own.base64 });
    const imageInByte = drawPortrait(id).toString('base64');
    return new Envelope({ contentType: 'image/png', imageInByte });
  },
});

answerMembers({
  getUserById({ member }) {
    const { country, gender } = detailsOf(member);
    return {
      ...profileOf(member),
      genders: gender,
      phonenumber: member.phoneNumber,
      kycStatus: member.kycStatus,
      countryCode: country,
      countryName: countryNameOf(country),
    };
  },
  uploadImagePlim({ input, member }) {
    detailsOf(member).picture = input.file as { base64: string; contentType: string };
    return [{ messages: 'SUCCESS', urlImage: '' }];
  },
  updateUserProfile({ input, world, member }) {
    const told = input as Record<string, string>;
    const isNewEmail = told.email !== member.email;
    if (isNewEmail) takeNonce(world, told.email, told.nonceEmail);
    // It is the same with its plus and without.
    const isNewPhone = told.phone?.replace('+', '') !== member.phoneNumber.replace('+', '');
    if (isNewPhone) takeNonce(world, told.phone, told.noncePhone);
    member.fname = told.firstName!;
    member.lname = told.lastName!;
    member.email = told.email!;
    if (isNewPhone) member.phoneNumber = told.phone!;
    const { birthDay: birthday, callingCodes = '', alpha2Code = '', country, island } = told;
    const gender = input.gender ?? detailsOf(member).gender;
    const phoneCountry = { alpha2Code, callingCodes };
    const details = { birthday, phoneCountry, country, island, gender };
    Object.assign(detailsOf(member), details);
    if (!isNewEmail) return { email: member.email };
    const { accessToken: token, refreshToken } = grantTokens(world, member);
    return { email: member.email, token, refreshToken };
  },
  getKycIdentificationMethod: () => ({ method: 'INTERNAL', providerCode: 'KYC002' }),
});
