import { Appearance } from 'react-native';
import type { Outcome } from '@/api/withInvoke';
import { logoutAction, store, walletActions, walletSelectors } from '@/core';
import { getCardList } from '@/domain/cards/cardCases';
import { getWalletCouponList } from '@/domain/coupons/couponCases';
import { getCouponList } from '@/domain/discounts/discountCases';
import { findMerchants } from '@/domain/merchants/nearbyCases';
import { setMerchantList } from '@/domain/merchants/nearbySlice';
import { getRecipientList } from '@/domain/recipients/recipientCases';
import { getUserTransactions } from '@/domain/transactions/transactionCases';
import { getOrderById } from '@/features/bills/court/courtCases';
import { getWalletSubsectionList, WALLET_SUB_CAPACITY } from '@/features/bills/generic/billCases';
import { getCashbackAmount } from '@/features/checkout/checkoutCases';
import { getLocalizationByTenant } from '@/features/configuration/configurationCases';
import { getSpecificConnectionGroup } from '@/features/connections/groups/connectionLists';
import {
  getGiftCardRedemption,
  getListRedeemableLocations,
} from '@/features/gift-cards/held/heldCases';
import { setGiftCardsList } from '@/features/gift-cards/lists/giftCardsSlice';
import { getDonationSummary } from '@/features/giving/givingCases';
import { setServiceList } from '@/features/home/services/serviceSlice';
import { processPaymentWithRavloMerchant } from '@/features/merchant-payment/merchantCases';
import {
  getCodeOptionDataByOptionType,
  getCountryAndState,
  requestJumio,
  verifyKYCDocument,
} from '@/features/identity/identityCases';
import { createAccount } from '@/features/registration/registrationCases';
import { getLoyaltyCards, punchCardQRCodeDetail } from '@/features/rewards/loyalty/loyaltyCases';
import { getListEventTicket, loadTicketList } from '@/features/wallet/tickets/ticketCases';
import { sendMoneyToExternalBySDQRCode } from '@/features/transfer/transferCases';
import {
  ConfigAddCreditCard,
  createSandDollarCard,
  getCardList as getNoCards,
  getConfigAddCreditCard,
  getSystemSettings,
} from '@/features/wallet/walletCases';
import { savedKeys } from './state';
import { runSandbox, sandbox } from '../../tests/sandbox';
import { setUpStore, storeNow } from '../../tests/store';

runSandbox();
beforeEach(async () => {
  setUpStore();
  await sandbox.signIn();
});

const newcomer = {
  ...{ email: 'eve@example.com', password: 'Passw0rd!', pin: '1234', otpCodeEmail: '1111' },
  ...{ firstName: 'Eve', lastName: 'Moss', name: 'Eve Moss', birthDay: '1990-04-12', gender: 1 },
  ...{ phone: '3590001', callingCodes: '1242', alpha2Code: 'BS', app: 1 },
};
const documents = { userId: 1001, kycVerificationBean: { idType: 'PASSPORT' } };
const order = { clientName: 'COURT', orderNumber: '77' };
const cards = { capability: WALLET_SUB_CAPACITY.BILL_PAY, cardProductCodes: ['GOLD'] };
const form = { qrCode: 'ISLANDTAXI01', sDCardlessSendMoneyForm: { amount: 5, memo: 'Taxi' } };
const page = { pageIndex: 1, pageSize: 20 };
const around = { arrPlim: '8002,8003', keyword: '', latitude: 25.07, longitude: -77.34 };
const sorted = { timezone: 'America/Nassau', orders: [{ date: 'ASC' }] };
const coupons = { ...page, keyword: 'coffee', filter: 2 };
const payment = { amountOrigin: 5, fkMerchantId: 2001 };
const others = { excludeCards: ['CC'], appPlatform: 'IOS' };

