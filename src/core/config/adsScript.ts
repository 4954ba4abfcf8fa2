import settings from 'tenant-settings';

/** The units of the operator's ad account, by the place that each is for. */
export const AdsScript = {
  homePage: settings.ADS_HOME_PAGE ?? '',
  offerSection: settings.ADS_OFFER_SECTION ?? '',
  homePageOstrel: settings.ADS_HOME_PAGE_OSTREL ?? '',
  offerSectionOstrel: settings.ADS_OFFER_SECTION_OSTREL ?? '',
} as const;
