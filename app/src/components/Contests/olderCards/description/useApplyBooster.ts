/*
 * Hands back a handler that puts a loyalty perk on a contest. It gathers the perk from the contest
 * record, reports the tap, and lets decideApplyBoosterBehaviour pick the way: joining with a new
 * team that carries the perk, or opening the team screen, whose callback brings back a team id for
 * applyBooster.
 */
import { applyBooster } from '@/components/JoinContest/applyBooster';
import { Screen } from '@/core/constants/Screen';
import { decideApplyBoosterBehaviour } from '@/core/helpers/Loyalty';
import type { ContestRecord } from '@/core/records/contests';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { useContestPlace } from '../../contestPlace';
import { useJoinCall } from '../../useJoinCall';

const { LOYALTY } = TaxonomyEvents;

/** "Apply": one of the user's teams in the contest gets the booster, or a new one joins with it. */
export function useApplyBooster(contest: ContestRecord) {
  const store = useAppStore();
  const { matchId, match: matchData } = useContestPlace();
  const join = useJoinCall(contest);
  return (perkId: number) => {
    const { contestId, perks, userJoinedTeams: joinedTeams, displayAttributes } = contest;
    const details = displayAttributes.boosterDetails?.find((booster) => booster.perkId === perkId);
    // The perk and its multiplier sit in two lists, matched by id and by perkId. If neither has
    // it, spreading undefined adds nothing and the object holds just an undefined
    // boosterMultiplier.
    const perk = {
      ...perks?.find(({ id }) => id === perkId),
      boosterMultiplier: details?.boosterMultiplier,
    };
    Taxonomy.queue(LOYALTY.T_CLICK_ON_APPLY_BOOSTER_CONTEST_DETAILS, { perk, contestId, matchData });
    const { action } = decideApplyBoosterBehaviour(perk, joinedTeams, joinedTeams.length);
    if (action === 'createTeam') {
      join(true, { joinLabel: '', initPoint: 'contestDetailCard', perkToBeApplied: perkId });
      return;
    }
    NavigationService.navigate(Screen.MY_TEAM, {
      matchId,
      contestId,
      select: true,
      joinedTeams,
      isComingFromBooster: true,
      perkId,
      perkInfo: perk,
      // The perk sent is the one the screen reports as chosen, not the perkId first tapped.
      applyBoosterToSelectedTeam: (teamId, chosen, report) =>
        void applyBooster(store, { matchId, contestId, teamId, perkId: chosen }, report),
    });
    Taxonomy.queue(LOYALTY.T_LOAD_OF_SELECT_TEAM_FOR_BOOSTER, { matchData });
  };
}
