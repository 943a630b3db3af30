import type { ContestRecord, LbDetails } from '@/core/records/contests';
import { isEnhancedPrize, isFree, isPractice } from '../../contestFacts';
import type { CardMode } from './cardMode';

export type CardLayout = {
  /** Prize and fee share two short rows with the rest. */
  isCompact: boolean;
  hasTitleRow: boolean;
  /** Drawn as a label above the prize. */
  tag?: string;
  /** What stands at the right of the title row. */
  corner: 'leaderboard' | 'discount' | 'text' | null;
};

type Surroundings = {
  mode: CardMode;
  isDiscounted: boolean;
  /** The leaderboard of the page, where the contest names none. */
  lbDetails?: LbDetails;
  isLBOnAllContests: boolean;
};

const NO_TAG = 1;

export function cardLayout(contest: ContestRecord, surroundings: Surroundings): CardLayout {
  const { mode, isDiscounted, isLBOnAllContests } = surroundings;
  const { displayAttributes: shown = {}, prizeDetailsOnTile, contestCardIcon, contestTileTag } = contest;
  const hasLeaderboard = !!contestCardIcon || !!contest.lbDetails || !!surroundings.lbDetails;
  const hasExtras = !!prizeDetailsOnTile || !!shown.addtnlInfoTxt || !!shown.imgUrl;
  const isPlain = isFree(contest) || (shown.winnerDtl === 1 && !hasLeaderboard && !isDiscounted);
  // An enhanced first prize has its join button in the row that compact cards leave out.
  const isCompact = isPlain && !hasExtras && !isEnhancedPrize(contest);
  const hasTag = !!contestTileTag && shown.dispStyle !== NO_TAG;

  // Where every contest counts for a leaderboard, the list says so once for all.
  const showsBadge =
    hasLeaderboard && !isPractice(contest) && !contest.isPrivate && !(isLBOnAllContests && mode === 'list');
  let corner: CardLayout['corner'] = null;
  if (showsBadge) corner = 'leaderboard';
  else if (!hasLeaderboard && isDiscounted) corner = contest.discountEndTime ? 'discount' : null;
  else if (!hasLeaderboard && shown.addtnlInfoTxt) corner = 'text';

  // In a bundle the fee stands further down; the row still says whose contest it is, or that it is for VIPs.
  const hasName = !!contest.isPrivate || !!contest.vipExclusive;
  const fillsRow = isCompact && (mode !== 'bundle' || hasName);
  return {
    isCompact,
    hasTitleRow: hasTag || fillsRow || hasLeaderboard || isDiscounted || !!shown.addtnlInfoTxt,
    tag: hasTag && !contest.isPrivate && !contest.vipExclusive ? contestTileTag : undefined,
    corner,
  };
}
