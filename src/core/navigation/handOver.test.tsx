import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { handOver, logoutAction, memberCaseFunction, NavigationService, useHandedOver } from '..';
import { renderScreen } from '../../../tests/renderScreen';
import { setUpStore } from '../../../tests/store';

const PaymentCode = () => <Text>{useHandedOver('paymentQRCode')?.pin ?? 'No PIN'}</Text>;

it('gives a screen its secret once, and nobody that of a member who has gone', async () => {
  const store = setUpStore();
  memberCaseFunction();
  handOver('paymentQRCode', { pin: '9731' });
  await renderScreen(PaymentCode);
  screen.getByText('9731');
  handOver('paymentQRCode', { pin: '9731' });
  await act(async () => NavigationService.goBack());
  await act(async () => NavigationService.push('componentTemplate'));
  screen.getByText('No PIN');

  handOver('paymentQRCode', { pin: '9731' });
  await act(async () => void store.dispatch(logoutAction()));
  await act(async () => NavigationService.push('componentTemplate'));
  screen.getByText('No PIN');
});
