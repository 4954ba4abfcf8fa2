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

export const nameOf = ({ plimName, fkUser }: Person): string =>
  plimName || translate('home.proximity.userName', { userId: String(fkUser ?? '') });

/** What names a person in connections and groups; -1 names nobody. */
export const plimOf = ({ fkPlim, idPlims }: Person): number =>
  convertToNumberSafely(fkPlim ?? idPlims ?? -1);

export const isBusiness = ({ isMerchant }: Person): boolean => Number(isMerchant) === 1;
