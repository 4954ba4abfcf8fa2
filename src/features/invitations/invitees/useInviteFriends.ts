import { useState } from 'react';
import { showError } from '@/api';
import { logger, NavigationService, PopupManager, useRouteParams } from '@/core';
import { toastSuccess, useDisAppear, useOnceDrawn, useWhenInFront } from '@/common-ui';
import type { ContactRecord } from '@/platform/contacts';
import { keyboard } from '@/platform/keyboard';
import { composeMessage } from '@/platform/messages';
import { randomUUID } from '@/platform/uuid';
import { InviteActionKeys, InviteType, invitationText } from '../invitation';
import { inviteEmailInstallApp } from '../inviteCases';
import { translate } from '../texts';
import { channels } from './channel';

/** Who gets an invitation, and how it is sent. */
export function useInviteFriends() {
  const { inviteType = InviteType.PHONE, inviteActionType: kind = InviteActionKeys.consumer } =
    useRouteParams<'inviteFriendsScreen'>();
  const { addressOf, contactOf, isAddress, field } = channels[inviteType];
  const [text, setText] = useState('');
  const [problem, setProblem] = useState('');
  const [invitees, setInvitees] = useState<ContactRecord[]>([]);
  const [isSending, setSending] = useState(false);
  const whenInFront = useWhenInFront();
  useDisAppear(undefined, [inviteEmailInstallApp]);

  const fieldName = translate(field);
  const missing = translate('validationMessages.standard070', { fieldName });

  /** Adds what is typed, and gives everybody; nothing where it is no address. */
  function take() {
    const invalid = translate('validationMessages.standard002', { fieldName });
    const found = !text ? missing : isAddress(text) ? '' : invalid;
    setProblem(found);
    if (found) return undefined;
    const everybody = [...invitees, contactOf(randomUUID(), text)];
    setInvitees(everybody);
    setText('');
    return everybody;
  }

  async function sendByEmail(emails: string[]) {
    setSending(true);
    const outcome = await inviteEmailInstallApp({ emails, kind });
    setSending(false);
    if (outcome.kind !== 'accepted') return showError(outcome);
    whenInFront(() => NavigationService.navigate('userGroupListScreen'));
    toastSuccess(translate('more.inviteFriends.sentInviteSuccess'));
  }
  return {
    inviteType,
    text,
    setText,
    problem,
    invitees,
    isSending,
    add: useOnceDrawn(take),
    /** Whoever is picked again stays once. */
    addContacts(picked: ContactRecord[]) {
      const byId = new Map([...invitees, ...picked].map((contact) => [contact.recordID, contact]));
      setInvitees([...byId.values()]);
    },
    remove: ({ recordID }: ContactRecord) =>
      setInvitees((all) => all.filter((invitee) => invitee.recordID !== recordID)),
    send: useOnceDrawn(() => {
      keyboard.dismiss();
      // Whoever is typed and not added yet is meant as well.
      const everybody = text ? take() : invitees;
      if (!everybody) return;
      if (!everybody.length) return PopupManager.instance?.show({ message: missing });
      const addresses = everybody.flatMap((invitee) => {
        const address = addressOf(invitee);
        return address?.trim() ? address : [];
      });
      if (inviteType === InviteType.EMAIL) void sendByEmail(addresses);
      else
        composeMessage(addresses, invitationText(kind)).catch((error: Error) =>
          logger.warn('No message:', error.message),
        );
    }),
  };
}
