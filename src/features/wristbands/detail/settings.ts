import { toldFigure } from '@/core';
import type { Wristband } from '../wristband';

/** What a member sets of a wristband. The monthly limit is the one without a span in its name. */
export type Settings = Pick<Wristband, 'status' | 'dailyLimit' | 'weeklyLimit' | 'spendingLimit'>;

export const isActive = ({ status }: Pick<Settings, 'status'>) => status === 'ACTIVE';

/** Nothing where there is no limit: the server's records say 0 for that, too. */
export const limitOf = (told: unknown) => toldFigure(told) || null;

/** They are always sent together: what isn't changed is told as it is. */
export const requestOf = (settings: Settings) =>
  ({
    spending_limit: limitOf(settings.spendingLimit),
    daily_limit: limitOf(settings.dailyLimit),
    weekly_limit: limitOf(settings.weeklyLimit),
    status: isActive(settings) ? 'ACTIVE' : 'INACTIVE',
  }) as const;
