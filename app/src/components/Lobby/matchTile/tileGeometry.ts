import { Match } from '@/core/constants/Match';
import { typography, widthToDp } from '@/ui/theme/DesignTokens';
import type { TileProps } from './tileContext';

const { UPCOMING } = Match.MATCH_STATUS;

/** Some texts and pictures grow with the window: what they take beyond the room that they have on a phone. */
const grown = (size: number, room: number) => Math.max(0, Math.floor(size) - room);

const SERIES_LINE = 13;
export const seriesLineHeight = SERIES_LINE + grown(typography.fontSize.fs10 * 1.15, SERIES_LINE);
export const bonusStripHeight = widthToDp(6.11);
const stripGrowth = grown(bonusStripHeight, 26);
/** With its shadow. */
const cupGrowth = grown(widthToDp(9.15), 40);

export const TILE_HEIGHT = 70 + seriesLineHeight;
const TALL_TILE_HEIGHT = TILE_HEIGHT + 24;
export const TILE_GAP = 7;
const LIST_END = 24;
/** Share of the window that the hub's floating bar covers at the end of a list. */
const HUB_BAR_SHARE = 0.16;

export const basicTileHeight = ({ joinedContests }: Pick<TileProps['match'], 'joinedContests'>) =>
  joinedContests ? TALL_TILE_HEIGHT : TILE_HEIGHT;

/** In the other flavours an upcoming tile is higher than the basic one where it has more to show. */
export function dywTileHeight(match: TileProps['match']) {
  const { matchStatus, expertDesc, seriesAssets, coinMult } = match;
  if (matchStatus !== UPCOMING) return basicTileHeight(match);
  const [hasStrip, hasCup] = [!!(expertDesc || coinMult), !!seriesAssets?.cupImg];
  if (!hasStrip && !hasCup) return basicTileHeight(match);
  return TALL_TILE_HEIGHT + (hasStrip ? stripGrowth : 0) + (hasCup ? cupGrowth : 0);
}

/** What follows the last of a list's rows, clear of the bar if there is one. */
export const roomAfterRows = (rowCount: number, hubWindowHeight = 0) =>
  LIST_END + (rowCount > 1 ? hubWindowHeight * HUB_BAR_SHARE : 0);
