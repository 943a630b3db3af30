import { CreateTeam } from '@/core/constants/CreateTeam';
import type { MatchSquad, SquadPlayer } from '@/core/records/teams';
import type { RoleRule } from '../selectionRules';

export type RoleTab = {
  role: number;
  name: string;
  /** How many the team needs of them, and of whom. */
  pickText: string;
  least: number;
  players: SquadPlayer[];
};

const MOST_TABS = 4;

function pickTextOf({ role, minPlayersPerRole: least, maxPlayersPerRole: most }: RoleRule) {
  const range = least === most ? `${least}` : `${least}-${most}`;
  return `Pick ${range} ${CreateTeam.PLAYER_ROLES_STRING_PLURAL[role] ?? 'players'}`;
}

/** One tab a role, in the order of the rules, each with its players in the order of the squad. */
export const roleTabs = ({ players, teamRule }: Pick<MatchSquad, 'players' | 'teamRule'>): RoleTab[] =>
  teamRule.playerRoleRule.slice(0, MOST_TABS).map((rule) => ({
    role: rule.role,
    name: CreateTeam.PLAYER_ROLE_MAP[rule.role] ?? '',
    pickText: pickTextOf(rule),
    least: rule.minPlayersPerRole,
    players: players.filter(({ role }) => role === rule.role),
  }));
