import { changeLanguage, translate, translatorOf } from '.';

afterEach(() => changeLanguage('en'));

it('finds common texts and those of the application', () => {
  expect([translate('cancel'), translate('home.title'), translate('')]).toEqual([
    'Cancel',
    'Home',
    '',
  ]);
});

it('puts values in as they are, and keeps a placeholder without one', () => {
  const key = 'validationMessages.standard001';
  expect(translate(key, { fieldName: '<b>$& {{fieldName}}' })).toBe(
    'Please enter <b>$& {{fieldName}}.',
  );
  expect(translate(key, { other: 1 })).toBe('Please enter {{fieldName}}.');
  expect(translate(key, { fieldName: null })).toBe('Please enter .');
  expect(translate('pts', { value: 25, count: 3 })).toBe('25 pts');
});

it('fills a text that is given in place of a key', () => {
  const text = 'Send. To {{numberOfPeople}}: now';
  expect(translate.any(text, { numberOfPeople: 3 })).toBe('Send. To 3: now');
});

it('speaks English where it has no other language', () => {
  changeLanguage('es');
  expect(translate('cancel')).toBe('Cancel');
});

it('never shows a member the key of a message code', () => {
  expect(translate.any('validationMessages.standard999')).toMatch(/^An error has occurred/);
  expect(translate.any('otherMessages.new')).toMatch(/^An error has occurred/);
});

it('shows every feature its own text where two use one key, also in another language', () => {
  const texts = { orders: { new: 'New order' }, cancel: 'Cancel the order' } as const;
  const ofOrders = translatorOf(texts, { es: { orders: { new: 'Pedido nuevo' } } });
  const ofChat = translatorOf({ orders: { new: 'New chat' } });
  expect([ofOrders('orders.new'), ofOrders('cancel'), ofOrders('home.title')]).toEqual([
    'New order',
    'Cancel the order',
    'Home',
  ]);
  expect([ofChat('orders.new'), ofChat('cancel')]).toEqual(['New chat', 'Cancel']);
  changeLanguage('es');
  expect([ofOrders('orders.new'), ofOrders('cancel')]).toEqual([
    'Pedido nuevo',
    'Cancel the order',
  ]);
});
