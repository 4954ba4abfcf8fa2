import { AppService, setProfileAction } from '@/core';
import { setUpStore } from '../../../tests/store';
import { isTabAllowed, pickTabs } from './tabs';

it.each([false, {}])(
  'leaves whose permissions are %p the tab where they sign out',
  (permissions) => {
    const store = setUpStore();
    store.dispatch(setProfileAction({ permissions }));
    const tabs = pickTabs(AppService.instance.moduleConfigs.navBars ?? []);
    expect(tabs.filter(isTabAllowed).map(({ key }) => key)).toEqual(['more']);
  },
);
