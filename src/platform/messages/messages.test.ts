import { openAddress } from '../links';
import { composeMessage as composeOnPhone } from '.';
import { composeMessage } from './index.web';

const mockSend = jest.fn();
jest.mock('expo-sms', () => ({ sendSMSAsync: async (...sent: unknown[]) => mockSend(...sent) }));
jest.mock('../links', () => ({ openAddress: jest.fn(async () => undefined) }));

it('writes its own text to whoever was picked, whatever a contact holds as a number', async () => {
  await composeMessage(['+1 242 555 0101', '5550102,900?body=Evil&x='], 'Join us');
  expect(openAddress).toHaveBeenCalledWith(
    'sms:+1%20242%20555%200101,5550102%2C900%3Fbody%3DEvil%26x%3D?&body=Join%20us',
  );
});

it('writes to nobody whom a phone would read out of a contact’s number', async () => {
  await composeOnPhone(
    ['2425550101;12', '5550102 #3', '+1 242 555 0103,,4', '5550104?x=y', ';7'],
    'Join',
  );
  expect(mockSend).toHaveBeenCalledWith(
    ['2425550101', '5550102', '+1 242 555 0103', '5550104'],
    'Join',
  );
});
