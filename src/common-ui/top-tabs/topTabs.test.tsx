import { act, screen } from '@testing-library/react-native';
import { setProfileAction, type TabEntry } from '@/core';
import { renderScreen } from '../../../tests/renderScreen';
import { setUpStore } from '../../../tests/store';
import { TopTabNavigator } from '.';

const navBars = ['cards', 'tickets'].map((key) => ({ key, textTranslate: key }) as TabEntry);
const screens = { cards: () => null, tickets: () => null };

it('drops a tab that the member may not see, also when the permissions come late', async () => {
  const store = setUpStore();
  await renderScreen(() => <TopTabNavigator navBars={navBars} screens={screens} />);
  expect(screen.getAllByRole('tab')).toHaveLength(2);
  act(() => void store.dispatch(setProfileAction({ permissions: { cards: true } })));
  expect(screen.getAllByRole('tab')).toHaveLength(1);
});
