import { Match } from '@/core/constants/Match';
import type { TileProps } from './tileContext';

const { UPCOMING } = Match.MATCH_STATUS;

export const TILE_HEIGHT = 83;
const TALL_TILE_HEIGHT = 107;
export const TILE_GAP = 7;
/** Share of the window that the hub's floating bar covers at the end of a list. */
const HUB_BAR_SHARE = 0.16;

export const basicTileHeight = ({ joinedContests }: Pick<TileProps['match'], 'joinedContests'>) =>
  joinedContests ? TALL_TILE_HEIGHT : TILE_HEIGHT;

/** What the upcoming tile of the other flavours has more to show than the basic one. */
export function dywTileHeight(match: TileProps['match']) {
  const { matchStatus, expertDesc, seriesAssets, coinMult } = match;
  const hasMore = matchStatus === UPCOMING && (expertDesc || seriesAssets?.cupImg || coinMult);
  return hasMore ? TALL_TILE_HEIGHT : basicTileHeight(match);
}

type Place = Pick<TileProps, 'index' | 'lastMatchIndex' | 'isSuperMegaCardOnPathA'>;

export function tileGap({ index, lastMatchIndex, isSuperMegaCardOnPathA }: Place, hubWindowHeight = 0) {
  const isLast = !!index && index === lastMatchIndex;
  return (isSuperMegaCardOnPathA ? 0 : TILE_GAP) + (isLast ? hubWindowHeight * HUB_BAR_SHARE : 0);
}
