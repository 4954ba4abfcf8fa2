import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { authSelectors, handOver, logoutAction, NavigationService, store } from '@/core';
import { documentPictures } from '@/platform/document-camera';
import { identityVendor } from '@/platform/identity-vendor';
import type { VendorCheck } from '@/platform/identity-vendor/types';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore, storeNow } from '../../../tests/store';
import { benefitsOf } from './benefits/benefits';
import type { EarlierSubmission } from './identityCases';
import { dropUnusedPhotos, getSubmission, submissionActions } from './submissionSlice';

// A tenant whose members send their pictures.
jest.mock('tenant-settings', () => ({
  __esModule: true,
  default: { ...jest.requireActual('../../../tests/tenantSettings').default, X_TENANT: '1004' },
}));
jest.mock('@/platform/files', () => ({ readAsBase64: async (address: string) => address }));

const removed: string[] = [];
jest.spyOn(documentPictures, 'remove').mockImplementation(async (address) => {
  removed.push(address);
});
dropUnusedPhotos();

runSandbox();
beforeEach(async () => {
  setUpStore();
  removed.length = 0;
  await sandbox.signIn('ben@example.com');
});

const { chooseDocument, resubmit, setPicture } = submissionActions;
const submission = () => getSubmission(storeNow().getState());
const status = () => authSelectors.getAccountInformation(storeNow().getState())?.status;

const earlier: EarlierSubmission = {
  fullName: 'Ben Knowles',
  country: 'BS',
  idType: 'IDENTITY_CARD',
  dob: '1990-04-12',
  address: '',
  ssn: '77',
  street: '1 Bay Street',
  zip: '',
  city: 'Marsh Harbour',
  state: 'Abaco',
  taxState: '',
  taxCountry: 'BS',
  ethnicGroup: 'Asian',
  image: 'https://example.com/front.jpg',
  backImage: 'https://example.com/back.jpg',
  gender: 1,
};

/** Takes one side anew, and sends the rest as it was. */
async function sendAgain(before = earlier, place = 'Abaco') {
  store.dispatch(resubmit(before));
  store.dispatch(chooseDocument('IDENTITY_CARD'));
  store.dispatch(setPicture({ side: 'frontImage', address: 'new-front' }));
  await renderScreen('generalInformationStep');
  await screen.findByText(place);
  await screen.findByText('Asian');
  await act(async () => fireEvent.press(screen.getByTestId('kyc_submit_button')));
}

it('sends what was sent before with the one picture that is new, and keeps none', async () => {
  await sendAgain();
  await screen.findByText(/^Your documents are being reviewed/);
  expect(status()).toBe('PENDING');
  const [{ variables } = {}] = await sandbox.requests('kycVerification');
  expect(variables).toMatchObject({
    input: {
      dob: '1990-04-12',
      gender: '1',
      state: 'Abaco',
      image: { base64: 'new-front', contentType: 'image/jpeg' },
      backImage: null,
    },
  });
  expect(submission()).toEqual({});
  expect(removed).toEqual(['new-front']);
});

it('sends the city once where an address has no state, though the server holds it as one', async () => {
  const home = { country: 'JM', state: 'Kingston', city: 'Kingston' };
  await sendAgain({ ...earlier, ...home }, 'Jamaica');
  await screen.findByText(/^Your documents are being reviewed/);
  const [{ variables } = {}] = await sandbox.requests('kycVerification');
  expect(variables).toMatchObject({ input: { ...home, address: '1 Bay Street Kingston JM' } });
});

it('takes documents whose answer was lost for sent once they are under review', async () => {
  await sandbox.change({ operation: 'kycVerification', drop: 'after' });
  await sendAgain();
  await screen.findByText(/^Your documents are being reviewed/);
  expect(status()).toBe('PENDING');
  expect(screen.queryByText('OK')).toBeNull();
  expect(await sandbox.requests('kycVerification')).toHaveLength(1);
});

it('takes documents for sent that are refused since an earlier try has brought them', async () => {
  const answer = { statusCode: 'kyc_pending' };
  const refused = await sandbox.hold({ operation: 'kycVerification', answer });
  await sendAgain();
  await refused.asked();
  await sandbox.change({ operation: 'getStatus', answer: { result: [{ kycStatus: 'PENDING' }] } });
  await refused.comes();
  await screen.findByText(/^Your documents are being reviewed/);
  expect(status()).toBe('PENDING');
});

