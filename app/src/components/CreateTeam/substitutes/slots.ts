import { CreateTeam } from '@/core/constants/CreateTeam';
import type { MatchSquad, SquadPlayer } from '@/core/records/teams';
import type { SelectionMap } from '../teamSelection';

/** A player's id for each priority, the first first. An empty place stays where it is. */
export type Slots = readonly (number | undefined)[];

type Rule = Pick<MatchSquad['teamRule'], 'maxSubstitutes' | 'minSubstitutes'>;

export const slotCount = ({ maxSubstitutes }: Rule) => maxSubstitutes || CreateTeam.MAX_SUBSTITUTES;

const filled = (slots: Slots) => slots.filter((id) => id !== undefined);

export const areEnough = (slots: Slots, { minSubstitutes }: Rule) =>
  filled(slots).length >= (minSubstitutes || CreateTeam.MIN_SUBSTITUTES);

/** The saved substitutes at their places, but for those who have joined the team or left the squad. */
export function savedSlots(
  { players, teamRule }: Pick<MatchSquad, 'players' | 'teamRule'>,
  substitutes: readonly { id: number }[],
  team: SelectionMap,
): Slots {
  const isFree = (id: number) => !team[id] && players.some((player) => player.id === id);
  return Array.from({ length: slotCount(teamRule) }, (_, at) => {
    const id = substitutes[at]?.id;
    return id !== undefined && isFree(id) ? id : undefined;
  });
}

/** Puts a player at a place, wherever he was before. If he is at that place already, he is taken out. */
export const chooseSlot = (slots: Slots, at: number, playerId: number): Slots =>
  slots.map((id, place) => {
    if (place === at) return id === playerId ? undefined : playerId;
    return id === playerId ? undefined : id;
  });

/** The chosen players by priority, gaps closed up. */
export const playersIn = (slots: Slots, { players }: Pick<MatchSquad, 'players'>): SquadPlayer[] =>
  filled(slots).flatMap((id) => players.find((player) => player.id === id) ?? []);
