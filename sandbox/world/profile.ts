import { kept } from './kept';
import type { Member } from './members';
import { bahamas } from './money';
import { phoneCountryOf } from './phones';

/** What members tell of themselves, and can change. */
export const detailsOf = kept((member: Member) => ({
  birthday: '1990-04-12',
  gender: member.fname === 'Ann' ? 1 : 0,
  /** Where it isn't the tenant's own. */
  phoneCountry: undefined as ReturnType<typeof phoneCountryOf> | undefined,
  country: bahamas.alpha2Code,
  island: 'New Providence',
  picture: undefined as { base64: string; contentType: string } | undefined,
}));

/** The member as the platform tells it: numbers that name something travel as text. */
export function profileOf(member: Member) {
  const { birthday, gender, phoneCountry, island } = detailsOf(member);
  return {
    idUsers: String(member.idUsers),
    userId: String(member.userId),
    fkPlim: String(member.fkPlim),
    merchantId: '0',
    fname: member.fname,
    lname: member.lname,
    username: member.email,
    email: member.email,
    birthday,
    enabled: 1,
    isMerchant: 0,
    gender,
    phoneNumber: member.phoneNumber,
    ...(phoneCountry ?? phoneCountryOf(member.phoneNumber)),
    status: member.kycStatus,
    numberPoint: member.points,
    address: '12 Bay Street',
    city: 'Nassau',
    island,
    locale: bahamas,
    registerUrl: `https://join.example.com/${member.idUsers}`,
    registerBusiness: `https://join.example.com/business/${member.idUsers}`,
    registerUrlWithHelp: `https://join.example.com/${member.idUsers}?help=1`,
    registerBusinessUrlWithHelp: `https://join.example.com/business/${member.idUsers}?help=1`,
  };
}
