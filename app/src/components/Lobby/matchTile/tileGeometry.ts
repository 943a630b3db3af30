import { Match } from '@/core/constants/Match';
import type { TileProps } from './tileContext';

const { UPCOMING } = Match.MATCH_STATUS;

export const TILE_HEIGHT = 83;
const TALL_TILE_HEIGHT = 107;
export const TILE_GAP = 7;
const LIST_END = 24;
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

/** What follows the last of a list's rows, clear of the bar if there is one. */
export const roomAfterRows = (rowCount: number, hubWindowHeight = 0) =>
  LIST_END + (rowCount > 1 ? hubWindowHeight * HUB_BAR_SHARE : 0);
