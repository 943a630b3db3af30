/*
 * Loads a match's sections when the screen mounts, at a reload, and when the user gains a contest
 * that no section lists. An answer goes two ways: the sections with their listed ids into the
 * hook's state, the contests, filters and teams into the store. Loads are numbered, so only the
 * newest may write its result.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getContestsSuccess } from '@/core/actions/contestActions';
import { setFilterData } from '@/core/actions/contestFilterActions';
import { setMyTeamDetails } from '@/core/actions/teamActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { EE } from '@/core/constants/EE';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import type { ContestRecord } from '@/core/records/contests';
import { useAppStore } from '@/core/store/hooks';
import { selectContestRevampArm } from '@/core/store/selectors/experiments';
import { watchUser } from '@/core/store/watchUser';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { type ListedSection, listedSections } from './listedContests';
import { sectionSettings } from './sectionSettings';

/**
 * Sections stay while a reload runs, and an error that is shown empties them.
 */
type State = { isLoading: boolean; error: string | null; sections: readonly ListedSection[] };

/** A match's contests in the sections that the service has made of them. */
export function useSections(matchId: number) {
  const { dispatch, getState } = useAppStore();
  const [state, setState] = useState<State>({ isLoading: true, error: null, sections: [] });
  // The number of the newest load. Each load and the unmounting raise it, which makes every
  // earlier answer out of date.
  const latest = useRef(0);

  /** `isQuiet`: what is shown stays until the answer is there, and also when there is none. */
  const load = async (isQuiet = false) => {
    latest.current += 1;
    const mine = latest.current;
    const hasLeft = watchUser(getState);
    if (!isQuiet) setState((former) => ({ ...former, isLoading: true }));
    const reply = await ApiWrapper.Api.getContestsSection(
      matchId,
      sectionSettings(getState()).exclude_section_type,
    );
    // Checked before anything is reported or stored, so an overtaken load leaves no trace, not
    // even its error.
    if (mine !== latest.current || hasLeft()) return;
    if (isApiError(reply)) {
      // The sections on the screen are still usable, so a failed quiet load neither replaces them
      // with an error nor reports one.
      if (isQuiet) return;
      Taxonomy.queue(TaxonomyEvents.MATCHCENTER.T_MATCH_CARD_CLICK_ERROR, { matchId, res: reply });
      setState({ isLoading: false, error: reply.errorMessage, sections: [] });
      return;
    }
    const { sections, filters = [], contests = [], userTeams } = reply;
    Taxonomy.queue(TaxonomyEvents.CONTESTS.T_LOAD_OF_SECTION_PAGE, {
      matchId,
      sectionDetails: sections.map(({ id, type, cIds, allcIds }) => ({
        id,
        type,
        v_contest_id: cIds,
        all_contest_id: allcIds,
      })),
      userEligibleFlag: selectContestRevampArm(getState()) === EE.CRE_AB.PATH_C,
    });
    // Before the contests reach the store, because then the rows are built.
    setState({ isLoading: false, error: null, sections: listedSections(sections, contests) });
    dispatch(setFilterData(filters));
    dispatch(getContestsSuccess(reply));
    if (userTeams) dispatch(setMyTeamDetails(reply.matchId, userTeams));
  };

  useEffect(() => {
    void load();
    return () => {
      latest.current += 1;
    };
  }, []);

  /** A contest that the user has hosted, or come into by its code, is in none of the sections yet. */
  const takeNew = useEffectEvent((contest: ContestRecord) => {
    // Compares with the ids as they were listed, so a contest that already has its row causes no
    // new load.
    const isListed = state.sections.some(({ listed }) => listed.some(({ id }) => id === contest.contestId));
    // Quiet only when nothing is loading. The new load overtakes one under way, whose answer is
    // then dropped; if the new one were quiet and failed, nothing would end isLoading and the
    // screen would wait for good.
    if (contest.matchId === matchId && !isListed) void load(!state.isLoading);
  });
  // Listens once for the life of the screen. takeNew is an effect event, so it still sees the
  // sections of the latest rendering and not those of the first.
  useEffect(() => {
    const take = (contest: ContestRecord) => takeNew(contest);
    return Events.listen({
      [EventNames.HOSTED_PRIVATE_CONTEST]: take,
      [EventNames.JOIN_PRIVATE_CONTEST_SUCCESS]: take,
    });
  }, []);
  return { ...state, reload: () => void load() };
}
