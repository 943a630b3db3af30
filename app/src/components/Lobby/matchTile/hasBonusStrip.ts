import { Match } from '@/core/constants/Match';
import type { TileProps } from './tileContext';

/** A group's card leaves the strip to the main match; a search result has no room for it. */
export function hasBonusStrip({ match, isSuperMegaCardOnPathA, isPrivateContest }: TileProps): boolean {
  const { matchStatus, isParent, expertDesc, coinMult } = match;
  if (matchStatus !== Match.MATCH_STATUS.UPCOMING || isPrivateContest) return false;
  if (isSuperMegaCardOnPathA && !isParent) return false;
  return !!(expertDesc || coinMult);
}
