import type { HomeGQL } from '@/api';
import type { ResultOf } from '@/api/registry';
import { convertToNumberSafely } from '@/core';
import { translate } from './texts';

/** A member or a merchant whom the member may be connected with. */
export type Person = Partial<
  ResultOf<typeof HomeGQL.ProximityBar.GetHomeProximityBarQuery>[number]
> & {
  readonly fkPlim?: unknown;
  readonly isMerchant?: unknown;
};

/** Characters that turn the direction of what follows them: with one, a name could be read as another. */
const turns = /[\u061c\u200e\u200f\u202a-\u202e\u2066-\u2069]/g;
/** A name as it was typed, letter by letter. Members choose theirs themselves. */
export const unturned = (name?: string | null): string => (name ?? '').replace(turns, '');

export const nameOf = ({ plimName, fkUser }: Person): string =>
  unturned(plimName) || translate('home.proximity.userName', { userId: String(fkUser ?? '') });

/** What names a person in connections and groups; -1 names nobody. */
export const plimOf = ({ fkPlim, idPlims }: Person): number =>
  convertToNumberSafely(fkPlim ?? idPlims ?? -1);

/** The same where the platform is asked how the two stand, and for groups: there its other id comes first. */
export const idPlimOf = ({ fkPlim, idPlims }: Person): number =>
  plimOf({ fkPlim: idPlims ?? fkPlim });

export const isBusiness = ({ isMerchant }: Person): boolean => Number(isMerchant) === 1;