const places = { ...page, idTransaction: 5, isGiftPlim: 1, redeemOption: 'ALL' };
const here = { latitude: 25.07, longitude: -77.34 };
const countries = [{ alpha2Code: 'BS' }, { alpha2Code: 'GY' }];

const settings = { config: Object.values(ConfigAddCreditCard) };
const english = { code: 'en', language: 'English', isBase: true };

type Call = () => Promise<Outcome<unknown>>;

// Nothing in the application calls these yet, or not for all that they can do.
it.each<[operation: string, call: Call, sent: object, answered: unknown, given?: unknown]>([
  ['createNewAccount', () => createAccount(newcomer), newcomer, { idUsers: 9 }],
  ['requestKYC', () => requestJumio({}), {}, { message: 'Asked' }],
  ['performVerify', () => verifyKYCDocument(documents), documents, { jumioIdScanReference: 'a1' }],
  ['getGiftCardRedemption', () => getGiftCardRedemption({ id: 5 }), { id: 5 }, { barcode: '0042' }],
  ['getOrderById', () => getOrderById(order), order, { name: 'Ann Rolle', order_number: '77' }],
  ['getOrderById', () => getOrderById(order), order, null, {}],
  ['getWalletSubsectionList', () => getWalletSubsectionList(cards), cards, [{ last4: '4242' }]],
  ['getDonationSummary', () => getDonationSummary(), {}, { totalFund: 120 }],
  [
    'getCashbackAmount',
    () => getCashbackAmount({ merchantId: 2001, amount: 40 }),
    { merchantId: 2001, amount: 40 },
    12,
  ],
  [
    'getCouponSpecialforWalletUser',
    () => getCouponList(page),
    { ...page, keyword: '' },
    [{ idCoupon: 7 }],
  ],
  [
    'sendMoneyToExternalBySDQRCode',
    () => sendMoneyToExternalBySDQRCode(form),
    form,
    { transactionId: 31 },
    { status: 200, result: { transactionId: 31 } },
  ],
  ['getWalletCouponList', () => getWalletCouponList(coupons), coupons, [{ idCoupon: 7 }]],
  [
    'getSpecificConnectionGroup',
    () => getSpecificConnectionGroup({ ...page, ...around }),
    around,
    [{ fkPlim: 8002 }],
  ],
  [
    'getUserTransactions',
    () => getUserTransactions({ ...page, ...sorted }),
    sorted,
    { content: [{ id: 4 }] },
    [{ id: 4 }],
  ],
  [
    'getPunkPlimSpecialforUserWallet',
    () => getLoyaltyCards({ ...page, keyword: 'coffee' }),
    { keyword: 'coffee' },
    [{ idCoupon: 7 }],
  ],
  [
    'punchCardQRCodeDetail',
    () => punchCardQRCodeDetail({ idCampaignSpecail: 3, idCoupon: 7, keyStore: 'own' }),
    { idCampaignSpecail: 3, idCoupon: 7, keyStore: 'own' },
    [{ generationCode: 'ab12', qrCode: 'AB12QR' }],
    { generationCode: 'AB12', qrCode: 'AB12QR' },
  ],
  ['getLocalizationByTenant', () => getLocalizationByTenant({}), {}, [english]],
  [
    'findConfigByNames',
    () => getConfigAddCreditCard(settings),
    settings,
    { credit_card_supported: '1' },
  ],
  ['getSystemSettings', () => getSystemSettings({ code: 'KYC' }), { code: 'KYC' }, { status: 1 }],
  ['createSandDollar', () => createSandDollarCard({}), {}, { last4: '4242' }],
  ['getWalletCards', () => getCardList(others), others, undefined, []],
  [
    'getListRedeemableLocations',
    () => getListRedeemableLocations({ ...places, ...here }),
    here,
    { data: [{ merchantName: 'Harbour Coffee' }] },
    [{ merchantName: 'Harbour Coffee' }],
  ],
  ['findCountriesWithStatesAndCities', () => getCountryAndState(), {}, countries],
  ['getTicketEventforUser', () => getListEventTicket(page), page, [{ idTicket: 3 }]],
  ['getTicketEventforUser', () => getListEventTicket(page), page, null, []],
  [
    'ravloV27',
    () => processPaymentWithRavloMerchant(payment),
    payment,
    [{ status: '0', amount: 5 }],
    { amount: 5 },
  ],
])('asks for %s', async (operation, call, sent, result, given = result) => {
  await sandbox.change({ operation, answer: { result } });
  expect(await call()).toMatchObject({ kind: 'accepted', result: given });
  const [request] = await sandbox.requests(operation);
  expect(request?.variables).toMatchObject({ input: sent });
});

