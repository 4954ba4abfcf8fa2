import { runInNewContext } from 'node:vm';
import { TextInput } from 'react-native';
import { act, render, screen } from '@testing-library/react-native';
import { initMixpanel } from '@/core';
import { LayerHost } from '@/common-ui';
import { keyboard } from '@/platform/keyboard';
import { simulate } from '@/platform/simulation';
import CaptchaSheet from './CaptchaSheet';
import { captchaPage, type CaptchaType, readCaptcha } from './captchaPage';

const mockTrack = jest.fn();
jest.mock('@/platform/analytics', () => ({ createAnalytics: () => ({ track: mockTrack }) }));

let mockSay: (message: string) => void;
jest.mock('@/platform/script-page', () => ({
  channel: '',
  ScriptPage({ onMessage }: { onMessage: typeof mockSay }) {
    mockSay = onMessage;
    return null;
  },
}));

const said = (text: string) => ({ action: `onMessage: event?.nativeEvent?.data=${text}` });
const general = { error: 'ERR_RECAPTCHA_ERROR_GENERAL' };

it.each<[CaptchaType, string, object[]]>([
  ['ADVANCED', '{"type":"VERIFY","token":"t0k3n"}', []],
  ['ADVANCED', '{"type":"VERIFY","token":""}', [{ error: 'token empty' }]],
  ['ADVANCED', '{"type":"ERROR","error":"no"}', [{ error: 'Error after getToken: no' }]],
  ['ADVANCED', 'nonsense', [general]],
  ['SIMPLE', 't0k3n', [said('token')]],
  ['SIMPLE', 'cancel', [said('cancel')]],
  ['SIMPLE', 'expired', [said('expired')]],
])('counts of a captcha (%s) that says %s what went wrong, and no token', (type, word, counted) => {
  initMixpanel('project');
  mockTrack.mockClear();
  render(<CaptchaSheet type={type} siteKey="k1" onSolved={jest.fn()} onFailed={jest.fn()} />);
  act(() => mockSay(word));

  const isAdvanced = type === 'ADVANCED';
  const name = isAdvanced ? 'Recaptcha V3' : 'Recaptcha V2';
  const start = {
    action: expect.stringMatching(isAdvanced ? /^Verify siteKey=k1 / : /^siteKey=k1 /),
  };
  expect(mockTrack.mock.calls).toEqual(
    [start, ...counted].map((about) => ['Trouble Error', { name, ...about }]),
  );
});

it.each<[CaptchaType, boolean]>([
  ['ADVANCED', true],
  ['SIMPLE', false],
])('covers the field of a code only where there is something to see (%s)', (type, isInReach) => {
  simulate({ keyboardHeight: 300 });
  const dismiss = jest.spyOn(keyboard, 'dismiss');
  render(
    <LayerHost>
      <TextInput testID="code" />
      <CaptchaSheet type={type} siteKey="k1" onSolved={jest.fn()} onFailed={jest.fn()} />
    </LayerHost>,
  );
  expect(screen.queryByTestId('code') !== null).toBe(isInReach);
  expect(dismiss).toHaveBeenCalledTimes(isInReach ? 0 : 1);
  simulate({ keyboardHeight: undefined });
  dismiss.mockRestore();
});

it.each<CaptchaType>(['ADVANCED', 'SIMPLE'])(
  'takes a script that throws for a failure at once (%s)',
  (type) => {
    const [, script] = /<script>([\s\S]*?)<\/script>/.exec(captchaPage(type, 'retired')) ?? [];
    const said: string[] = [];
    const refuse = () => {
      throw new Error('Invalid site key');
    };
    const grecaptcha = { ready: (run: () => void) => run(), execute: refuse, render: refuse };
    const page = {
      grecaptcha,
      document: { addEventListener: jest.fn() },
      setTimeout,
      clearTimeout,
    };
    const tell = (text: string) => void said.push(text);
    runInNewContext(`${script}; start();`, { ...page, window: { grecaptcha }, tell });
    expect(readCaptcha(type, said.at(-1) ?? '')).toMatchObject({ kind: 'failed' });
  },
);
