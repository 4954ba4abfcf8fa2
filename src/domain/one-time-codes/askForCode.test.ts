import { askForCode, codeAsked } from './askForCode';
import { runSandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { runningCheck } from './captcha';

runSandbox();

it.each([
  [{ remainingTime: 0 }, 0],
  [{ remainingTime: '25' }, 25],
  [{ remainingTime: null }, 60],
  [undefined, 60],
])('takes from %j when another code can be had: in %s seconds', (result, remainingTime) => {
  expect(codeAsked({ kind: 'accepted', result })).toMatchObject({ kind: 'sent', remainingTime });
});

it('asks for the second version twice at most, though the server goes on wanting it', async () => {
  setUpStore();
  const types: unknown[] = [];
  const stop = runningCheck.subscribe((check) => {
    if (!check) return;
    types.push(check.type);
    check.onSolved('token');
  });
  const failure = { statusCode: 'FALLBACK_RECAPTCHA_V3_TO_V2' };
  const asked = await askForCode(async () => ({ kind: 'refused', failure }));
  stop();
  expect(asked).toMatchObject({ kind: 'refused', outcome: { failure } });
  expect(types).toEqual(['ADVANCED', 'SIMPLE', 'SIMPLE']);
});
