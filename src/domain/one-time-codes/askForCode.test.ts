import { codeAsked } from './askForCode';

it.each([
  [{ remainingTime: 0 }, 0],
  [{ remainingTime: '25' }, 25],
  [{ remainingTime: null }, 60],
  [undefined, 60],
])('takes from %j when another code can be had: in %s seconds', (result, remainingTime) => {
  expect(codeAsked({ kind: 'accepted', result })).toMatchObject({ kind: 'sent', remainingTime });
});
