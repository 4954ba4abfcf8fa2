import { getNameBeforeDot } from '@/common-ui';
import { PUSH_TYPE } from './pushTypes';

/** The sound that a push message is announced with: only points that were gained have one of their own. */
export const getCustomSound = (pushType: string | number, soundFile?: string): string =>
  soundFile && Number(pushType) === PUSH_TYPE.PUSH_GAIN_POINT
    ? getNameBeforeDot(soundFile)
    : 'default';
