/*
 * Holds what makes up a team in each sport, in one table that the functions below read. roleRuleOf
 * finds a player's rule in it, and squadRule puts a sport's rules into the shape of the squad
 * record. creditsOf stands apart: it derives a player's price from skill and sport.
 */
import type { Sport } from '@/core/records/matches';
import type { MatchSquad } from '@/core/records/teams';
import type { Player, Role } from './clubs';

type RoleRule = { role: Role; name: string; least: number; most: number; order: number };
export type TeamRule = { size: number; perSide: number; roles: RoleRule[] };

const roleRule = (role: Role, name: string, least: number, most: number, order: number): RoleRule => ({
  role,
  name,
  least,
  most,
  order,
});

/**
 * In the same unit as creditsOf: seven players of skill 0.5 in sport 2 cost 14 each, so 98
 * together.
 */
export const MAX_CREDITS = 100;
export const MAX_TEAMS = 20;
export const MAX_SUBSTITUTES = 4;

/**
 * The least numbers add up to 8, 4 and 8 for teams of 11, 7 and 11, and the most to more than the
 * size. Keep it so, or no full team can meet every role's range.
 */
export const teamRules: Record<Sport, TeamRule> = {
  1: {
    size: 11,
    perSide: 7,
    roles: [
      roleRule(3, 'WK', 1, 4, 1),
      roleRule(1, 'BAT', 3, 6, 2),
      roleRule(4, 'ALL-R', 1, 4, 3),
      roleRule(2, 'BOWL', 3, 6, 4),
    ],
  },
  2: {
    size: 7,
    perSide: 5,
    roles: [roleRule(7, 'DEF', 2, 4, 1), roleRule(6, 'ALL-R', 1, 2, 2), roleRule(5, 'RAID', 1, 3, 3)],
  },
  3: {
    size: 11,
    perSide: 7,
    roles: [
      roleRule(11, 'GK', 1, 1, 1),
      roleRule(10, 'DEF', 3, 5, 2),
      roleRule(9, 'MID', 3, 5, 3),
      roleRule(8, 'FWD', 1, 3, 4),
    ],
  },
};

/** In tenths; dearer players for smaller teams, so that the budget is felt in every sport. */
export const creditsOf = ({ skill }: Player, sport: Sport) =>
  Math.round(sport === 2 ? 110 + skill * 60 : 70 + skill * 35) / 10;

/**
 * The role must belong to the sport: otherwise find gives undefined, which the cast hides from the
 * caller.
 */
export const roleRuleOf = ({ role }: Player, sport: Sport) =>
  teamRules[sport].roles.find((rule) => rule.role === role) as RoleRule;

export const squadRule = (sport: Sport): MatchSquad['teamRule'] => {
  const { size, perSide, roles } = teamRules[sport];
  return {
    maxPlayerAllowed: size,
    maxPlayersPerTeam: perSide,
    captainCount: 1,
    viceCaptainCount: 1,
    maxSubstitutes: MAX_SUBSTITUTES,
    minSubstitutes: 1,
    playerRoleRule: roles.map(({ role, least, most, order }) => ({
      role,
      minPlayersPerRole: least,
      maxPlayersPerRole: most,
      roleOrder: order,
    })),
  };
};
