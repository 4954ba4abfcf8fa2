const { environment } = require('./scripts/nativeProjects.cjs');
const { readSettings } = require('./scripts/settings.cjs');

const env = environment();
const { ADS_ANDROID_APP_ID, ADS_IOS_APP_ID, NFC_ENABLED } = readSettings(env);
const nowhere = { android: null, ios: null };

// An application that holds the ad library but no id for it ends as soon as it starts.
const ads = {};
if (!ADS_ANDROID_APP_ID) ads.android = null;
if (!ADS_IOS_APP_ID) ads.ios = null;

// Whoever holds it asks the stores for the right to NFC.
const nfc = NFC_ENABLED === 'true' ? {} : nowhere;

// Without the files of both systems it would end the application as it starts.
const crashReports = env.GOOGLE_SERVICES_FILE && env.GOOGLE_SERVICE_INFO_FILE ? {} : nowhere;

module.exports = {
  dependencies: {
    '@react-native-firebase/app': { platforms: crashReports },
    '@react-native-firebase/crashlytics': { platforms: crashReports },
    'react-native-google-mobile-ads': { platforms: ads },
    'react-native-nfc-manager': { platforms: nfc },
  },
};
