import { fireEvent, screen } from '@testing-library/react-native';
import { answers } from '@/api';
import { memberId } from '@/core';
import { getProfileDetails } from '@/domain/profile/profileCases';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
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

it('takes over what was changed elsewhere, and asks nobody to prove the old contact', async () => {
  setUpStore();
  await sandbox.signIn('ben@example.com');
  const asked = await getProfileDetails({ userId: memberId() });
  const before = { fname: 'Benny', email: 'old@example.com' };
  const result = { ...('result' in asked && asked.result), ...before };
  answers.outdate();
  await sandbox.change({ operation: 'getUserById', answer: { result } });
  await renderScreen('profileDetailsScreen');
  await screen.findByDisplayValue('old@example.com');
  fireEvent.changeText(screen.getByDisplayValue('Knowles'), 'Cooper');
  const saved = await sandbox.hold({ operation: 'updateUserProfile' });
  fireEvent.press(screen.getByText('Update'));
  await saved.asked();
  await saved.comes();
  expect(openRoute()).toBe('bottomTabNavigator');
  const [{ variables } = {}] = await sandbox.requests('updateUserProfile');
  const input = { firstName: 'Ben', lastName: 'Cooper', email: 'ben@example.com' };
  expect(variables).toMatchObject({ input });
});
