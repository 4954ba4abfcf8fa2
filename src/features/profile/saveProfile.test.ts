import { authSelectors } from '@/core';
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
