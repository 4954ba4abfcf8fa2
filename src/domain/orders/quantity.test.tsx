import { fireEvent, render, screen } from '@testing-library/react-native';
import { Quantity } from './Quantity';

it('tells its caller the number that is typed, and changes none by itself', () => {
  const onChangeQuantity = jest.fn();
  render(<Quantity testID="line" quantity={2} onChangeQuantity={onChangeQuantity} />);
  const field = screen.getByTestId('line_quantity_number');
  for (const typed of ['1a2', '']) fireEvent.changeText(field, typed);
  expect(onChangeQuantity.mock.calls).toEqual([[12], [0]]);
  expect(field).toHaveDisplayValue('2');
});
