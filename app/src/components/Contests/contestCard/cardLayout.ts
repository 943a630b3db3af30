import type { ContestRecord, LbDetails } from '@/core/records/contests';
import { isFree, isPractice } from '../contestFacts';

export type CardLayout = {
  /** Prize and fee share two short rows with the rest. */
  isCompact: boolean;
  hasTitleRow: boolean;
  /** Drawn as a label above the prize. */
  tag?: string;
  corner: 'leaderboard' | 'discount' | 'text' | null;
};

type Surroundings = {
  isDiscounted: boolean;
  lbDetails?: LbDetails;
  isLBOnAllContests: boolean;
  isOnPage: boolean;
};

const NO_TAG = 1;

export function cardLayout(contest: ContestRecord, surroundings: Surroundings): CardLayout {
  const { isDiscounted, isLBOnAllContests, isOnPage } = surroundings;
  const { displayAttributes: shown = {}, prizeDetailsOnTile, contestCardIcon, contestTileTag } = contest;
  const lbDetails = contest.lbDetails ?? surroundings.lbDetails;
  const hasExtras = !!prizeDetailsOnTile || !!shown.addtnlInfoTxt || !!shown.imgUrl;
  const isCompact = isFree(contest)
    ? !hasExtras
    : shown.winnerDtl === 1 && !hasExtras && !contestCardIcon && !lbDetails && !isDiscounted;
  const hasTag = !!contestTileTag && shown.dispStyle !== NO_TAG;
  const hasLeaderboard = !!contestCardIcon || !!lbDetails;

  const showsBadge =
    hasLeaderboard && !isPractice(contest) && !contest.isPrivate && (!isLBOnAllContests || isOnPage);
  let corner: CardLayout['corner'] = null;
  if (showsBadge) corner = 'leaderboard';
  else if (!hasLeaderboard && isDiscounted) corner = contest.discountEndTime ? 'discount' : null;
  else if (!hasLeaderboard && shown.addtnlInfoTxt) corner = 'text';

  return {
    isCompact,
    hasTitleRow: hasTag || isCompact || hasLeaderboard || isDiscounted || !!shown.addtnlInfoTxt,
    tag: hasTag && !contest.isPrivate && !contest.vipExclusive ? contestTileTag : undefined,
    corner,
  };
}
