import { answers } from '@/api';
import { AppConfigurationActions, defaultModuleConfiguration, store } from '@/core';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore, storeNow } from '../../../tests/store';
import { getConfigurableHomeScreen } from './configurationCases';

runSandbox();

const configs = defaultModuleConfiguration;
const layout = () =>
  storeNow().getState().appConfigurationReducer.moduleConfiguration?.navBars[0]?.layouts;

it('lays Home out as the server last said, and as built in once it says nothing more', async () => {
  setUpStore();
  store.dispatch(AppConfigurationActions.setAppModuleConfiguration({ configs }));
  async function layoutAfter(answer: object) {
    answers.outdate();
    await sandbox.change({ operation: 'getConfigurableHomeScreen', ...answer });
    await getConfigurableHomeScreen();
    return layout();
  }
  const told = [{ key: 'services' }];
  expect(await layoutAfter({ answer: { result: told } })).toMatchObject(told);
  expect(await layoutAfter({ status: 500 })).toMatchObject(told);
  expect(await layoutAfter({ answer: { result: null } })).toEqual(configs.navBars[0]?.layouts);
});
