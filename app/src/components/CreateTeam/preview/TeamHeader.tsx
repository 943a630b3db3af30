/*
 * Picks the header that goes over a previewed team. TeamHeader sorts by the kind of team first and
 * by the match status second, and some combinations have no header at all. A team in the making
 * goes through CreationHeader, which also needs the squad's rules from the store; the other
 * headers live on the params and the team's total points.
 */
import { Match } from '@/core/constants/Match';
import { useAppSelector } from '@/core/store/hooks';
import type { FieldTeam } from './fieldTeam';
import { LeaderboardTeamHeader } from './headers/LeaderboardTeamHeader';
import { MyTeamPreviewHeader } from './headers/MyTeamPreviewHeader';
import { UltimateTeamHeader } from './headers/PointsHeader';
import { TeamCreationHeader } from './headers/TeamCreationHeader';
import type { TeamPreviewParams } from './teamPreviewParams';

type TeamHeaderProps = {
  team: FieldTeam;
  params: TeamPreviewParams;
  editTeam: () => void;
  close: () => void;
};

/**
 * Renders nothing until the store has the squad, since the rule and the credit limit come from it.
 * A side that has no share yet is passed on with an empty name and no players.
 */
function CreationHeader({ team: { shares, creditsUsed }, close }: Pick<TeamHeaderProps, 'team' | 'close'>) {
  const squad = useAppSelector(({ matchSquad }) => matchSquad.data);
  const [first, second] = shares;
  if (!squad) return null;
  return (
    <TeamCreationHeader
      teamRule={squad.teamRule}
      maxCreditsAllowed={squad.maxCreditsAllowed}
      team1Name={first?.teamName ?? ''}
      team2Name={second?.teamName ?? ''}
      team1={first?.players ?? []}
      team2={second?.players ?? []}
      creditsUsed={creditsUsed}
      handleScreenClose={close}
    />
  );
}

/** What there is to say of the team depends on whose it is, and on whether the match has begun. */
export function TeamHeader({ team, params, editTeam, close }: TeamHeaderProps) {
  const { totalPoints } = team;
  const { matchStatus } = params;
  const isUpcoming = matchStatus === Match.MATCH_STATUS.UPCOMING;
  // The two special kinds return first, so the code after them deals only with teams that have an
  // owner. A team in the making has a header only before the match, the ultimate team only once
  // the status is no longer upcoming.
  if (params.createTeam) return isUpcoming ? <CreationHeader team={team} close={close} /> : null;
  if (params.ultimate) {
    return isUpcoming ? null : <UltimateTeamHeader totalPoints={totalPoints} handleScreenClose={close} />;
  }
  const { userName, teamName, selectable } = params;
  if (isUpcoming) {
    return (
      <MyTeamPreviewHeader
        teamName={teamName}
        selectable={selectable}
        editTeam={editTeam}
        handleScreenClose={close}
      />
    );
  }
  // The leaderboard header needs both names, so without either of them there is none.
  if (!userName || !teamName) return null;
  return (
    <LeaderboardTeamHeader
      matchStatus={matchStatus}
      userName={userName}
      teamName={teamName}
      totalPoints={totalPoints}
      close={close}
    />
  );
}
