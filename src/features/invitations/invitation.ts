import {
  __isQwvTenant,
  AppConfig,
  type AccountInfo,
  authSelectors,
  type AuthRoot,
  store,
} from '@/core';
import { type TextKey, translate } from './texts';

/** Whom an invitation is for, and whether the support team helps with it. */
export const InviteActionKeys = {
  consumer: 'consumer',
  business: 'business',
  consumerWithHelp: 'consumerWithHelp',
  businessWithHelp: 'businessWithHelp',
} as const;
export type InviteKind = keyof typeof InviteActionKeys;

/** The way that it takes. */
export const InviteType = { EMAIL: 'EMAIL', PHONE: 'PHONE' } as const;
export type InviteType = keyof typeof InviteType;

type InviteOption = {
  title: TextKey;
  description: TextKey;
  /** The account's own link, which tells who has invited. */
  link: keyof AccountInfo;
  isInviteBusiness: boolean;
  withHelp: boolean;
};

export const inviteOptions: Record<InviteKind, InviteOption> = {
  consumer: {
    title: 'more.inviteFriends.consumerTitle',
    description: 'more.inviteFriends.consumerDescription',
    link: 'registerUrl',
    isInviteBusiness: false,
    withHelp: false,
  },
  business: {
    title: 'more.inviteFriends.businessTitle',
    description: 'more.inviteFriends.businessDescription',
    link: 'registerBusiness',
    isInviteBusiness: true,
    withHelp: false,
  },
  consumerWithHelp: {
    title: 'more.inviteFriends.consumerWithHelpTitle',
    description: 'more.inviteFriends.consumerWithHelpDescription',
    link: 'registerUrlWithHelp',
    isInviteBusiness: false,
    withHelp: true,
  },
  businessWithHelp: {
    title: 'more.inviteFriends.businessWithHelpTitle',
    description: 'more.inviteFriends.businessWithHelpDescription',
    link: 'registerBusinessUrlWithHelp',
    isInviteBusiness: true,
    withHelp: true,
  },
};

/** What the member sends by message, or shares. */
export function invitationText(kind: InviteKind): string {
  const account = authSelectors.getAccountInformation(store.getState<AuthRoot>());
  const { fname, lname, phoneNumber, email } = account ?? {};
  const appName = AppConfig.APP_NAME;
  const registerUrl = String(account?.[inviteOptions[kind].link] ?? '');
  if (__isQwvTenant) return translate('more.inviteFriends.inviteSMS', { appName, registerUrl });
  return translate('more.inviteFriends.inviteContent', {
    appName,
    registerUrl,
    firstName: fname,
    lastName: lname,
    phoneNumber,
    email,
  });
}
