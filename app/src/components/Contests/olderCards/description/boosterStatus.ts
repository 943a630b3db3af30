import { LoyaltyEnums } from '@/core/constants/LoyaltyEnums';
import { getBoosterApplicabilityObject } from '@/core/helpers/Loyalty';
import type { ContestRecord, JoinedTeamEntry } from '@/core/records/contests';

const CASES = LoyaltyEnums.BOOSTER_APPLICABILITY_CASES;

export type BoosterStatus =
  | { kind: 'available' | 'deficient' | 'apply' | 'applied'; text: string }
  /** On some teams already, and there is room for it on others. */
  | { kind: 'applyMore'; times: number };

/** A team that carries a booster can't take another one. */
const isBoosted = ({ perkIds }: JoinedTeamEntry) => !!perkIds?.length;

/** What a booster's row says at its end, and whether it can be pressed. */
export function boosterStatus(
  contest: ContestRecord,
  perkId: number,
  isTaken = isBoosted,
): BoosterStatus | null {
  const { perks, userJoinedTeams: teams, maxJoinTeamCount } = contest;
  const perk = perks?.find(({ id }) => id === perkId);
  if (!perk) return null;
  const boosted = teams.filter(isTaken);
  // No team is left that could take another one: what its state says doesn't matter any more.
  if (boosted.length && boosted.length === maxJoinTeamCount) {
    const carriesIt = boosted.some(({ perkIds }) => perkIds?.includes(perkId));
    return carriesIt ? { kind: 'applied', text: 'Applied' } : null;
  }
  const { type, message } = getBoosterApplicabilityObject(perk, teams.length);
  const text = String(message);
  switch (type) {
    case CASES.CASE_AVAILABLE:
      return { kind: 'available', text };
    case CASES.CASE_COINSDEFICIENT:
      return { kind: 'deficient', text };
    case CASES.CASE_APPLY:
      return { kind: 'apply', text };
    case CASES.CASE_APPLIED:
      return { kind: 'applied', text };
    case CASES.CASE_APPLYPLUS:
      return { kind: 'applyMore', times: perk.appliedTimes };
    default:
      return null;
  }
}
