import { Contest, type ContestCardType } from '@/core/constants/Contest';
import { EE } from '@/core/constants/EE';
import type { ContestRecord, LbDetails } from '@/core/records/contests';
import type { CardPlace } from './cardPlace';

const { CARD_TYPE, CONTEST_SECTION_TYPE } = Contest;
const { CONTROL, PATH_A, PATH_D } = EE.CRE_AB;
const NO_LABEL = 1;

export function labelOf(contest: ContestRecord): string | undefined {
  if (contest.displayAttributes?.dispStyle === NO_LABEL) return undefined;
  return contest.vipExclusive ? 'VIP Exclusive' : contest.contestTileTag;
}

type Listed = { lbDetails?: LbDetails; isLBOnAllContests: boolean };

/** Where every contest counts for a leaderboard, a list says so once for all; a contest's page says it again. */
export const leaderboardFor = (
  contest: ContestRecord,
  place: CardPlace,
  { lbDetails, isLBOnAllContests }: Listed,
): LbDetails | undefined =>
  isLBOnAllContests && place !== 'detail' ? undefined : (contest.lbDetails ?? lbDetails);

/** What a win against the expert is worth in the contest over several matches. */
export const parentOffer = ({ winDiscInfo, contestName }: ContestRecord): string | undefined =>
  winDiscInfo && winDiscInfo.discPerc > 0 && contestName
    ? `Avail ${winDiscInfo.discPerc}% off on ${contestName}`
    : undefined;

/** A section of contests that can double their prizes has its heading over the first card, if that is for cash. */
export const isUnderBanner = (contest: ContestRecord, kind: ContestCardType, sectionType?: number) =>
  !!contest.displayAttributes?.dyw &&
  sectionType === CONTEST_SECTION_TYPE.DYW &&
  (kind === CARD_TYPE.NORMAL || kind === CARD_TYPE.SPECIAL || kind === CARD_TYPE.ENHANCED_FIRST_PRIZE);

/** Over an enhanced prize the heading, and the trophy on it, show in fewer arms. */
export function bannerOf(kind: ContestCardType, arm: string | undefined): { hasTrophy: boolean } | null {
  const isEnhanced = kind === CARD_TYPE.ENHANCED_FIRST_PRIZE;
  if (arm === CONTROL || (isEnhanced && arm === PATH_A)) return null;
  return { hasTrophy: !isEnhanced || arm === PATH_D };
}
