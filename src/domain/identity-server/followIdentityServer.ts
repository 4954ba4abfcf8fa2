import { appAuthActions } from '@/core';

const client = () => import('./client');

/** Has sign-outs reach the identity server, those too that didn't get there when they were made. */
export async function followIdentityServer() {
  appAuthActions.current = { logout: async () => (await client()).endIdentitySession() };
  await (await client()).endLeftSession();
}
