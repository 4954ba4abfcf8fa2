import { render, screen, waitFor } from '@testing-library/react-native';
import { BarCodeGenerate, QRCodeGenerate } from '.';

test('what a format can’t hold leaves its place empty, and only the caller hears of it', async () => {
  const onError = jest.fn();
  render(<BarCodeGenerate format="EAN13" value="GIFT" onError={onError} />);
  await waitFor(() => expect(onError).toHaveBeenCalledTimes(1));
  expect(screen.queryByRole('img')).toBeNull();
  expect(screen.getByTestId('barcode_button')).toBeDisabled();
});

test('an expired code can’t be enlarged', async () => {
  render(<QRCodeGenerate value="0001" testID="code" disabled />);
  expect(await screen.findByTestId('code')).toBeOnTheScreen();
  expect(screen.getByTestId('code_button')).toBeDisabled();
});
