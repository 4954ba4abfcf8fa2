import { answerAnyone, answerMembers, Envelope } from '../operations';
import { drawPortrait } from '../pictures';

const portraits = new Map<number, string>();
function portraitOf(id: number): string {
  const known = portraits.get(id) ?? drawPortrait(id).toString('base64');
  portraits.set(id, known);
  return known;
}

answerAnyone({
  getAvatarById({ input }) {
    const id = Number(input.fkUserId);
    return new Envelope(id > 0 ? { contentType: 'image/png', imageInByte: portraitOf(id) } : {});
  },
});

answerMembers({
  getKycIdentificationMethod: () => ({ method: 'INTERNAL', providerCode: 'KYC002' }),
});
