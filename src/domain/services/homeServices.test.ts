import { parserTranslateServices } from './homeServices';

it('translates the services that it knows, and leaves the others as they are', () => {
  const services = [
    { provider: 'topup', name: 'TOPUP_SVC', urlPhoto: 'a.png' },
    { provider: 'lottery', name: 'Lottery' },
  ];
  expect(parserTranslateServices(services)).toEqual([
    { ...services[0], name: 'Top Up' },
    services[1],
  ]);
});
