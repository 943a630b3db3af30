import { LegacyEnums } from '@/core/constants/LegacyEnums';
import type { Refusal } from '../play/locationCheck';

const { INSUFFICIENT_BALANCE } = LegacyEnums.CARROM_RESPONSE_CODES;

/** Why there is no game, and whether cash would help. */
export type Notice = { title: string; body: readonly string[]; needsCash: boolean };

const tooLittleCash = ['Insufficient balance.', 'Please add cash to play.'];

export const noticeOf = ({ errorCode, errorMessage }: Refusal): Notice =>
  errorCode === INSUFFICIENT_BALANCE
    ? { title: 'Play Now', body: tooLittleCash, needsCash: true }
    : { title: 'Error', body: [errorMessage], needsCash: false };

/** For a game that has ended because the user's cash ran out. */
export const endedWithoutCash: Notice = { title: 'Error', body: tooLittleCash, needsCash: true };

export const slowToLoad: Notice = {
  title: 'Play Now',
  body: ['The game is taking too long to load.', 'If you have paid for it, PLAY NOW leads back to it.'],
  needsCash: false,
};