const tickets = { ...page, lang: 'en' };
const question = { optionType: '7' };

it.each<[operation: string, call: Call, sent: object]>([
  ['loadTicketList', () => loadTicketList(tickets), tickets],
  ['getRecipientList', () => getRecipientList(page), page],
  ['getCodeOptionDataByOptionType', () => getCodeOptionDataByOptionType(question), question],
])('sends with %s what it is given, and nothing else', async (operation, call, input) => {
  await sandbox.change({ operation, answer: { result: null } });
  expect(await call()).toMatchObject({ kind: 'accepted' });
  const [request] = await sandbox.requests(operation);
  expect(request?.variables).toEqual({ input });
});

it('has a use case of the wallet that asks nothing', async () => {
  expect(await getNoCards()).toEqual({ kind: 'accepted', result: {} });
  expect(await sandbox.requests('getWalletCards')).toEqual([]);
});

it('keeps cards for whoever finds them by their token', () => {
  const card = { tokenValue: 'card-7' };
  store.dispatch(walletActions.setAllCards([{ tokenValue: 'card-6' }, card]));
  expect(walletSelectors.selectCard(store.getState(), 'card-7')).toBe(card);
  store.dispatch(walletActions.clearAll());
  expect(walletSelectors.selectCards(store.getState())).toEqual([]);
});

it('keeps the newest of what is found and offered, until its member goes', async () => {
  const lists = () => {
    const state = storeNow().getState();
    return [
      state['home/service'].serviceList,
      state['home/featuredMerchants'].merchantList,
      state.giftCardsByMerchantId.giftCardsList,
    ];
  };
  store.dispatch(setServiceList({ serviceList: [{ name: 'Old' }] }));
  store.dispatch(setServiceList({ serviceList: [{ name: 'New' }] }));
  await sandbox.change({ operation: 'getStoreNearBy', answer: { result: [{ plimName: 'Café' }] } });
  const found = await findMerchants({ ...page, radius: 10, categoryId: -1 });
  const [cafe = {}] = found.kind === 'accepted' ? found.result : [];
  const dive = { plimName: 'Dive' };
  store.dispatch(setMerchantList({ merchantList: [dive, cafe] }));
  const cards = Array.from({ length: 70 }, (_, idGiftPlim) => ({ idGiftPlim }));
  store.dispatch(setGiftCardsList({ giftCardsList: cards }));
  store.dispatch(setGiftCardsList({ giftCardsList: cards }));
  expect(lists()).toEqual([[{ name: 'New' }], [cafe, dive], [...cards.slice(40), ...cards]]);
  // What is told again as it was is saved only once.
  const [, merchants] = lists();
  store.dispatch(setMerchantList({ merchantList: [{ ...dive }] }));
  expect(lists()[1]).toBe(merchants);

  expect(savedKeys).toEqual(expect.arrayContaining(['home/service', 'home/featuredMerchants']));
  expect(savedKeys).not.toContain('giftCardsByMerchantId');
  store.dispatch(logoutAction());
  expect(lists()).toEqual([[], [], []]);
});

it('begins in the colours of the system', () => {
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue('dark');
  setUpStore();
  expect(storeNow().getState().applicationReducer.isDarkMode).toBe(true);
});
