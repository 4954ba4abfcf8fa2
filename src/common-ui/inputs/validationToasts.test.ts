import { Toast } from '../toast';
import { validationAndToastEmail, validationAndToastPhoneNumber } from './validationToasts';

const show = jest.fn();
beforeEach(() => {
  show.mockClear();
  Toast.globalToast = { show } as unknown as typeof Toast.globalToast;
});

it.each<[entry: [string] | [string, string], message: string]>([
  [[' ann@example.com '], ''],
  [[''], 'Please enter Email.'],
  [['  '], 'Email is in an invalid format.'],
  [['+1', '2425551234'], ''],
  [['+1', ''], 'Please enter Phone Number.'],
  [['+1', '555'], 'Phone Number is in an invalid format.'],
  [['', '2425551234'], 'Phone Number is in an invalid format.'],
])('says of %j: %p', ([first, phone], message) => {
  const isRight =
    phone === undefined
      ? validationAndToastEmail(first)
      : validationAndToastPhoneNumber(first, phone);
  expect(isRight).toBe(!message);
  expect(show.mock.calls.map(([text]) => text)).toEqual(message ? [message] : []);
});
