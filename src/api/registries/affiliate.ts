import { mutation, texts, values } from '../registry';

export const AffiliateGQL = {
  InviteInstallApp: mutation('inviteEmailInstallApp', {
    input: 'InviteEmailInstallAppInput',
    inputFields: {
      fkUser: 'number',
      isInviteBusiness: 'flag',
      withHelp: 'flag',
      ...texts('emails', 'language'),
    },
    envelope: ['code', 'message', 'statusCode', 'status', 'trace'],
    result: values('rs'),
  }),
};
