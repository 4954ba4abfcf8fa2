import type { Ndef } from 'react-native-nfc-manager';

/** How records become bytes. Unlike the rest of the library it also works where there is no NFC. */
export const ndef = require('react-native-nfc-manager/dist/ndef-lib') as typeof Ndef;
