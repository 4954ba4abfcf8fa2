import { act, screen } from '@testing-library/react-native';
import { renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import MoreScreen from './MoreScreen';

runSandbox();

// Once a status has come, it is known for as long as the application runs.
it.each([
  ['a check that fails', { answer: { statusCode: 'broken' } }, true],
  ['a check that a late session begins', { answer: { statusCode: 'broken' } }, true, true],
  ['a status', {}, true],
  ['nothing, where one is known', {}, false],
])(
  'More waits for how far the identity is verified until %s',
  async (_end, change, isToCome, isLate = false) => {
    setUpStore();
    const signIn = () => sandbox.signIn('ben@example.com');
    if (!isLate) await signIn();
    const status = await sandbox.hold({ operation: 'getStatus', ...change });
    await renderScreen(MoreScreen);
    if (isLate) await act(signIn);
    await status.asked();
    const spinner = () => screen.queryByTestId('more-screen_kyc_loading');
    expect(!!spinner()).toBe(isToCome);
    expect(!!screen.queryByText('Get KYC to enjoy many benefits!')).toBe(!isToCome);
    await status.comes();
    expect(spinner()).toBeNull();
  },
);
