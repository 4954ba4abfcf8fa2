import isDeepEqual from 'fast-deep-equal';
import {
  type AuthRoot,
  authSelectors,
  memberId,
  setAvatarBase64Uri,
  setProfileAction,
  store,
} from '@/core';
import { toastDanger } from '@/common-ui';
import { getProfileAnew } from '@/domain/profile/profileCases';
import { nameInChat } from '@/features/chat/offers';
import { keepSignedIn } from '@/features/sign-in/offers';
import type { createProofs } from './contacts/proofs';
import { laidOver, newContacts, type Update } from './draft';
import { type Picture, uriOf } from './picture';
import { updateUserProfile, uploadImagePlim } from './profileCases';
import { translate } from './texts';

const root = () => store.getState<AuthRoot>();

async function upload(picture: Picture) {
  // A try before this one has sent it.
  if (authSelectors.getAvatarBase64Uri(root()) === uriOf(picture)) return undefined;
  const { base64, type, fileName } = picture;
  const outcome = await uploadImagePlim({
    file: { base64, contentType: type || 'image/jpeg', fileName: fileName || 'avatar.jpg' },
    fkPlim: authSelectors.getAccountInformation(root())?.fkPlim ?? 0,
    fkUser: memberId(),
  });
  if (outcome.kind === 'accepted') store.dispatch(setAvatarBase64Uri({ uri: uriOf(picture) }));
  return outcome;
}

/** What the application shows of the member follows at once. */
function apply({ firstName: fname, lastName: lname, birthDay: birthday, ...update }: Update) {
  const profile = authSelectors.getProfile(root());
  const { email, gender, callingCodes, phone: phoneNumber } = update;
  const changed = { fname, lname, email, gender, birthday, phoneNumber, callingCodes };
  const accountInfo = { ...profile?.accountInfo, ...changed };
  store.dispatch(setProfileAction({ ...profile, accountInfo }));
  void nameInChat({ fname, lname });
}

type Changes = Partial<Update>;

/** What is to be sent now, and what of it the server wants to be proved. */
async function findUpdate(changes: Changes) {
  const asked = await getProfileAnew({});
  if (asked.kind !== 'accepted') return asked;
  const account = authSelectors.getAccountInformation(root());
  const update = laidOver(asked.result, changes, account);
  return { kind: 'found', update, contacts: newContacts(update, asked.result) } as const;
}

/** Where the answer was lost, the record tells: nothing is left to be changed in it. */
async function isSaved(changes: Changes) {
  const asked = await getProfileAnew({});
  return (
    asked.kind === 'accepted' &&
    isDeepEqual(laidOver(asked.result, changes), laidOver(asked.result, {}))
  );
}

type Given = {
  /** What the member has changed. */
  changes: Changes;
  /** One that the member has chosen. */
  picture?: Picture;
  proofs: ReturnType<typeof createProofs>;
};

/**
 * Saves the whole profile, unless a contact is still to be proved. The picture travels by itself, and neither
 * waits for the other's success.
 */
export async function saveProfile({ changes, picture, proofs }: Given) {
  const first = await findUpdate(changes);
  if (first.kind !== 'found') return first;
  const unproved = proofs.missingOf(first.contacts);
  if (unproved.email || unproved.phone) return { kind: 'unproved', ...first.contacts } as const;
  const uploaded = picture && (await upload(picture));
  // What follows would be another member's, where one has signed in meanwhile.
  if (uploaded?.kind === 'notSent') return uploaded;
  // A picture takes its time.
  const last = uploaded ? await findUpdate(changes) : first;
  if (last.kind !== 'found') return last;
  const { update, contacts } = last;
  const outcome = await updateUserProfile({
    ...update,
    ...proofs.of(contacts),
    idUser: Math.max(memberId(), 0),
  });
  const isAccepted = outcome.kind === 'accepted';
  if (outcome.kind === 'refused') proofs.refused(outcome);
  if (!isAccepted && !(outcome.kind === 'unknown' && (await isSaved(changes)))) return outcome;
  apply(update);
  if (uploaded && uploaded.kind !== 'accepted')
    toastDanger(translate('profileDetails.pictureNotSaved'));
  // The same member, by another name. A try before this one, whose answer was lost, may have spent the proof.
  if (authSelectors.getUsername(root()) !== update.email) {
    const { email, token, refreshToken: next } = (isAccepted && outcome.result) || {};
    await keepSignedIn({ email: email || update.email, token, refreshToken: next });
  }
  return { kind: 'accepted' } as const;
}
