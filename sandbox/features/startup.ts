import { answerAnyone } from '../operations';
import { pictureAddress } from '../pictures';

/** The home tab's sections, in their order. */
export const homeLayout = [
  {
    key: 'header',
    actions: ['nfc-device', 'notification'],
    position: 'right',
    isShowPoint: false,
    isHomeSocial: false,
  },
  { key: 'payment-shortcut', isHidden: false },
  { key: 'proximity', isHidden: false, limit: 15 },
  { key: 'services', isHidden: false, columns: 5 },
  { key: 'featured-contents', isHidden: false, columns: 3 },
  { key: 'featured-merchants', isHidden: false, isCarousel: true, row: 1, limit: 10 },
  { key: 'featured-products', isHidden: false, isCarousel: true, row: 2, limit: 10 },
  { key: 'featured-gift-cards', isHidden: false, isCarousel: true, row: 2, limit: 10 },
  { key: 'featured-stories', isHidden: false },
];

const countries: [string, string, string, string, string, string][] = [
  ['Bahamas', 'BS', 'BHS', '+1', 'BSD', '044'],
  ['Colombia', 'CO', 'COL', '+57', 'COP', '170'],
  ['Guyana', 'GY', 'GUY', '+592', 'GYD', '328'],
  ['Jamaica', 'JM', 'JAM', '+1876', 'USD', '388'],
  ['United States', 'US', 'USA', '+1', 'USD', '840'],
];

export const countryNameOf = (code: string) => countries.find(([, own]) => own === code)?.[0];

/** Those of the countries whose addresses name one. */
const areas: Record<string, [name: string, code: string][]> = {
  BS: [
    ['New Providence', 'NP'],
    ['Grand Bahama', 'GB'],
    ['Abaco', 'AB'],
    ['Andros', 'AN'],
    ['Eleuthera', 'EL'],
    ['Exuma', 'EX'],
  ],
  US: [
    ['Florida', 'FL'],
    ['Georgia', 'GA'],
    ['New York', 'NY'],
    ['Texas', 'TX'],
  ],
};

answerAnyone({
  getConfigurableHomeScreen: () => homeLayout,
  getTenantConfig: ({ world }) => ({
    kycMethod: 'MANUAL',
    tenantDisplayName: 'Sandbox',
    systemMailSupport: 'support@example.com',
    featuresConfig: '',
    confettiConfig: { confettiWebView: `${world.address}/confetti` },
    mailingAddress: '1 Bay Street, Nassau',
  }),
  getLocalizationByTenant: () => [
    { code: 'en', language: 'English', isBase: true },
    { code: 'es', language: 'Spanish', isBase: false },
  ],
  getSupportedMultiCurrencies: ({ world }) =>
    countries.map(([name, alpha2Code, alpha3Code, callingCodes, currency, numericCode], index) => ({
      id: index + 1,
      name,
      alpha2Code,
      alpha3Code,
      callingCodes,
      currency,
      numericCode,
      flag: pictureAddress(world, alpha2Code, 'flag'),
      order: index,
      isDefault: index === 0,
    })),
  getCitiesAndIslandsByCountry({ input }) {
    const countryId = Number(input.id);
    const [, country = ''] = countries[countryId - 1] ?? [];
    return (areas[country] ?? []).map(([name, alpha2Code], index) => ({
      id: countryId * 100 + index,
      name,
      countryId,
      alpha2Code,
    }));
  },
  getCaptchaSiteKey: () => ({ simpleSiteKey: 'sandbox-v2', advancedSiteKey: 'sandbox-v3' }),
});
