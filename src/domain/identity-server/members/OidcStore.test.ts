import { keyValueStore } from '@/platform/key-value';
import { secureStore } from '@/platform/secure-store';
import { OidcStore } from './OidcStore';

it('keeps its entries among the secrets, and takes there what an earlier version has left', async () => {
  keyValueStore.set('oidc.old', 'old token');
  keyValueStore.set('another', 'text');
  await OidcStore.setItem('oidc.new', 'new token');
  expect((await OidcStore.getAllKeys()).sort()).toEqual(['oidc.new', 'oidc.old']);

  expect(await OidcStore.getItem('oidc.old')).toBe('old token');
  expect(keyValueStore.getString('oidc.old')).toBeUndefined();
  expect(await secureStore.get('oidc.old')).toMatchObject({ secret: 'old token' });
  const open = keyValueStore.getAllKeys().map((key) => keyValueStore.getString(key));
  expect(open.join()).not.toContain('token');

  await OidcStore.removeItem('oidc.old');
  expect(await OidcStore.getItem('oidc.old')).toBeUndefined();
  expect(await OidcStore.getAllKeys()).toEqual(['oidc.new']);
});
