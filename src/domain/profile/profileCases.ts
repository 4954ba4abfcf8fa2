import { AccountManagementGQL, answers, defineCase, invoke } from '@/api';
import { memberId } from '@/core';

/** What the platform holds of a member, the country of residence included. */
export const getProfileDetails = defineCase(
  'profileDetails/getProfileDetails',
  AccountManagementGQL.GetUserById,
  { isBackground: true },
);

/** The member's own record as the server has it now, for a change that is to be laid over it. */
export const getProfileAnew = defineCase('profileDetails/getProfileAnew', async () => {
  answers.outdate();
  const { result } = await invoke(AccountManagementGQL.GetUserById, { userId: memberId() });
  // One that names nobody would empty whatever the change leaves alone.
  if (!result?.idUsers && !result?.email) throw new Error('The member has no record');
  return result;
});
