import { AccountManagementGQL, defineCase } from '@/api';

/** What the platform holds of a member, the country of residence included. */
export const getProfileDetails = defineCase(
  'profileDetails/getProfileDetails',
  AccountManagementGQL.GetUserById,
  { isBackground: true },
);
