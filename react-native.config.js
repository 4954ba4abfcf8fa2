const { readSettings } = require('./scripts/settings.cjs');

const { ADS_ANDROID_APP_ID, ADS_IOS_APP_ID } = readSettings();

// An application that holds the ad library but no id for it ends as soon as it starts.
const platforms = {};
if (!ADS_ANDROID_APP_ID) platforms.android = null;
if (!ADS_IOS_APP_ID) platforms.ios = null;

module.exports = { dependencies: { 'react-native-google-mobile-ads': { platforms } } };
