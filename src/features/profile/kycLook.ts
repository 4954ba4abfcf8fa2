import { kycLook, type StatusLook } from '@/domain/identity/look';

/** As the More tab shows it, but whoever was turned down by a person is first shown what it is good for. */
export function profileKycLook(status: string): StatusLook {
  const look = kycLook(status);
  if (status === 'REJECTED')
    return {
      ...look,
      label: 'more.lblLevelOneVerified',
      note: 'more.lblLevelOneVerifiedDescription',
      leadsTo: 'benefits',
    };
  return look.leadsTo === 'anotherTry' ? { ...look, label: 'more.lblKycFailedDescription' } : look;
}
