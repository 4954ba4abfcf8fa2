import { render } from '@testing-library/react-native';
import type { FlashListProps } from '@shopify/flash-list';
import { simulate } from '@/platform/simulation';
import { List } from './List';

let mockGiven: FlashListProps<string>;
jest.mock('@shopify/flash-list', () => ({
  FlashList(given: FlashListProps<string>) {
    mockGiven = given;
    return null;
  },
}));

it('never has an iPhone take its rows’ places from where they were before', () => {
  simulate({ os: 'ios' });
  const given = (data: string[], isAtTop: boolean, search?: string) => (
    <List
      data={data}
      search={search}
      renderItem={null}
      keyExtractor={(item) => item}
      maintainVisibleContentPosition={{ disabled: isAtTop }}
    />
  );
  const keyNow = () => mockGiven.keyExtractor?.('a', 0);
  const { rerender } = render(given(['a'], true));
  const { maintainVisibleContentPosition: before } = mockGiven;
  const key = keyNow();
  rerender(given(['a', 'b'], false));
  expect(mockGiven.maintainVisibleContentPosition).toBe(before);
  expect(keyNow()).toBe(key);
  // Another search begins at the top, with the same row or without.
  rerender(given([], true));
  rerender(given(['a'], true));
  const keys = [key, keyNow()];
  rerender(given(['a', 'b'], true, 'a'));
  keys.push(keyNow());
  expect(new Set(keys).size).toBe(3);
});
