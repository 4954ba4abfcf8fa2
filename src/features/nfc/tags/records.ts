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

const hasAny = (value: unknown, fields: readonly string[]) =>
  typeof value === 'object' && value !== null && fields.some((field) => field in value);

export const instanceOfWifiSimpleCredentials = (value: unknown): value is WifiCredentials =>
  hasAny(value, ['ssid', 'networkKey', 'authType']);
export const instanceOfVCARD = (value: unknown): value is Contact =>
  hasAny(value, ['name', 'tel', 'org', 'email']);

function the<Value>(value: unknown, isRight: (value: unknown) => value is Value, kind: string) {
  if (isRight(value)) return value;
  throw new Error(`the "value" property must be as ${kind}`);
}
const isText = (value: unknown) => typeof value === 'string';

/** How each kind is written. What others hand on may hold anything. */
const writers = {
  TEXT: (value: unknown) => ndef.textRecord(the(value, isText, 'string')),
  URI: (value: unknown) => ndef.uriRecord(the(value, isText, 'string')),
  WIFI_SIMPLE: (value: unknown) =>
    ndef.wifiSimpleRecord(the(value, instanceOfWifiSimpleCredentials, 'WifiSimpleCredentials')),
  VCARD: (value: unknown) =>
    ndef.record(
      ndef.TNF_MIME_MEDIA,
      'text/vcard',
      [],
      businessCard(the(value, instanceOfVCARD, 'VCARD')),
    ),
};

export const canBeWritten = ({ type }: TagRecord): boolean => Object.hasOwn(writers, type);

/** The bytes of a message with this one record. */
export const messageOf = ({ type, value }: TagRecord): number[] =>
  ndef.encodeMessage([writers[type](value)]);