it.each([
  ['are under review', { answer: { result: [{ kycStatus: 'PENDING' }] } }, /are being reviewed/],
  [
    'were accepted',
    { answer: { result: [{ kycStatus: 'APPROVED_VERIFIED' }] } },
    /verified already/,
  ],
  ['are in no answer', { status: 500 }, 'OK'],
])('sends none where others %s since the form was opened', async (_, change, message) => {
  await sandbox.change({ operation: 'getStatus', ...change });
  await sendAgain();
  await screen.findByText(message);
  expect(await sandbox.requests('kycVerification')).toEqual([]);
  expect(submission().frontImage).toBe('new-front');
});

it('tells a member who opened something else meanwhile on coming back that all is sent', async () => {
  const sent = await sandbox.hold({ operation: 'kycVerification' });
  await sendAgain();
  await sent.asked();
  await act(async () => NavigationService.navigate('aboutScreen'));
  await sent.comes();
  expect(openRoute()).toBe('aboutScreen');
  await act(async () => NavigationService.goBack());
  expect(openRoute()).toBe('kycResultScreen');
  await act(async () => NavigationService.goBack());
  expect(openRoute()).toBe('bottomTabNavigator');
});

it('says at its field that another member has the number, and keeps the pictures', async () => {
  const answer = { status: 500, statusCode: 'kyc_ssn_has_been_registered' };
  await sandbox.change({ operation: 'kycVerification', answer });
  await sendAgain();
  const message = /Social Security Number \(SSN\) is already registered/;
  fireEvent.press(await screen.findByText('OK'));
  await screen.findByText(message);
  expect(status()).toBe('LV1');
  expect(submission().frontImage).toBe('new-front');
  await act(async () => fireEvent.changeText(screen.getByTestId('kyc_ssn'), '78'));
  await waitFor(() => expect(screen.queryByText(message)).not.toBeOnTheScreen());
});

it('drops a photo that is taken again, and all of them with the member', () => {
  store.dispatch(chooseDocument('IDENTITY_CARD'));
  for (const address of ['blurred', 'sharp'])
    store.dispatch(setPicture({ side: 'frontImage', address }));
  expect(removed).toEqual(['blurred']);
  store.dispatch(setPicture({ side: 'backImage', address: 'back' }));
  store.dispatch(logoutAction());
  expect(removed).toEqual(['blurred', 'sharp', 'back']);
  expect(submission()).toEqual({});
});

const logout = () => void store.dispatch(logoutAction());
const ways = { back: () => NavigationService.goBack(), 'out of the session': logout };

it.each(['back', 'out of the session'] as const)(
  'leaves whoever has gone %s while a picture was made where they are, and keeps none',
  async (way) => {
    const photo = { address: 'photo', width: 1, height: 1 };
    jest.spyOn(documentPictures, 'pick').mockResolvedValue(photo);
    let comes = (_address: string) => {};
    const made = new Promise<string>((resolve) => (comes = resolve));
    jest.spyOn(documentPictures, 'keep').mockReturnValue(made);
    await renderScreen('takeDocumentScreen');
    await act(async () => fireEvent.press(await screen.findByTestId('kyc_choose_button')));
    await act(async () => ways[way]());
    const route = openRoute();
    await act(async () => comes('late'));
    expect(removed).toEqual(['late']);
    expect(submission()).toEqual({});
    expect(openRoute()).toBe(route);
  },
);

it('opens no other try for a member who has gone back', async () => {
  const told = await sandbox.hold({ operation: 'getKycInfoByEmail' });
  await renderScreen('resubmitKycStep');
  await screen.findByText(/blurred/);
  fireEvent.press(screen.getByTestId('resubmitKycScreen-submit_button'));
  await told.asked();
  await act(async () => NavigationService.goBack());
  await told.comes();
  expect(openRoute()).toBe('bottomTabNavigator');
  expect(submission()).toEqual({});
});

