import { answerAnyone, answerMembers, Envelope } from '../operations';
import { drawPortrait } from '../pictures';

answerAnyone({
  getAvatarById({ input }) {
    const id = Number(input.fkUserId);
    if (id <= 0) return new Envelope({});
    const imageInByte = drawPortrait(id).toString('base64');
    return new Envelope({ contentType: 'image/png', imageInByte });
  },
});

answerMembers({
  getKycIdentificationMethod: () => ({ method: 'INTERNAL', providerCode: 'KYC002' }),
});
