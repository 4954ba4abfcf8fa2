import { openAddress } from '../links';
import { composeMessage } from './index.web';

jest.mock('../links', () => ({ openAddress: jest.fn(async () => undefined) }));

it('writes its own text to whoever was picked, whatever a contact holds as a number', async () => {
  await composeMessage(['+1 242 555 0101', '5550102,900?body=Evil&x='], 'Join us');
  expect(openAddress).toHaveBeenCalledWith(
    'sms:+1%20242%20555%200101,5550102%2C900%3Fbody%3DEvil%26x%3D?&body=Join%20us',
  );
});
