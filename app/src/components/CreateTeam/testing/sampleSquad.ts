/*
 * Builds test data for the team screens: players whose fields a test can override, and a squad
 * that takes whatever players it is given without checking them against its rules.
 */
import type { MatchSquad, SquadPlayer } from '@/core/records/teams';

const team = (id: number, dName: string) => ({ id, dName });
export const sampleMatchTeams = { team1: team(10, 'TAL'), team2: team(20, 'QUE') };

/** A batsman of the first side, unless said otherwise. */
export const samplePlayer = (id: number, changes: Partial<SquadPlayer> = {}): SquadPlayer => ({
  id,
  name: `Player ${id}`,
  dName: `P ${id}`,
  sportsType: 1,
  role: 1,
  roleName: 'BAT',
  teamName: 'TAL',
  teamId: 10,
  credits: 8,
  points: 0,
  selectedBy: 0,
  selCapPerc: 0,
  selVcPerc: 0,
  isTopPlayer: false,
  imgURL: '',
  ...changes,
});

/**
 * The place in the order comes before the role: `roleRule(2, 1, 3, 6)` puts role 1 second, with 3
 * to 6 players. The four minimums add up to 8, so 3 of the 11 places stay free.
 */
const roleRule = (roleOrder: number, role: number, minPlayersPerRole: number, maxPlayersPerRole: number) => ({
  role,
  minPlayersPerRole,
  maxPlayersPerRole,
  roleOrder,
});

/** Cricket's usual rules. */
export const sampleSquad = (players: SquadPlayer[]): MatchSquad => ({
  matchId: 5,
  players,
  maxCreditsAllowed: 100,
  teamRule: {
    maxPlayerAllowed: 11,
    maxPlayersPerTeam: 7,
    captainCount: 1,
    viceCaptainCount: 1,
    playerRoleRule: [roleRule(1, 3, 1, 4), roleRule(2, 1, 3, 6), roleRule(3, 4, 1, 4), roleRule(4, 2, 3, 6)],
  },
  pointRule: { captainMultiplier: 2, viceCaptainMultiplier: 1.5 },
});
