import { answerAnyone, answerMembers, Envelope } from '../operations';
import { drawPicture, drawPortrait, pictureAddress } from '../pictures';
import { merchants } from '../world/merchants';
import { bahamas } from '../world/money';
import { profileOf } from '../world/profile';

answerAnyone({
  getAvatarById({ input, world }) {
    const id = Number(input.fkUserId);
    if (id <= 0) return new Envelope({});
    const merchant = merchants.find(({ fkUser }) => fkUser === id);
    if (merchant) {
      const { type, body } = drawPicture(new URL(pictureAddress(world, merchant.name, 'logo')));
      return new Envelope({ contentType: type, imageInByte: Buffer.from(body).toString('base64') });
    }
    const imageInByte = drawPortrait(id).toString('base64');
    return new Envelope({ contentType: 'image/png', imageInByte });
  },
});

answerMembers({
  getUserById: ({ member }) => ({
    ...profileOf(member),
    phonenumber: member.phoneNumber,
    kycStatus: member.kycStatus,
    countryCode: bahamas.alpha2Code,
    countryName: bahamas.country,
  }),
  getKycIdentificationMethod: () => ({ method: 'INTERNAL', providerCode: 'KYC002' }),
});
