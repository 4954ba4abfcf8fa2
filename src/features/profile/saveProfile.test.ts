import { authSelectors, logoutAction } from '@/core';
import { Biometrics } from '@/features/biometrics/offers';
import { getProfileDetails } from '@/domain/profile/profileCases';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { draftOf, phoneCountryOf, type ProfileRecord } from './draft';
import { saveProfile } from './saveProfile';

runSandbox();

it('keeps the whole phone number for those who pay the member, and sends a picture once', async () => {
  const store = setUpStore();
  await sandbox.signIn();
  const account = () => authSelectors.getAccountInformation(store.getState());
  const before = account()?.phoneNumber;
  expect(before).toMatch(/^\+1242/);
  const asked = await getProfileDetails({ userId: account()?.idUsers });
  const record = (asked.kind === 'accepted' && asked.result) as ProfileRecord;
  const phoneCountry = phoneCountryOf(record);
  const given = {
    draft: { ...draftOf(record, phoneCountry), firstName: 'Anna' },
    phoneCountry,
    picture: { base64: 'AAAA', type: 'image/png' },
    proofs: { nonceEmail: '', noncePhone: '' },
  };
  await sandbox.change({ operation: 'updateUserProfile', answer: { statusCode: 'busy' } });
  expect(await saveProfile(given)).toMatchObject({ kind: 'refused' });
  expect(await saveProfile(given)).toMatchObject({ kind: 'accepted' });
  expect(account()).toMatchObject({ fname: 'Anna', phoneNumber: before });
  expect(await sandbox.requests('uploadImagePlim')).toHaveLength(1);
});

it('writes nothing of one member into the record of the next', async () => {
  const store = setUpStore();
  await sandbox.signIn('ben@example.com');
  const record = { fname: 'Ben', lname: 'Knowles', email: 'ben@example.com' } as ProfileRecord;
  const phoneCountry = phoneCountryOf(record);
  const upload = await sandbox.hold({ operation: 'uploadImagePlim' });
  const saved = saveProfile({
    draft: draftOf(record, phoneCountry),
    phoneCountry,
    picture: { base64: 'BBBB', type: 'image/png' },
    proofs: { nonceEmail: '', noncePhone: '' },
  });
  await upload.asked();
  store.dispatch(logoutAction());
  await sandbox.signIn('ann@example.com');
  await upload.comes();
  expect(await saved).toMatchObject({ kind: 'notSent' });
  expect(await sandbox.requests('updateUserProfile')).toEqual([]);
});

it.each([
  ['with its proof', 'proof'],
  ['whose proof an earlier try has spent', ''],
])('keeps the stored sign-in under a new e-mail address %s', async (_, nonceEmail) => {
  const store = setUpStore();
  await sandbox.signIn();
  await Biometrics.saveRefreshToken('ann@example.com', 'key');
  const record = { fname: 'Ann', lname: 'Rolle', email: 'anna@example.com' } as ProfileRecord;
  const phoneCountry = phoneCountryOf(record);
  const answer = { result: { email: 'anna@example.com' } };
  await sandbox.change({ operation: 'updateUserProfile', answer });
  const proofs = { nonceEmail, noncePhone: '' };
  await saveProfile({ draft: draftOf(record, phoneCountry), phoneCountry, proofs });
  expect(authSelectors.getUsername(store.getState())).toBe('anna@example.com');
  expect(await Biometrics.getUserName()).toBe('anna@example.com');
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
    const asked = await getProfileDetails({ userId: 1003 });
    const record = (asked.kind === 'accepted' && asked.result) as ProfileRecord;
    const phoneCountry = phoneCountryOf(record);
    await sandbox.change({ operation: 'updateUserProfile', drop });
    const draft = { ...draftOf(record, phoneCountry), area: 'Exuma' };
    const proofs = { nonceEmail: '', noncePhone: '' };
    expect(await saveProfile({ draft, phoneCountry, proofs })).toMatchObject({ kind });
  },
);
