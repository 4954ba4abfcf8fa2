import { getNameBeforeDot } from '@/common-ui';

/** Points that were gained are the one push message with a sound of its own. */
const pointsGained = 100;

/** The sound that a push message is announced with. */
export const getCustomSound = (pushType: string | number, soundFile?: string): string =>
  soundFile && Number(pushType) === pointsGained ? getNameBeforeDot(soundFile) : 'default';
