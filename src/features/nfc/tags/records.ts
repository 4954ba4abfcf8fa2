import { ndef } from '@/platform/ndef';

type Contact = { name?: string; org?: string; tel?: string; email?: string };
type WifiCredentials = { ssid: string; networkKey: string; authType?: number[] };

/** What can be written to a tag. */
export type TagRecord =
  | { type: 'TEXT'; value: string }
  | { type: 'URI'; value: string }
  | { type: 'WIFI_SIMPLE'; value: WifiCredentials }
  | { type: 'VCARD'; value: Contact };

/** A field that has a line break would begin another one. */
const inOneLine = (text = '') => text.replace(/[\r\n]+/g, ' ');

const businessCard = ({ name, org, tel, email }: Contact) =>
  [
    'BEGIN:VCARD',
    'VERSION:2.1',
    `N:;${inOneLine(name)}`,
    `ORG: ${inOneLine(org)}`,
    `TEL;HOME:${inOneLine(tel)}`,
    `EMAIL:${inOneLine(email)}`,
    'END:VCARD',
  ].join('\n');

function recordOf({ type, value }: TagRecord) {
  if (type === 'TEXT') return ndef.textRecord(value);
  if (type === 'URI') return ndef.uriRecord(value);
  if (type === 'WIFI_SIMPLE') return ndef.wifiSimpleRecord(value);
  return ndef.record(ndef.TNF_MIME_MEDIA, 'text/vcard', [], businessCard(value));
}

/** The bytes of a message with this one record. */
export const messageOf = (record: TagRecord): number[] => ndef.encodeMessage([recordOf(record)]);
