import { authSelectors, logoutAction } from '@/core';
import { Biometrics } from '@/features/biometrics/offers';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { createProofs } from './contacts/proofs';
import { saveProfile } from './saveProfile';

runSandbox();

it('keeps the whole phone number for those who pay the member, and sends a picture once', async () => {
  const store = setUpStore();
  await sandbox.signIn();
  const account = () => authSelectors.getAccountInformation(store.getState());
  const before = account()?.phoneNumber;
  expect(before).toMatch(/^\+1242/);
  const picture = { base64: 'AAAA', type: 'image/png' };
  const given = { changes: { firstName: 'Anna' }, picture, proofs: createProofs() };
  await sandbox.change({ operation: 'updateUserProfile', answer: { statusCode: 'busy' } });
  expect(await saveProfile(given)).toMatchObject({ kind: 'refused' });
  expect(await saveProfile(given)).toMatchObject({ kind: 'accepted' });
  // With its plus or without, as the server holds it.
  expect(account()).toMatchObject({ fname: 'Anna' });
  expect(before).toContain(account()?.phoneNumber);
  expect(await sandbox.requests('uploadImagePlim')).toHaveLength(1);
});

it('writes nothing of one member into the record of the next', async () => {
  const store = setUpStore();
  await sandbox.signIn('ben@example.com');
  const upload = await sandbox.hold({ operation: 'uploadImagePlim' });
  const picture = { base64: 'BBBB', type: 'image/png' };
  const saved = saveProfile({ changes: {}, picture, proofs: createProofs() });
  await upload.asked();
  store.dispatch(logoutAction());
  await sandbox.signIn('ann@example.com');
  await upload.comes();
  expect(await saved).toMatchObject({ kind: 'notSent' });
  expect(await sandbox.requests('updateUserProfile')).toEqual([]);
});

it.each([
  ['fails to come', { status: 500 }],
  ['has nothing in it', { answer: { result: { fname: null, lname: '' } } }],
])('sends nothing where the record as it is now %s', async (_, change) => {
  setUpStore();
  await sandbox.signIn();
  await sandbox.change({ operation: 'getUserById', ...change });
  const saved = await saveProfile({ changes: { lastName: 'Cooper' }, proofs: createProofs() });
  expect(saved).toHaveProperty('failure');
  expect(await sandbox.requests('updateUserProfile')).toEqual([]);
});

it.each([
  ['another e-mail address', 'anna@example.com'],
  ['one in other capitals', 'Ann@example.com'],
])('keeps the stored sign-in under %s', async (_, email) => {
  const store = setUpStore();
  await sandbox.signIn();
  await Biometrics.saveRefreshToken('ann@example.com', 'key');
  await sandbox.change({ operation: 'updateUserProfile', answer: { result: { email } } });
  const proofs = createProofs();
  const given = { changes: { email }, proofs };
  expect(await saveProfile(given)).toEqual({ kind: 'unproved', email, phone: '' });
  proofs.add({ email, phone: '' }, { nonceEmail: 'proof' });
  expect(await saveProfile(given)).toMatchObject({ kind: 'accepted' });
  expect(authSelectors.getUsername(store.getState())).toBe(email);
  expect(await Biometrics.getUserName()).toBe(email);
  expect(await Biometrics.getRefreshToken()).toBe('key');
});

it.each([
  ['before', 'unknown'],
  ['after', 'accepted'],
] as const)(
  'where the answer breaks off %s the server has saved, ends as %s',
  async (drop, kind) => {
    setUpStore();
    await sandbox.signIn('ben@example.com');
    await sandbox.change({ operation: 'updateUserProfile', drop });
    const changes = { country: 'BS', island: 'Exuma' };
    expect(await saveProfile({ changes, proofs: createProofs() })).toMatchObject({ kind });
  },
);
