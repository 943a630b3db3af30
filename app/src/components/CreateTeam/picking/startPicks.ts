import type { MatchRecord } from '@/core/records/matches';
import type { MatchSquad, SquadPlayer } from '@/core/records/teams';
import { afterPaint } from '@/ui/common/afterPaint';
import { getStats, isValidSelection, type SelectionStats, type SelectionVerdict } from '../selectionRules';
import { chosenPlayers, type SelectionMap, selectionOf } from '../teamSelection';

export type PickState = 'picked' | 'allowed' | 'refused';

type Start = {
  match: Partial<Pick<MatchRecord, 'team1' | 'team2'>> | null;
  squad: MatchSquad;
  selection: SelectionMap;
};

export type Picks = ReturnType<typeof startPicks>;

/**
 * The team while its players are picked. It lies outside React's state, so that a pick redraws what it changes:
 * each row, badge and count follows its own part.
 */
export function startPicks({ match, ...first }: Start) {
  const listeners = new Map<() => void, number | undefined>();
  let { squad, selection } = first;
  let shownRole = squad.teamRule.playerRoleRule[0]?.role;
  let statsByRole = new Map<number, SelectionStats>();

  function statsOf(role: number) {
    const known = statsByRole.get(role);
    if (known) return known;
    const stats = getStats(match, squad, selection, role);
    statsByRole.set(role, stats);
    return stats;
  }

  const isPicked = ({ id }: Pick<SquadPlayer, 'id'>) => selection[id] === true;

  /** A picked player may always go. */
  function judge(player: SquadPlayer): SelectionVerdict {
    if (isPicked(player)) return { status: true, errorMessage: null };
    return isValidSelection(player, statsOf(player.role), squad.teamRule, player.role);
  }

  return {
    get squad() {
      return squad;
    },
    /** A listener that names a role is told a moment later while another role's players are on the screen. */
    subscribe(listener: () => void, role?: number) {
      listeners.set(listener, role);
      return () => void listeners.delete(listener);
    },
    show(role: number) {
      shownRole = role;
    },
    /** Whoever isn't in the new squad is dropped. */
    takeSquad(next: MatchSquad) {
      squad = next;
      selection = selectionOf(chosenPlayers(next, selection), next);
      statsByRole = new Map();
      for (const listener of [...listeners.keys()]) listener();
    },
    selection: () => selection,
    stats: () => statsOf(squad.teamRule.playerRoleRule[0]?.role ?? 0),
    isPicked,
    stateOf(player: SquadPlayer): PickState {
      if (isPicked(player)) return 'picked';
      return judge(player).status ? 'allowed' : 'refused';
    },
    /** Judged by the team of this moment: two quick taps may both want the last place. */
    toggle(player: SquadPlayer): SelectionVerdict {
      const verdict = judge(player);
      if (verdict.status) {
        selection = { ...selection, [player.id]: !isPicked(player) };
        statsByRole = new Map();
        for (const [listener, role] of [...listeners]) {
          if (role === undefined || role === shownRole) listener();
        }
        void afterPaint().then(() => {
          for (const listener of [...listeners.keys()]) listener();
        });
      }
      return verdict;
    },
  };
}
