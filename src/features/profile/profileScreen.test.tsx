import { fireEvent, screen } from '@testing-library/react-native';
import { answers } from '@/api';
import { memberId } from '@/core';
import { getProfileDetails } from '@/domain/profile/profileCases';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { renderScreen } from '../../../tests/renderScreen';
import { setUpStore } from '../../../tests/store';

runSandbox();

it('shows the country that the record names, whatever the platform serves', async () => {
  setUpStore();
  await sandbox.signIn();
  const result = { countryCode: 'VN', countryName: 'Vietnam' };
  await sandbox.change({ operation: 'getUserById', answer: { result } });
  const countries = await sandbox.hold({ operation: 'getSupportedMultiCurrencies' });
  await renderScreen('profileDetailsScreen');
  expect(await screen.findByText('Vietnam')).toBeVisible();
  await countries.comes();
  expect(screen.getByText('Vietnam')).toBeVisible();
});

it('takes over a contact that was changed elsewhere, and asks nobody to prove the old one', async () => {
  setUpStore();
  await sandbox.signIn();
  const asked = await getProfileDetails({ userId: memberId() });
  const result = { ...('result' in asked && asked.result), email: 'old@example.com' };
  answers.outdate();
  await sandbox.change({ operation: 'getUserById', answer: { result } });
  await renderScreen('profileDetailsScreen');
  await screen.findByDisplayValue('old@example.com');
  answers.outdate();
  fireEvent.press(screen.getByText('Update'));
  await screen.findByDisplayValue('ann@example.com');
});
