import { cable } from '../cable/cable';
import { court } from '../court/court';
import { generic } from '../generic/generic';
import { mobile } from '../mobile/mobile';
import { power } from '../power/power';
import type { BillKind } from './bill';
import type { BillFlow } from './billFlow';

/** Every kind of bill goes the same way; this is what is its own. */
export const flows: Record<BillKind, BillFlow> = { generic, court, cable, mobile, power };
