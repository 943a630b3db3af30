import { CreateTeam } from '@/core/constants/CreateTeam';
import type { MatchRecord } from '@/core/records/matches';
import type { MatchSquad, SquadPlayer } from '@/core/records/teams';
import { sideNames } from './matchSides';
import { chosenPlayers, type SelectionMap } from './teamSelection';

export type TeamRule = MatchSquad['teamRule'];
export type RoleRule = TeamRule['playerRoleRule'][number];

export type SelectionStats = {
  team1Name: string | undefined;
  team2Name: string | undefined;
  team1Active: number;
  team2Active: number;
  /** Picked players by role; every role of the rules is there. */
  roles: Readonly<Record<number, number>>;
  creditsLeft: number;
  creditsUsed: number;
  totalMinCount: number;
  /** The rule of the active role. */
  applicableRule: RoleRule | null;
};

export type SelectionVerdict = { status: true; errorMessage: null } | { status: false; errorMessage: string };

const ALLOWED: SelectionVerdict = { status: true, errorMessage: null };
const refused = (errorMessage: string): SelectionVerdict => ({ status: false, errorMessage });

/** Credits have tenths, which don't add up exactly. */
const hundredths = (credits: number) => Math.round(credits * 100);

const roleName = (role: number, count: number) => {
  const { PLAYER_ROLES_STRING, PLAYER_ROLES_STRING_PLURAL } = CreateTeam;
  return (count === 1 ? PLAYER_ROLES_STRING : PLAYER_ROLES_STRING_PLURAL)[role];
};

const roleIsFull = (role: number, most: number) =>
  most === 1 ? `Only 1 ${roleName(role, 1)} is allowed` : `Max ${most} ${roleName(role, most)} are allowed`;

const roleIsShort = (role: number, least: number) =>
  least === 1 ? `Select 1 ${roleName(role, 1)}` : `Select atleast ${least} ${roleName(role, least)}`;

export const pickedCount = ({ team1Active, team2Active }: SelectionStats) => team1Active + team2Active;

/** Counts a selection by side and role, and what it costs. */
export function getStats(
  match: Partial<Pick<MatchRecord, 'team1' | 'team2'>> | null | undefined,
  squad: MatchSquad,
  selection: SelectionMap,
  activeRole: number,
): SelectionStats {
  const rules = squad.teamRule.playerRoleRule;
  const [team1Name, team2Name] = sideNames(match, squad.players);
  const chosen = chosenPlayers(squad, selection);
  const team1Active = chosen.filter(({ teamName }) => teamName === team1Name).length;
  const roles = Object.fromEntries(rules.map(({ role }) => [role, 0]));
  for (const { role } of chosen) roles[role] = (roles[role] ?? 0) + 1;
  const used = chosen.reduce((sum, { credits }) => sum + hundredths(credits), 0);
  return {
    team1Name,
    team2Name,
    team1Active,
    team2Active: chosen.length - team1Active,
    roles,
    creditsLeft: (hundredths(squad.maxCreditsAllowed) - used) / 100,
    creditsUsed: used / 100,
    totalMinCount: rules.reduce((sum, { minPlayersPerRole }) => sum + minPlayersPerRole, 0),
    applicableRule: rules.find(({ role }) => role === activeRole) ?? null,
  };
}

/** The last role in the rules' order that would go short if one more player of the active role came in. */
function shortRole(stats: SelectionStats, rule: TeamRule, activeRole: number): RoleRule | undefined {
  const missing = ({ role, minPlayersPerRole }: RoleRule) => minPlayersPerRole - (stats.roles[role] ?? 0);
  const short = rule.playerRoleRule.filter((each) => missing(each) > 0);
  const needed = short.reduce((sum, each) => sum + missing(each), 0);
  const isTight = rule.maxPlayerAllowed - pickedCount(stats) <= needed;
  return isTight ? short.findLast(({ role }) => role !== activeRole) : undefined;
}

/**
 * Whether one more player may come in, and what to tell the user if not. The stats are those of the same active
 * role. A limit that the service doesn't send doesn't limit.
 */
export function isValidSelection(
  player: Pick<SquadPlayer, 'teamName' | 'credits'>,
  stats: SelectionStats,
  teamRule: TeamRule,
  activeRole: number,
): SelectionVerdict {
  const { team1Name, team1Active, team2Active, creditsLeft, applicableRule } = stats;
  const { maxPlayerAllowed, maxPlayersPerTeam } = teamRule;
  const ofSide = player.teamName === team1Name ? team1Active : team2Active;
  const ofRole = stats.roles[activeRole] ?? 0;

  if (pickedCount(stats) >= maxPlayerAllowed) {
    return refused(`${maxPlayerAllowed} players already selected, proceed Next`);
  }
  if (ofSide >= maxPlayersPerTeam) return refused(`Max ${maxPlayersPerTeam} players per team are allowed`);
  if (creditsLeft < player.credits) return refused(`You have only ${creditsLeft} credits left`);
  if (!applicableRule) return ALLOWED;
  if (ofRole >= applicableRule.maxPlayersPerRole) {
    return refused(roleIsFull(activeRole, applicableRule.maxPlayersPerRole));
  }
  // A role that lacks players itself only brings the team nearer to its minimums.
  if (ofRole < applicableRule.minPlayersPerRole) return ALLOWED;
  const short = shortRole(stats, teamRule, activeRole);
  return short ? refused(roleIsShort(short.role, short.minPlayersPerRole)) : ALLOWED;
}
