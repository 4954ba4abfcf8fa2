import { logger } from '@/core';
import { type HeldTag, nfc, type Tag, type TagOptions, type TagTechnology } from '@/platform/nfc';
import { os } from '@/platform/os';
import { translate } from '../texts';
import { canBeWritten, messageOf, type TagRecord } from './records';
import { unlessCancelled, withPrompt, withTag, type Work } from './withTag';

const allTechnologies: Record<ReturnType<typeof os>, TagTechnology[]> = {
  ios: ['Ndef', 'felica', 'iso15693', 'NfcA', 'IsoDep', 'mifare'],
  android: [
    'Ndef',
    'NfcA',
    'NfcB',
    'NfcF',
    'NfcV',
    'IsoDep',
    'MifareClassic',
    'MifareUltralight',
    'NdefFormatable',
  ],
};

/** A tag, with whether it can be written. */
async function look(held: HeldTag) {
  const tag = await held.read();
  return tag && { ...tag, ndefStatus: await held.ndefStatus() };
}

/** A tag that isn't read is a failure, whatever the reason. */
const reading = <Result>(work: Work<Result>) =>
  withTag(work).catch((error: Error) => {
    logger.error('Reading a tag failed:', error.message);
    throw error;
  });

/** The first tag that is found; nothing when the system stops looking before. */
export const readNdefOnce = (options: TagOptions = {}): Promise<Tag | undefined> =>
  unlessCancelled(
    withPrompt(options, (asked) =>
      nfc.next({ alertMessage: translate('nfc.alert_message_helpText'), ...asked }),
    ),
    undefined,
  );

export const readTag = (technology: 'All' | 'Ndef' = 'All', options: TagOptions = {}) =>
  reading({
    technologies: technology === 'All' ? allTechnologies[os()] : ['Ndef'],
    options: { alertMessage: translate('nfc.alert_message_helpText'), ...options },
    done: () => translate('nfc.alert_message_success'),
    work: look,
  });

/** The same, with the signature by which its maker vouches for the tag. */
export const readNxpSigNtag2xx = (options?: TagOptions) =>
  reading({
    technologies: ['NfcA'],
    options,
    work: async (held) => ({
      ...(await look(held)),
      nxpBytes: await held.send('NfcA', [0x3c, 0x00]),
    }),
  });

/** Whether it was done: not when the member has cancelled it. */
const change = (work: Omit<Work<boolean>, 'work'>, step: (held: HeldTag) => Promise<void>) =>
  unlessCancelled(
    withTag({
      ...work,
      async work(held) {
        await step(held);
        return true;
      },
    }),
    false,
  );

export async function writeNdef(record: TagRecord, options: TagOptions = {}): Promise<boolean> {
  if (!canBeWritten(record)) return false;
  const alertMessage = translate('nfc.alert_message_write_ndef');
  return change({ technologies: ['Ndef'], options: { alertMessage, ...options } }, (held) =>
    held.write(messageOf(record)),
  );
}

/** Nobody can write the tag after this. */
export const makeReadOnly = (options?: TagOptions) =>
  change({ technologies: ['Ndef'], options }, (held) => held.makeReadOnly());

export const formatNdefAndroid = (text: string, options?: TagOptions) =>
  change({ technologies: ['NdefFormatable'], options }, (held) =>
    held.format(messageOf({ type: 'TEXT', value: text })),
  );

const firstPage = 4;
const emptyMessage = [0x03, 0x00, 0xfe, 0x00];

/** Clears every page. True only where an empty message was wanted, and written as well. */
export const eraseNfcA = (hasEmptyMessage = false, options?: TagOptions): Promise<boolean> =>
  unlessCancelled(
    withTag({
      technologies: ['NfcA'],
      options,
      done: (isWritten) => (isWritten ? translate('nfc.alert_message_erase_nfc') : undefined),
      async work(held) {
        const write = (page: number, data: number[]) => held.send('NfcA', [0xa2, page, ...data]);
        const [, , size = 0] = await held.send('NfcA', [0x30, 0x03]);
        // The tag counts in eights of bytes, and a page has four.
        for (let page = 0; page < size * 2; page += 1) await write(firstPage + page, [0, 0, 0, 0]);
        if (hasEmptyMessage) await write(firstPage, emptyMessage);
        return hasEmptyMessage;
      },
    }),
    false,
  );
