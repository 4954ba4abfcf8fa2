import type { HomeGQL } from '@/api';
import type { ResultOf } from '@/api/registry';
import { translate } from './texts';

/** A member or a merchant whom the member may be connected with. */
export type Person = Partial<
  ResultOf<typeof HomeGQL.ProximityBar.GetHomeProximityBarQuery>[number]
> & {
  readonly fkPlim?: unknown;
};

export const nameOf = ({ plimName, fkUser }: Person): string =>
  plimName || translate('home.proximity.userName', { userId: String(fkUser ?? '') });
