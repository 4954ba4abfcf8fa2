import { paidFigure, toldFee, toldPrice } from './figures';

it('takes nothing below 0 for what something costs', () => {
  expect(['BSD 1.50', 0, '-2', -2, ''].map(toldPrice)).toEqual([
    1.5,
    0,
    undefined,
    undefined,
    undefined,
  ]);
});

it('takes a fee that is left out for none, and one that can’t be read for an unknown one', () => {
  expect([undefined, null, ' ', '1.50', 'soon', -1].map(toldFee)).toEqual([
    0,
    0,
    0,
    1.5,
    undefined,
    undefined,
  ]);
});

it.each([
  ['BSD 1,250.00', 40, 1250],
  ['', 40, 40],
  [undefined, 40, 40],
  [0, 40, 40],
  [-5, 40, 40],
  ['38.00', 0, 38],
  [0, 0, 0],
])('has a result show of the receipt’s %p and the confirmed %p', (receipt, agreed, shown) => {
  expect(paidFigure(receipt, agreed)).toBe(shown);
});
