import type { TeamDetail } from '@/core/records/teams';
import type { CaptainStep, TeamJourney } from '../teamJourney';
import type { TeamSelection } from '../teamSelection';
import type { startTeamPicking } from './startTeamPicking';

type Picking = ReturnType<typeof startTeamPicking>;

/** The picks, with the captains and substitutes that the captain's screen or the saved team has named already. */
export const teamSelection = (
  { picks }: Pick<Picking, 'picks'>,
  selectedTeam: Partial<TeamDetail> | undefined,
): TeamSelection => ({
  players: picks.selection(),
  ...(selectedTeam && {
    captainIds: selectedTeam.captainIds,
    viceCaptainIds: selectedTeam.viceCaptainIds,
    substitutes: selectedTeam.substitutes ?? [],
  }),
});

/** What the captain's screen is opened with. */
export function captainStep(
  journey: TeamJourney,
  picking: Picking,
  selectedTeam: Partial<TeamDetail> | undefined,
): CaptainStep {
  return {
    ...journey,
    teamIds: [...picking.teamIds],
    sportsType: picking.sportsType,
    data: teamSelection(picking, selectedTeam),
    creditsUsed: picking.picks.stats().creditsUsed,
    saving: picking.saving,
  };
}
