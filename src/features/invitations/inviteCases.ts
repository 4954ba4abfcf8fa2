import { AffiliateGQL, defineCase } from '@/api';
import { memberId } from '@/core';
import { preferredLanguages } from '@/platform/locale';
import { type InviteKind, inviteOptions } from './invitation';

/** The server writes to each of them, in the language of this phone. */
export const inviteEmailInstallApp = defineCase(
  'inviteFriend/inviteEmailInstallApp',
  AffiliateGQL.InviteInstallApp,
  {
    input({ emails, kind }: { emails: string[]; kind: InviteKind }) {
      const { isInviteBusiness, withHelp } = inviteOptions[kind];
      return {
        emails: emails.join(';'),
        fkUser: memberId(),
        isInviteBusiness,
        withHelp,
        language: preferredLanguages()[0]?.split('-')[0] ?? '',
      };
    },
  },
);
