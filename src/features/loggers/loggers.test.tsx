import { act, fireEvent, screen } from '@testing-library/react-native';
import { storeLogger } from '@/core';
import { copyText } from '@/platform/clipboard';
import { renderScreen } from '../../../tests/renderScreen';
import { setUpStore } from '../../../tests/store';

jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn(async () => undefined) }));

it('shows what was recorded, copies its details and clears it all', async () => {
  setUpStore();
  storeLogger.warn('Card read', { id: 7 });
  storeLogger.log('Tries', 0);
  await renderScreen('loggersListScreen');
  await act(async () => fireEvent.press(screen.getByText(/Tries/)));
  expect(copyText).not.toHaveBeenCalled();
  await act(async () => fireEvent.press(screen.getByText(/Card read/)));
  expect(copyText).toHaveBeenCalledWith('{"id":7}');
  screen.getByText('Copied');

  fireEvent.press(screen.getByText('Clear All'));
  expect(screen.queryByText(/Card read/)).toBeNull();
});
