import type { Member } from './members';
import { bahamas } from './money';

/** The member as the platform tells it: numbers that name something travel as text. */
export const profileOf = (member: Member) => ({
  idUsers: String(member.idUsers),
  userId: String(member.userId),
  fkPlim: String(member.fkPlim),
  merchantId: '0',
  fname: member.fname,
  lname: member.lname,
  username: member.email,
  email: member.email,
  birthday: '04/12/1990',
  enabled: 1,
  isMerchant: 0,
  gender: 1,
  phoneNumber: member.phoneNumber,
  callingCodes: '+1',
  alpha2Code: bahamas.alpha2Code,
  status: member.kycStatus,
  numberPoint: member.points,
  address: '12 Bay Street',
  city: 'Nassau',
  island: 'New Providence',
  locale: bahamas,
});
