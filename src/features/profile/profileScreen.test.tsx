import { screen } from '@testing-library/react-native';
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
