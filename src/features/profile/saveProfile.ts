import isDeepEqual from 'fast-deep-equal';
import {
  type AuthRoot,
  authSelectors,
  isSameMember,
  memberId,
  setAvatarBase64Uri,
  setProfileAction,
  store,
} from '@/core';
import { toastDanger } from '@/common-ui';
import { getProfileDetails } from '@/domain/profile/profileCases';
import { nameInChat } from '@/features/chat/offers';
import { keepSignedIn } from '@/features/sign-in/offers';
import type { Proofs } from './contacts/proofs';
import { type Draft, draftOf, type PhoneCountry, updateOf } from './draft';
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

type Update = ReturnType<typeof updateOf>;

/** What the application shows of the member follows at once. */
function apply({ firstName: fname, lastName: lname, birthDay: birthday, ...update }: Update) {
  const profile = authSelectors.getProfile(root());
  const { email, gender, callingCodes, phone: phoneNumber } = update;
  const changed = { fname, lname, email, gender, birthday, phoneNumber, callingCodes };
  const accountInfo = { ...profile?.accountInfo, ...changed };
  store.dispatch(setProfileAction({ ...profile, accountInfo }));
  void nameInChat({ fname, lname });
}

/** Where the answer was lost, the record tells. */
async function isSaved(update: Update, phoneCountry: PhoneCountry) {
  const asked = await getProfileDetails({ userId: memberId() });
  const record = asked.kind === 'accepted' && asked.result;
  return !!record && isDeepEqual(updateOf(draftOf(record, phoneCountry), phoneCountry), update);
}

type Given = {
  draft: Draft;
  phoneCountry: PhoneCountry;
  /** One that the member has chosen. */
  picture?: Picture;
  proofs: Proofs;
};

/** Saves the whole profile. The picture travels by itself, and neither waits for the other's success. */
export async function saveProfile({ draft, phoneCountry, picture, proofs }: Given) {
  const uploaded = picture && (await upload(picture));
  // What follows would be another member's, where one has signed in meanwhile.
  if (uploaded?.kind === 'notSent') return uploaded;
  const update = updateOf(draft, phoneCountry);
  const outcome = await updateUserProfile({
    ...update,
    ...proofs,
    idUser: Math.max(memberId(), 0),
  });
  const isAccepted = outcome.kind === 'accepted';
  if (!isAccepted && !(outcome.kind === 'unknown' && (await isSaved(update, phoneCountry))))
    return outcome;
  apply(update);
  if (uploaded && uploaded.kind !== 'accepted')
    toastDanger(translate('profileDetails.pictureNotSaved'));
  // The same member, by another name. A try before this one, whose answer was lost, may have spent the proof.
  if (!isSameMember(authSelectors.getUsername(root()), update.email)) {
    const { email, token, refreshToken: next } = (isAccepted && outcome.result) || {};
    await keepSignedIn({ email: email || update.email, token, refreshToken: next });
  }
  return { kind: 'accepted' } as const;
}