it('uses the pictures from before for the same kind of document alone', () => {
  store.dispatch(resubmit({ ...earlier, idType: 'PASSPORT' }));
  store.dispatch(chooseDocument('PASSPORT'));
  expect(submission()).toMatchObject({ frontImage: earlier.image, backImage: undefined });
  store.dispatch(chooseDocument('IDENTITY_CARD'));
  expect(submission()).toMatchObject({ frontImage: undefined, backImage: undefined });
});

it('asks for the document that a busy phone tells of together with the press on the button', async () => {
  await renderScreen('documentInstructionStep');
  await act(async () => {
    fireEvent.press(screen.getByTestId('kyc_document_driver_license'));
    fireEvent.press(screen.getByTestId('kyc_scan_button'));
  });
  expect(openRoute()).toBe('takeDocumentScreen');
  expect(submission().documentType).toBe('DRIVING_LICENSE');
});

it('starts no check before the server has said whose it is', async () => {
  const start = () => fireEvent.press(screen.getByTestId('KYCBenefitsScreen_submit_button_button'));
  await sandbox.change({ operation: 'getKycIdentificationMethod', status: 500 });
  await renderScreen('kycBenefitsScreen');
  start();
  fireEvent.press(await screen.findByText('OK'));
  expect(openRoute()).toBe('kycBenefitsScreen');

  const answer = { result: { method: 'EXTERNAL', providerCode: 'KYC001' } };
  const told = await sandbox.hold({ operation: 'getKycIdentificationMethod', answer });
  start();
  await told.asked();
  expect(openRoute()).toBe('kycBenefitsScreen');
  await told.comes();
  expect(openRoute()).toBe('kycGeneralInfoScreen');
  await screen.findByTestId('kyc_city');
});

it('says so where the phone has no component of the outside vendor', async () => {
  jest.spyOn(identityVendor, 'isAvailable').mockReturnValue(false);
  handOver('kycDocumentInstructionScreen', { token: 'session' });
  await renderScreen('kycDocumentInstructionScreen');
  await act(async () => fireEvent.press(await screen.findByTestId('kyc_start_vendor_button')));
  await screen.findByText(/^This phone can’t verify your identity/);
});

it('tells the platform of no check at the vendor whose member’s session has ended', async () => {
  jest.spyOn(identityVendor, 'isAvailable').mockReturnValue(true);
  let ends = (_found: VendorCheck) => {};
  const checked = new Promise<VendorCheck>((resolve) => (ends = resolve));
  const check = jest.spyOn(identityVendor, 'check').mockReturnValue(checked);
  handOver('kycDocumentInstructionScreen', { token: 'session' });
  await renderScreen('kycDocumentInstructionScreen');
  await act(async () => fireEvent.press(await screen.findByTestId('kyc_start_vendor_button')));
  await waitFor(() => expect(check).toHaveBeenCalled());
  await act(async () => logout());
  await act(async () => ends({ accountId: 'account', workflowId: 'workflow' }));
  await screen.findByText(/^Your session ended before we received your documents/);
  expect(await sandbox.requests('finalizeKycSession')).toEqual([]);
});

it.each([
  ['ben@example.com', 'card-1003-0', 'BSD 300.00', true],
  ['ann@example.com', 'card-1001-0', 'BSD 2,000.00', false],
])('shows %s the limits of a card, and whether they can be raised', async (...given) => {
  const [email, tokenValue, limit, canRaise] = given;
  await sandbox.signIn(email);
  await renderScreen('accountLimitScreen', { cardInfo: { tokenValue, accountType: 'VP' } });
  await screen.findAllByText(limit);
  expect(!!screen.queryByTestId('account_limit_start_now')).toBe(canRaise);
});

it('tells what each card may do once its owner is verified, as far as the server says', () => {
  const limits = { limitTransactionPerMonth: '5000', limitTransactionPerDay: 0 };
  const [cash, sand, credit] = benefitsOf({
    VP: { LEVEL2: { ...limits, currency: 'USD', limitHold: 1234.5 } },
    SD: { LEVEL2: limits },
  }).map(({ lines }) => lines);
  expect(cash).toEqual([
    '● Hold up to USD 1,234.50 in your wallet',
    '● Transact up to USD 5,000.00 monthly',
  ]);
  expect([sand, credit]).toEqual([[], []]);
});
