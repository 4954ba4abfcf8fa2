import { act, fireEvent, screen } from '@testing-library/react-native';
import { logoutAction, store } from '@/core';
import { renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';

runSandbox();

async function setLimit(span: string, amount: string) {
  const field = await screen.findByTestId(`nfc_device_detail_${span}Limit_text_input_amount`);
  fireEvent.changeText(field, amount);
  fireEvent(field, 'blur');
}

it('sets nothing more of a wristband once its member has gone', async () => {
  setUpStore();
  await sandbox.signIn();
  await renderScreen('nfcDeviceDetailScreen', { bandId: 'band-1001-0' });
  const first = await sandbox.hold({ operation: 'setDetailWristBand' });
  await setLimit('daily', '50.00');
  await first.asked();
  await setLimit('weekly', '200.00');
  await act(async () => void store.dispatch(logoutAction()));
  await act(() => sandbox.signIn('ben@example.com'));
  await first.comes();
  expect(await sandbox.requests('setDetailWristBand')).toHaveLength(1);
});
