import { askForWristbands } from '../list/askForWristbands';
import type { Wristband } from '../wristband';
import { getDetailWristBand, unlink } from '../wristbandCases';

type Whose = { bandId: NonNullable<Wristband['bandId']> };

/** Whether the platform has it no more: it tells of wristbands, and not of this one. */
async function isGone({ bandId }: Whose) {
  if ((await getDetailWristBand({ bandId })).kind !== 'refused') return false;
  const others = await askForWristbands({ pageIndex: 1, pageSize: 20 });
  return others.kind === 'accepted' && !others.result.some((other) => other.bandId === bandId);
}

/** Ends a wristband, or says why not. It may have ended all the same, now or from another phone. */
export async function unlinkForGood(wristband: Whose) {
  const outcome = await unlink(wristband);
  if (!('failure' in outcome)) return outcome;
  return (await isGone(wristband)) ? ({ kind: 'accepted' } as const) : outcome;
}
