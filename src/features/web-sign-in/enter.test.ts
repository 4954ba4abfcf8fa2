import { emailOf } from './enter';

it.each([
  ['ONDALO/ann@example.com', 'ann@example.com'],
  ['ONDALO/ann-marie+more@my-bank.com@carbon.super', 'ann-marie+more@my-bank.com'],
  ['ann@example.com', 'ann@example.com'],
  ['ONDALO/ann', ''],
  [undefined, ''],
])('the identity server’s %p is %p here', (sub, email) => {
  expect(emailOf({ sub })).toBe(email);
});
