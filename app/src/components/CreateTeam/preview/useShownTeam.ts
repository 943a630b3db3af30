import { useEffect, useState } from 'react';
import { getTeamDetail } from '@/core/actions/teamDetailsActions';
import type { AppState } from '@/core/store/appStore';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import type { FetchedTeam } from '@/core/store/slices/teamDetail';
import { chosenPlayers } from '../teamSelection';
import { fieldTeam } from './fieldTeam';
import type { TeamInTheMaking, TeamPreviewParams } from './teamPreviewParams';

/** The picks of this moment, under the captains of the store's team. */
function teamInTheMaking({ data }: TeamInTheMaking, { matchSquad }: AppState): FetchedTeam {
  const { data: squad, selectedTeam } = matchSquad;
  const players = squad ? chosenPlayers(squad, data.players) : [];
  const isIn = (playerId: number) => players.some(({ id }) => id === playerId);
  return {
    players,
    captainIds: selectedTeam?.captainIds?.filter(isIn),
    viceCaptainIds: selectedTeam?.viceCaptainIds?.filter(isIn),
    substitutes: data.substitutes?.filter(({ id }) => !isIn(id)),
  };
}

/** What the store has of the team already. */
function teamAtHand(params: TeamPreviewParams, state: AppState): FetchedTeam | undefined {
  if (params.createTeam) return teamInTheMaking(params, state);
  const { ultimateTeam } = state.contests;
  const isThere = ultimateTeam.matchId === params.matchId && ultimateTeam.players.length > 0;
  return params.ultimate && isThere ? ultimateTeam : undefined;
}

/** The team that the preview was opened for. What the service has to add to it comes with the reply. */
export function useShownTeam(params: TeamPreviewParams) {
  const store = useAppStore();
  const [{ atHand, squad }] = useState(() => {
    const state = store.getState();
    return { atHand: teamAtHand(params, state), squad: state.matchSquad.data };
  });
  const { list = {}, loading, error } = useAppSelector(({ teamDetail }) => teamDetail);
  // Until it has been asked for, the slice holds the team that was looked at before.
  const [attempts, setAttempts] = useState(0);

  const load = (isQuiet = false) => {
    if (params.createTeam) return;
    const { matchId } = params;
    const ask = params.ultimate
      ? getTeamDetail(matchId, 0, true, undefined, isQuiet)
      : getTeamDetail(matchId, Number(params.teamId), false, params.contestId, isQuiet);
    void store.dispatch(ask);
    setAttempts((count) => count + 1);
  };
  useEffect(() => load(), []);

  const reply = attempts && !loading ? list : undefined;
  const hasFailed = !!reply && !!(reply.errorCode || error);
  const team = hasFailed ? atHand : (reply ?? atHand);
  return {
    team: team && fieldTeam(team, squad?.matchId === params.matchId ? squad.players : undefined),
    rulesDisclaimer: reply?.rulesDisclaimer,
    failure: !team && hasFailed ? { message: reply.errorMessage ?? error ?? '' } : null,
    retry: () => load(),
    catchUp: () => load(true),
  };
}
