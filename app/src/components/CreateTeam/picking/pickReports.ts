import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import type { TeamJourney } from '../teamJourney';

const events = TaxonomyEvents.CREATE_TEAM;

type Visit = Pick<TeamJourney, 'matchId' | 'contestId'> & {
  /** Whether the configuration asks for every event, at this moment. */
  isComplete: () => boolean;
};

/** Where not every event is wanted, only so many tabs are reported, the one at the opening included. */
const TAB_REPORTS = 2;

/** What one visit of the screen reports. Where not every event is wanted, the first of a kind stands for the rest. */
export function pickReports({ matchId, contestId, isComplete }: Visit) {
  let tabReports = 0;
  const isReported = { pick: false, removal: false };

  const tab = (playerType: number) => {
    const params = { playerType, matchId, contestId };
    if (isComplete()) return Taxonomy.queue(events.T_CLICK_OF_PLAYER_TYPE_TAB, params);
    if (tabReports >= TAB_REPORTS) return;
    tabReports += 1;
    Taxonomy.queue(events.T_CLICK_OF_PLAYER_TYPE_TAB_OPTIMISED, params);
  };

  return {
    tab,
    change(kind: 'pick' | 'removal', playerId: number) {
      const params = { selectionSource: 'create team', playerId, matchId, contestId };
      const isPick = kind === 'pick';
      if (isComplete()) {
        Taxonomy.queue(isPick ? events.T_CLICK_SELECT_A_PLAYER : events.T_CLICK_DESELECT_A_PLAYER, params);
        return;
      }
      if (isReported[kind]) return;
      isReported[kind] = true;
      const { T_CLICK_SELECT_A_PLAYER_OPTIMISED, T_CLICK_DESELECT_A_PLAYER_OPTIMISED } = events;
      Taxonomy.queue(
        isPick ? T_CLICK_SELECT_A_PLAYER_OPTIMISED : T_CLICK_DESELECT_A_PLAYER_OPTIMISED,
        params,
      );
    },
    /** The first tab shows with the screen, and is reported too. */
    opened(playerType: number) {
      const isTabFirst = isComplete();
      if (isTabFirst) tab(playerType);
      Taxonomy.queue(events.T_PLAYER_INFO_WITH_TOOLTIP_LOADED);
      Taxonomy.queue(events.T_CREATE_TEAMS_EVENTS_INITIATOR);
      Taxonomy.queue(events.T_CREATE_TEAM_SCREEN_LOADED, { matchId, contestId });
      if (!isTabFirst) tab(playerType);
    },
  };
}
