/*
 * Holds the chosen substitutes as state, starting from those of the saved team, if there is one.
 * Choosing and clearing both go through put, which refuses while a save is running, reports the
 * tap and then applies chooseSlot.
 */
import { useRef, useState } from 'react';
import type { MatchSquad } from '@/core/records/teams';
import { useAppStore } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import type { TeamSaving } from '../saving/TeamSaving';
import type { SelectionMap } from '../teamSelection';
import { chooseSlot, savedSlots } from './slots';

const events = TaxonomyEvents.SUBSTITUTE;
const { SELECT_ON_SUBSTITUTE_RADIOBUTTON, DESELECT_ON_SUBSTITUTE_RADIOBUTTON } = events;

/** The user's substitutes until they are saved. What is being saved can't be changed. */
export function useSlots(squad: MatchSquad, team: SelectionMap, saving: TeamSaving) {
  const store = useAppStore();
  const [slots, setSlots] = useState(() =>
    savedSlots(squad, store.getState().matchSquad.selectedTeam?.substitutes ?? [], team),
  );
  // Read at the tap, so that the rows needn't be drawn anew for each choice.
  const latest = useRef(slots);
  const { matchId } = squad;

  const put = (playerId: number, at: number, event: (typeof events)[keyof typeof events]) => {
    if (saving.isSaving()) return;
    Taxonomy.queue(event, { matchId, playerId, subsLevel: at + 1 });
    // The ref is set before the state, so a second tap that comes before the next drawing builds
    // on the first and doesn't undo it.
    latest.current = chooseSlot(latest.current, at, playerId);
    setSlots(latest.current);
  };
  return {
    slots,
    choose: (playerId: number, at: number) => {
      // Asked before put, which changes the places.
      const isHis = latest.current[at] === playerId;
      put(playerId, at, isHis ? DESELECT_ON_SUBSTITUTE_RADIOBUTTON : SELECT_ON_SUBSTITUTE_RADIOBUTTON);
    },
    // The player must be the one at that place: chooseSlot takes him out because he is there
    // already, and would put anyone else in.
    clear: (playerId: number, at: number) => put(playerId, at, events.CLICK_ON_CLOSE_SUBSTITUTE_PLAYER),
  };
}
