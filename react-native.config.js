const { environment } = require('./scripts/nativeProjects.cjs');
const { readSettings } = require('./scripts/settings.cjs');

const { ADS_ANDROID_APP_ID, ADS_IOS_APP_ID, NFC_ENABLED } = readSettings(environment());

// An application that holds the ad library but no id for it ends as soon as it starts.
const ads = {};
if (!ADS_ANDROID_APP_ID) ads.android = null;
if (!ADS_IOS_APP_ID) ads.ios = null;

// Whoever holds it asks the stores for the right to NFC.
const nfc = NFC_ENABLED === 'true' ? {} : { android: null, ios: null };

module.exports = {
  dependencies: {
    'react-native-google-mobile-ads': { platforms: ads },
    'react-native-nfc-manager': { platforms: nfc },
  },
};
