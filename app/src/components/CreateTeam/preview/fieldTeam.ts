import { getPlayersData } from '@/core/helpers/common/getPlayersData';
import type { SquadPlayer } from '@/core/records/teams';
import type { FetchedTeam } from '@/core/store/slices/teamDetail';

export type Side = Pick<SquadPlayer, 'teamId' | 'teamName'>;

/** A team as the field shows it. */
export type FieldTeam = ReturnType<typeof fieldTeam>;

function sidesOf(players: readonly Side[]): Side[] {
  const sides = new Map<number, Side>();
  for (const { teamId, teamName } of players) {
    if (!sides.has(teamId)) sides.set(teamId, { teamId, teamName });
  }
  return [...sides.values()];
}

/** Who came in for whom: the number of the substitute on the player's place, and the substitutes used up. */
function substitutions({ substitutes = [], subInfo = [] }: FetchedTeam) {
  const playerInMap = new Map<number, number>();
  const swapped = new Set<number>();
  for (const { inPlayerId, outPlayerId } of subInfo) {
    const place = substitutes.findIndex(({ id }) => id === outPlayerId);
    if (place < 0) continue;
    playerInMap.set(inPlayerId, place + 1);
    swapped.add(outPlayerId);
  }
  return { playerInMap, swapped };
}

/** Points with two decimals; the plain score until there are any. */
const pointsOf = ({ totalPoints, score }: FetchedTeam) =>
  totalPoints ? Number(totalPoints).toFixed(2) : score || 0;

/** `squad`: tells the sides that a one-sided or empty team leaves open. */
export function fieldTeam(team: FetchedTeam, squad: readonly SquadPlayer[] = []) {
  const players = team.players ?? [];
  const marked = (mark: 'isCaptain' | 'isViceCaptain') =>
    players.filter((player) => player[mark]).map(({ id }) => id);
  const inOrder = sidesOf([...players, ...squad]);
  return {
    ...getPlayersData(players),
    captainIds: [...(team.captainIds ?? []), ...marked('isCaptain')],
    viceCaptainIds: [...(team.viceCaptainIds ?? []), ...marked('isViceCaptain')],
    /** The lower id first. */
    sides: [...inOrder].sort((one, other) => one.teamId - other.teamId),
    /** The first player's side first, each with its players. */
    shares: inOrder.map(({ teamId, teamName }) => ({
      teamName,
      players: players.filter((player) => player.teamId === teamId),
    })),
    // Credits have tenths, which don't add up exactly.
    creditsUsed: players.reduce((sum, { credits }) => sum + Math.round(credits * 100), 0) / 100,
    totalPoints: pointsOf(team),
    substitutes: team.substitutes ?? [],
    ...substitutions(team),
  };
}
