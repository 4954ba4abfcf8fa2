import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { logoutAction, NavigationService, store } from '@/core';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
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

it('closes the page of an unlinked wristband, and nothing that has been opened over it', async () => {
  setUpStore();
  await sandbox.signIn();
  await renderScreen('nfcDeviceDetailScreen', { bandId: 'band-1001-0' });
  const unlinked = await sandbox.hold({ operation: 'unlink' });
  fireEvent.press(await screen.findByTestId('nfc_device_detail_unlink'));
  fireEvent.press(await screen.findByText('Yes'));
  await unlinked.asked();
  await act(async () => NavigationService.navigate('aboutScreen'));
  await unlinked.comes();
  expect(openRoute()).toBe('aboutScreen');
  await act(async () => NavigationService.goBack());
  await waitFor(() => expect(openRoute()).toBe('bottomTabNavigator'));
});

it('leaves a wristband off that was switched off on another phone', async () => {
  setUpStore();
  await sandbox.signIn();
  await renderScreen('nfcDeviceDetailScreen', { bandId: 'band-1001-0' });
  await waitFor(() => expect(screen.getByRole('switch')).toBeChecked());
  await sandbox.changeMember({ email: 'ann@example.com', wristbands: [{ isActive: false }, {}] });
  await setLimit('daily', '50.00');
  await waitFor(() => expect(screen.getByRole('switch')).not.toBeChecked());
  const [request] = await sandbox.requests('setDetailWristBand');
  expect(request?.variables).toMatchObject({
    input: { wristBandUpdateRequestDto: { status: 'INACTIVE', daily_limit: 50 } },
  });
});

it('sets one thing after the other, also where its page was left between them', async () => {
  setUpStore();
  await sandbox.signIn();
  const open = { bandId: 'band-1001-0' };
  await renderScreen('nfcDeviceDetailScreen', open);
  const first = await sandbox.hold({ operation: 'setDetailWristBand' });
  await setLimit('daily', '50.00');
  await first.asked();
  await act(async () => NavigationService.goBack());
  await waitFor(() => expect(openRoute()).toBe('bottomTabNavigator'));
  await act(async () => NavigationService.navigate('nfcDeviceDetailScreen', open));
  await setLimit('weekly', '200.00');
  await first.comes();
  await waitFor(async () => {
    const [, second] = await sandbox.requests('setDetailWristBand');
    expect(second?.variables).toMatchObject({
      input: { wristBandUpdateRequestDto: { daily_limit: 50, weekly_limit: 200 } },
    });
  });
});

it.each([
  ['another field is pressed', () => undefined],
  ['its page is left', () => NavigationService.goBack()],
])('sets the whole limit where the last key is heard of only when %s', async (_, goOn) => {
  setUpStore();
  await sandbox.signIn();
  await renderScreen('nfcDeviceDetailScreen', { bandId: 'band-1001-0' });
  const field = await screen.findByTestId('nfc_device_detail_dailyLimit_text_input_amount');
  fireEvent.changeText(field, '15.00');
  await act(async () => {
    fireEvent.changeText(field, '15.000');
    fireEvent(field, 'blur');
    goOn();
  });
  await waitFor(async () => {
    const [request] = await sandbox.requests('setDetailWristBand');
    expect(request?.variables).toMatchObject({
      input: { wristBandUpdateRequestDto: { daily_limit: 150 } },
    });
  });
});

it('looks whether a wristband is still there when nobody says what became of its end', async () => {
  setUpStore();
  await sandbox.signIn();
  await renderScreen('nfcDeviceDetailScreen', { bandId: 'band-1001-0' });
  async function unlink(drop: 'before' | 'after') {
    await sandbox.change({ operation: 'unlink', drop });
    fireEvent.press(await screen.findByTestId('nfc_device_detail_unlink'));
    fireEvent.press(await screen.findByText('Yes'));
  }
  await unlink('before');
  fireEvent.press(await screen.findByText('OK'));
  expect(openRoute()).toBe('nfcDeviceDetailScreen');
  await unlink('after');
  await waitFor(() => expect(openRoute()).toBe('bottomTabNavigator'));
});
