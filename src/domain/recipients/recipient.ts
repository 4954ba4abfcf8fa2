import type { BuyGiftCardGQL } from '@/api';
import type { ResultOf } from '@/api/registry';
import { type AuthRoot, authSelectors, store } from '@/core';
import type { Person } from '../connections/person';
import { translate } from './texts';

/** The person or business who gets money, a gift card or a message, as the server describes them. */
export type RecipientRecord = Partial<
  ResultOf<typeof BuyGiftCardGQL.GetSearchPeopleAndbusinessPlimLinqoByName>[number]
>;

/** Whose a card is, by its `fkPlimType`. */
export const UserTypeFromFKPlimTypeEnum = { PEOPLE: 1, BUSINESS: 9 } as const;

/** The same, as somebody to be connected with. */
export const personOf = ({
  name,
  address,
  imageUrl,
  isMerchant,
  ...rest
}: RecipientRecord): Person => ({
  ...rest,
  plimName: name ?? '',
  cityName: address ?? '',
  imageMedium: imageUrl ?? '',
  isMerchant: isMerchant ? 1 : 0,
});

/**
 * The member, for what can be bought for oneself. In `fkUser` stands the member's `fkPlim`, which may be
 * somebody else's user id: only this record has no `idPlims`.
 */
export function ownEntry(): RecipientRecord {
  const root = store.getState<AuthRoot>();
  const { fkPlim, fname, lname, email } = authSelectors.getAccountInformation(root) ?? {};
  const name = `${fname ?? ''} ${lname ?? ''}`.trim();
  return {
    fkUser: fkPlim ?? -1,
    imageUrl: authSelectors.getAvatarBase64Uri(root),
    name: `${name} (${translate('recipient.myNameSubfix')})`,
    email: email ?? '',
  };
}
