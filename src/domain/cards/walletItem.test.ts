import { Asset } from 'expo-asset';
import { LightTheme } from '@/common-ui';
import { icons } from '@/icons';
import { type ImageName, pictures } from '@/icons/pictures';
import type { CardRecord } from './cardRecord';
import { paymentActions, paymentSlice } from './paymentSlice';
import {
  getBasicCardTitle,
  getBasicCardTitleWithLast4,
  getBasicPaymentSubsectionCardTitleWithLast4,
} from './titles';
import { type AccountType, AllowPaymentEnum, CardTypeEnum, CardVerifyStatus } from './vocabulary';
import { WalletItem } from './WalletItem';

const cardless = { cardlessInfo: { deviceNo: '0xabc' } };

it.each<[CardRecord, CardTypeEnum, string, string, string]>([
  [{ accountType: 'VP' }, CardTypeEnum.DefaultCashCard, '4', 'Cash Card', 'Cash Card'],
  [{ accountType: 'SA' }, CardTypeEnum.DefaultCashCard, '4', 'Cash Card', 'Cash Card'],
  [{}, CardTypeEnum.DefaultCashCard, '4', 'Cash Card', 'Cash Card'],
  [
    { accountType: 'VP', metadata: { isLimitedFunctionality: true } },
    CardTypeEnum.DefaultCashCard,
    '4',
    'Cash Card (Gift)',
    'Cash Card (Gift)',
  ],
  [{ accountType: 'CC' }, CardTypeEnum.CreditCard, '10', 'Credit Card', ''],
  [{ accountType: 'BA' }, CardTypeEnum.BankCard, '5', 'Bank Account', 'Bank Account'],
  [
    { accountType: 'SD', metadata: { cardlessInfo: { deviceNo: '' } } },
    CardTypeEnum.SandDollarCard,
    '4',
    'The Sand Dollar Card',
    'The Sand Dollar Card',
  ],
  [
    { accountType: 'SD', metadata: cardless },
    CardTypeEnum.SovereignCardLess,
    '4',
    'Sovereign SD Card',
    'The Sand Dollar Card',
  ],
])('knows the kind, the channel and the names of %j', (record, kind, channel, name, plain) => {
  const item = new WalletItem(record);
  expect([item.accountType, item.getChannel()]).toEqual([kind, channel]);
  expect([item.getNameOfAccountType(), item.getPlainNameOfAccountType()]).toEqual([name, plain]);
});

it.each<[CardRecord, isCreditable: boolean, icon: keyof typeof icons, picture: ImageName]>([
  [{ accountType: 'VP' }, false, 'ondaloCardIcon', 'cash_card_bg'],
  [
    { accountType: 'VP', metadata: { isLimitedFunctionality: true } },
    false,
    'ondaloCardIcon',
    'bg_gift_cash_card',
  ],
  [{ accountType: 'CC', cardType: 'MASTER CARD' }, true, 'masterCardCardIcon', 'visa_bg'],
  [{ accountType: 'CC', cardType: 'toString' }, true, 'storeIcon', 'visa_bg'],
  [{ accountType: 'BA' }, true, 'bankCard', 'bank_account'],
  [{ accountType: 'SD', metadata: cardless }, false, 'storeIcon', 'bg_physical_sd_card'],
])('shows %j as its kind', (record, isCreditable, icon, picture) => {
  const item = new WalletItem(record);
  expect([item.isCreditable, item.getLogoCard(LightTheme)]).toEqual([isCreditable, icons[icon]]);
  const addressOf = jest.spyOn(Asset, 'fromModule');
  item.getImageUri(LightTheme);
  expect(addressOf).toHaveBeenLastCalledWith(pictures[picture]);
});

it('puts a new card where it belongs, and offers no second Sand Dollar card', () => {
  const { addNewCardToList, removeCardFromList } = paymentActions;
  const cards = ['a', 'b'].map((tokenValue) => ({ tokenValue }));
  const before = {
    cardList: cards,
    addCardTypes: ['CC', 'SD'] as AccountType[],
    issueCardCheck: [],
  };
  const after = (...actions: Parameters<typeof paymentSlice.reducer>[1][]) => {
    const { cardList, addCardTypes } = actions.reduce(paymentSlice.reducer, before);
    return [cardList.map(({ tokenValue }) => tokenValue).join(''), addCardTypes.join()];
  };
  const add = (position: number, accountType: string) =>
    addNewCardToList({ position, newCard: { tokenValue: 'n', accountType } });
  expect(after(add(1, 'SD'))).toEqual(['anb', 'CC']);
  expect(after(add(2, 'CC'))).toEqual(['abn', 'CC,SD']);
  expect(after(add(3, 'CC'), add(-1, 'CC'))).toEqual(['ab', 'CC,SD']);
  expect(after(...[2, -1, 0].map((position) => removeCardFromList({ position })))[0]).toBe('b');
});

it('reads what a record says of its state, and what it leaves out', () => {
  const statusOf = (record: CardRecord) => new WalletItem(record).verifyStatus;
  expect(statusOf({ cardStatus: 'VERIFIED', accountStatus: 'PENDING_VERIFY' })).toBe(
    CardVerifyStatus.CardVerifyStatusPending,
  );
  expect(statusOf({ cardStatus: null })).toBe(CardVerifyStatus.CardVerifyStatusUnknown);
  expect(statusOf({})).toBeUndefined();

  const allows = (allowPayment?: string) => new WalletItem({ allowPayment }).allowPayment;
  expect([allows('ONE_TIME'), allows('allow'), allows()]).toEqual([
    AllowPaymentEnum.ONE_TIME,
    AllowPaymentEnum.ALLOW_UNKNOWN,
    AllowPaymentEnum.ALLOW_UNKNOWN,
  ]);
});

it.each([
  ['12/2024', '12/2024'],
  ['2025-02', '02/2025'],
  ['2025-02-01', '02/2025'],
  ['', ''],
  [null, ''],
])('writes the expiry %p as %p', (cardExpiry, written) => {
  expect(new WalletItem({ cardExpiry }).cardExpiry).toBe(written);
});

it('titles cards by their product, or else their kind', () => {
  expect(getBasicCardTitle('MASTER_VP')).toBe('Credit/Debit Card');
  const titleOf = (accountType: string, name?: string) =>
    getBasicCardTitleWithLast4({ accountType, last4: '5526', cardInfo: { name } as never });
  expect(titleOf('VP', 'Island Card')).toBe('Island Card *5526');
  expect(titleOf('VP')).toBe('Cash Card *5526');
  expect(titleOf('SA', 'USD Saving Card')).toBe('USD Saving Card *5526');
  expect(titleOf('CC', 'Visa')).toBe('Credit/Debit Card *5526');
  expect(titleOf('MASTER_VP')).toBe('Cash at store');
  expect(getBasicPaymentSubsectionCardTitleWithLast4({ brandName: 'Visa' })).toBe('Visa *');
});
