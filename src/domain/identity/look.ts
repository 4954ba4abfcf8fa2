import { LightTheme } from '@/common-ui';
import type { TextKey } from './texts';

const { colors, components } = LightTheme;
const { icons } = components;

export type StatusLook = {
  label: TextKey;
  fill: string;
  color: string;
  /** What the member can do about it. */
  note?: TextKey;
  icon?: typeof icons.scanFace;
  leadsTo: 'benefits' | 'patience' | 'anotherTry';
};

const unverified: StatusLook = {
  label: 'more.lblLevelOneVerified',
  fill: colors.grayscale12,
  color: colors.black87,
  note: 'more.lblLevelOneVerifiedDescription',
  icon: icons.scanFace,
  leadsTo: 'benefits',
};
const failed: StatusLook = {
  label: 'more.lblKycFailed',
  fill: colors.error,
  color: colors.white,
  note: 'more.lblKycFailedDescription',
  icon: icons.alertTriangle,
  leadsTo: 'anotherTry',
};

const looks: Partial<Record<string, StatusLook>> = {
  LV1: unverified,
  PENDING: {
    label: 'more.lblKycPending',
    fill: colors.warning,
    color: colors.white,
    note: 'more.lblKycPendingDescription',
    icon: icons.clockBanner,
    leadsTo: 'patience',
  },
  APPROVED_VERIFIED: {
    label: 'more.lblLevelTwoVerified',
    fill: colors.success,
    color: colors.white,
    leadsTo: 'benefits',
  },
  DENIED_FRAUD: failed,
  DENIED_UNSUPPORTED_ID_TYPE: failed,
  DENIED_UNSUPPORTED_ID_COUNTRY: failed,
  ERROR_NOT_READABLE_ID: failed,
  NO_ID_UPLOADED: failed,
  REJECTED: failed,
};

/** What a status shows and leads to. One that this version doesn't know counts as not verified. */
export const kycLook = (status: string): StatusLook =>
  looks[status] ?? { ...unverified, icon: icons.alertTriangle };
