import type { HomeGQL } from '@/api';
import { translate } from './texts';

type Answer = NonNullable<(typeof HomeGQL.ProximityBar.GetHomeProximityBarQuery)['answer']>;

/** A member or a merchant whom the member may be connected with. */
export type Person = Partial<NonNullable<Answer['result']>[number]> & {
  readonly fkPlim?: unknown;
};

export const nameOf = ({ plimName, fkUser }: Person): string =>
  plimName || translate('home.proximity.userName', { userId: String(fkUser ?? '') });
