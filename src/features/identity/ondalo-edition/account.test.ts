import { namesIn } from './account';

it.each([
  ['Ana de la Cruz', { fname: 'Ana ', lname: 'de la Cruz' }, 'Ana', 'de la Cruz'],
  ['Ben Alexander Knowles', { fname: 'Ben', lname: 'Rolle' }, 'Ben Alexander', 'Knowles'],
  ['Ben', undefined, 'Ben', ''],
])('finds the first and the last name in %p', (fullName, account, firstName, lastName) => {
  expect(namesIn(fullName, account)).toEqual({ firstName, lastName });
});
