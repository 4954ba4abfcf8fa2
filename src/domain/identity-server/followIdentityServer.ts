import { appAuthActions } from '@/core';

const session = () => import('./members/session');

/** Has sign-outs reach the identity server, those too that didn't get there when they were made. */
export async function followIdentityServer() {
  appAuthActions.current = { logout: async () => (await session()).endIdentitySession() };
  await (await session()).endLeftSession();
}
