import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  AppConfigurationActions,
  defaultModuleConfiguration,
  NavigationService,
  store,
} from '@/core';
import { openRoute, renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { connect, setUpStore } from '../../../tests/store';
import { addCreditCard } from './addCardCases';
import { noCard } from './credit-card/creditCard';
import { newCard } from './credit-card/newCard';

runSandbox();
beforeEach(async () => {
  setUpStore();
  const configs = defaultModuleConfiguration;
  store.dispatch(AppConfigurationActions.setAppModuleConfiguration({ configs }));
  await sandbox.signIn();
});

const enter = (entries: Record<string, string>) => {
  for (const [field, text] of Object.entries(entries))
    fireEvent.changeText(screen.getByTestId(field), text);
};
const press = (testID: string) => act(async () => fireEvent.press(screen.getByTestId(testID)));
/** It is said for a few seconds only, and the wallet may take longer to be drawn. */
const isAdded = () => screen.findByText('Your Bank Account has been added');
const isInWallet = () => waitFor(() => expect(openRoute()).toMatch(/^(WalletTab|cards)$/));

describe('a bank account', () => {
  const account = {
    add_bank_account_bankName: 'Harbour Bank',
    add_bank_account_cardNumber: ' 12 345 678 ',
    add_bank_account_cardHolderName: 'Ann Rolle',
    add_bank_account_address: '12 Bay Street',
  };
  const submit = () => press('add_bank_account_submit');

  it('is sent as it was copied, without the blanks between its groups, and leads to the wallet', async () => {
    await renderScreen('addBankAccountScreen');
    enter({ ...account, add_bank_account_iban: 'gb29 NWBK 6016 1331' });
    // Typed in and emptied again. The routing number is never touched.
    enter({ add_bank_account_swiftCode: 'NWBK' });
    enter({ add_bank_account_swiftCode: '' });
    await submit();
    await isAdded();
    await isInWallet();
    const [{ variables } = {}] = await sandbox.requests('createSubsection');
    expect(variables).toEqual({
      input: {
        bankName: 'Harbour Bank',
        cardNumber: '12 345 678',
        cardHolderName: 'Ann Rolle',
        address: '12 Bay Street',
        iban: 'GB29NWBK60161331',
        swiftCode: '',
        paymentMethod: 'BANK_TRANSFER',
      },
    });
  });

  it('shows what the server has against it under its number, and can be sent again', async () => {
    const message = 'This bank is not known.';
    const answer = { status: 500, statusCode: 'unknown_bank', message };
    await sandbox.change({ operation: 'createSubsection', answer });
    await renderScreen('addBankAccountScreen');
    enter(account);
    await submit();
    await screen.findByText(message);
    enter({ add_bank_account_bankName: 'Harbor Bank' });
    screen.getByText(message);
    await submit();
    await isInWallet();
  });

  it('whose answer was lost is looked for in the wallet, and not entered twice', async () => {
    await sandbox.change({ operation: 'createSubsection', drop: 'after' });
    await renderScreen('addBankAccountScreen');
    enter(account);
    await submit();
    await isAdded();
    await isInWallet();
  });

  it('isn’t sent with a number that no bank gives', async () => {
    await renderScreen('addBankAccountScreen');
    enter({ ...account, add_bank_account_cardNumber: '12/345' });
    await submit();
    screen.getByText('Bank Account Number is in an invalid format.');
    expect(await sandbox.requests('createSubsection')).toEqual([]);
  });
});

describe('a credit card', () => {
  const card = {
    credit_card_number: '4242-4242-4242-4242',
    credit_card_expiry: '12/2049',
    credit_card_cvv: '123',
    credit_card_name: 'Ann Rolle',
    credit_card_street: '12 Bay Street',
  };
  const submit = () => press('credit_card_submit');
  async function open() {
    await renderScreen('creditCardInformationScreen');
    await screen.findByText('New Providence');
  }
  async function confirm(message: RegExp) {
    await screen.findByText(message);
    await act(async () => fireEvent.press(screen.getByText('OK')));
  }

  it('keeps its number as it is corrected in the middle, and groups it once the field is left', async () => {
    await open();
    const number = () => screen.getByTestId('credit_card_number');
    enter({ credit_card_number: '424242424' });
    expect(number().props.value).toBe('4242 4242 4');
    // A backspace behind the first gap.
    enter({ credit_card_number: '42424242 4' });
    expect(number().props.value).toBe('42424242 4');
    enter({ credit_card_number: '4244242 4' });
    await act(async () => fireEvent(number(), 'blur'));
    expect(number().props.value).toBe('4244 2424');
  });

  it('keeps the year and the groups apart while a digit before them is corrected', async () => {
    await open();
    const value = (testID: string) => screen.getByTestId(testID).props.value;
    const correct = async (testID: string, steps: [typed: string, shown: string][]) => {
      for (const [typed, shown] of steps) {
        enter({ [testID]: typed });
        expect(value(testID)).toBe(shown);
      }
      await act(async () => fireEvent(screen.getByTestId(testID), 'blur'));
    };
    await correct('credit_card_expiry', [
      ['122', '12/2'],
      // The next key was faster than the mark.
      ['1227', '12/27'],
      ['1/27', '1/27'],
      ['1/2', '1/2'],
      ['1/28', '1/28'],
    ]);
    expect(value('credit_card_expiry')).toBe('1/28');
    await correct('credit_card_expiry', [
      ['11/28', '11/28'],
      ['1128', '1128'],
    ]);
    expect(value('credit_card_expiry')).toBe('11/28');

    await act(async () => fireEvent.press(screen.getByTestId('credit_card_country_button')));
    await act(async () => fireEvent.press(await screen.findByText('United States')));
    await screen.findByTestId('credit_card_zip_code');
    await correct('credit_card_zip_code', [
      ['328011234', '32801-1234'],
      ['3281-1234', '3281-1234'],
      ['32811-1234', '32811-1234'],
      ['328111234', '328111234'],
    ]);
    expect(value('credit_card_zip_code')).toBe('32811-1234');
  });

  it('of a network that isn’t accepted is never sent, and its number says so', async () => {
    await open();
    enter({ ...card, credit_card_number: '6012 0000 0000 0000' });
    await submit();
    await confirm(/^This card type is not supported/);
    await screen.findByText('Card Network Not Supported');
    expect(await sandbox.requests('addCreditCard')).toEqual([]);
  });

  it.each<[which: string, held: string[], entered: object, said: RegExp, atField?: RegExp]>([
    ['with a wrong code', [], { credit_card_cvv: '000' }, /^An error has/, /^Security Code is in/],
    ['that the member has', ['4242424242424242'], {}, /^Card already/, /^Card already/],
    [
      'beyond the third',
      ['5555555555554444', '36000000000008'],
      {},
      /^A maximum of 3 can be added/,
    ],
  ])(
    '%s is refused, and a field that is wrong says so',
    async (...[, held, entered, said, atField]) => {
      for (const cardNum of held)
        await addCreditCard(newCard({ ...noCard, cardNum }, { sessionId: '' }));
      await open();
      enter({ ...card, ...entered });
      await submit();
      await confirm(said);
      if (atField) await screen.findByText(atField);
    },
  );

  it.each([
    ['after', /^Your card is being reviewed/],
    ['before', /^An error has occurred/],
  ] as const)('whose answer breaks off %s the server has it, says so', async (drop, said) => {
    await sandbox.change({ operation: 'addCreditCard', drop });
    await open();
    enter(card);
    await submit();
    await screen.findByText(said);
  });

  it('can be sent again after the connection was lost', async () => {
    await open();
    enter(card);
    connect(false);
    await submit();
    expect(await sandbox.requests('addCreditCard')).toEqual([]);
    connect(true);
    await submit();
    await isInWallet();
  });
});

it('tells the tries that are left for a charged amount, and when there are none', async () => {
  await renderScreen('verifyCreditCardScreen', { cardToken: 'card-1001-2' });
  await screen.findByText(/small amount/);
  for (const [amount, said] of [
    ['1.10', /You have 2 times left/],
    ['1.20', /You have 1 times left/],
    ['1.30', /all three times/],
  ] as const) {
    enter({ verify_card_text_input_amount: amount });
    await press('verify_card_confirm');
    await screen.findByText(said);
  }
  await act(async () => fireEvent.press(screen.getByText('OK')));
  await isInWallet();
});

it('asks for no amount before one was charged, and still does when a later charge fails', async () => {
  const charge = 'initCreditCardVerification';
  await sandbox.change({ operation: charge, answer: { statusCode: 'card_declined' } });
  await renderScreen('verifyCreditCardScreen', { cardToken: 'card-1001-2' });
  fireEvent.press(await screen.findByText('Try Again'));
  expect(screen.queryByText(/small amount/)).toBeNull();
  await screen.findByTestId('verify_card_text_input_amount');

  const later = await sandbox.hold({ operation: charge, status: 500 });
  await act(async () => NavigationService.navigate('aboutScreen'));
  await act(async () => NavigationService.goBack());
  await later.comes();
  expect(screen.getByTestId('verify_card_text_input_amount')).toBeOnTheScreen();
});
