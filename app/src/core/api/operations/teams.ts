/*
 * Describes the requests that save, fetch and switch a user's teams. Each entry pairs a path with
 * a body function, which turns the caller's arguments into the object to send, and with a reader
 * for the reply. `getMyTeams` and `getTeamDetail` set `retries`; the entries that save or switch a
 * team don't.
 */
import type { UserTeam } from '../../records/teams';
import { defineOperation } from '../defineOperation';
import { JOURNEYS } from '../journeys';
import { teamDetail, userTeam } from '../readers/teams';
import { list, record, unread } from '../readReply';

export type TeamChoice = {
  matchId: number;
  captainIds: number[];
  vcIds: number[];
  playerIds: string[];
  substituteIds: number[];
};
export type SavedTeams = { matchId: number; userTeams: UserTeam[]; teamIdModified: number; team_id?: number };
type TeamSwitch = { matchId: number; contestId: number; oldTeamId: number; newTeamId: number };

/**
 * A missing list and an empty one differ here, because needed fields are checked before gaps are
 * filled: `{ matchId: 7 }` reads as `undefined`, while `{ matchId: 7, userTeams: [] }` is kept.
 */
const savedTeams = record<SavedTeams>({ userTeams: list(userTeam) }, {}, ['userTeams']);

export const teamOperations = {
  createTeam: defineOperation({
    path: 'api/lobbyApi/userteams/v1/createTeam',
    body: (team: TeamChoice & { creditsUsed: number }) => team,
    reply: savedTeams,
    journey: JOURNEYS.TEAM,
  }),
  updateTeam: defineOperation({
    path: 'api/lobbyApi/userteams/v1/updateTeam',
    body: (team: TeamChoice & { userTeamId: number }) => team,
    reply: savedTeams,
  }),
  getMyTeams: defineOperation({
    path: 'api/lobbyApi/userteams/v1/getMyTeams',
    // Without a contest the field is still there: `(7)` gives `{ matchId: 7, contestId: null }`.
    body: (matchId: number, contestId: number | null = null) => ({ matchId, contestId }),
    reply: record<{ userTeams: UserTeam[] }>({ userTeams: list(userTeam) }, {}, ['userTeams']),
    retries: true,
  }),
  getTeamDetail: defineOperation({
    path: 'api/lobbyApi/userteams/v1/getTeamDetails',
    body: (matchId: number, teamId: number, contestId?: number | null) => ({
      matchId,
      teamId,
      contestId,
      nonCashAppVersion: true as const,
    }),
    reply: teamDetail,
    retries: true,
  }),
  getOtherTeamDetails: defineOperation({
    path: 'api/lobbyApi/teams/v1/getTeamDetails',
    body: (matchId: number, contestId: number, teamId: number) => ({ matchId, contestId, teamId }),
    reply: teamDetail,
  }),
  switchTeam: defineOperation({
    path: 'api/lobbyApi/contests/v1/switchTeam',
    body: (change: TeamSwitch) => change,
    reply: unread,
  }),
};
