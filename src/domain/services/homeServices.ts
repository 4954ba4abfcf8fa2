import { translate } from '@/core';

/** The services of the home screen whose names are ours to translate. */
export const ServicesProvider = [
  'shopping',
  'food',
  'ride',
  'linqo-zub',
  'pay-bills',
  'topup',
  'gift-card',
  'best-deals',
  'quorra',
  'ticket',
  'commission-simulator',
  'invite-friend',
] as const;

type Service = { provider?: string | null; name?: string | null };

/** The same services, those that we know under their names in the member's language. */
export const parserTranslateServices = <Of extends Service>(services: Of[]): Of[] =>
  services.map((service) => {
    const known = ServicesProvider.find((provider) => provider === service.provider);
    return known ? { ...service, name: translate(`homeServices.${known}`) } : service;
  });
