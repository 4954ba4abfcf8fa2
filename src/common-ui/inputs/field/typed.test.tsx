import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AmountInput } from '../amount-input';
import { CodeField } from '../code-field';
import { TextInput } from '../text-input';
import { isTextTyped } from './typed';

const code = { length: 4, label: 'Code', isWrong: false, onChange() {}, testID: 'code' };

it.each<[string, (typed: string) => ReactElement]>([
  ['a text', (typed) => <TextInput value={typed} />],
  ['an amount', (typed) => <AmountInput value={typed} onChangeValue={code.onChange} />],
  ['a code', (typed) => <CodeField {...code} digits={typed} />],
])('knows of %s that would be lost', (_, draw) => {
  const { rerender, unmount } = render(draw(''));
  expect(isTextTyped()).toBe(false);
  rerender(draw('12'));
  expect(isTextTyped()).toBe(true);
  unmount();
  expect(isTextTyped()).toBe(false);
});
