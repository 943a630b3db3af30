/*
 * Switches to a sport by storing the choice, fetching its match list and queuing an analytics
 * event, and returns that same function for taps.
 */
import { useEffect } from 'react';
import { getList, setSportsType } from '@/core/actions/homeActions';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import type { Sport } from '@/core/records/matches';
import { useAppDispatch } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { takeHandedOverSport } from './handedOverSport';

/** Shows another sport, on a tap or because a leaderboard has asked for it. */
export function useSportChange() {
  const dispatch = useAppDispatch();
  const change = (sport: Sport, highlighted: 'yes' | 'no' = 'no') => {
    dispatch(setSportsType(sport));
    void dispatch(getList(LegacyEnums.HOME_TABS.MATCHES, false, sport));
    Taxonomy.queue(TaxonomyEvents.MATCHCENTER.T_CLICK_ON_SPORT_TAB, {
      sportsType: sport,
      ishighlighted: highlighted,
    });
  };
  useEffect(() => {
    // The handed over sport arrives later, so the cleanup lowers this flag and a late answer no
    // longer changes the sport once the component is gone.
    let isHere = true;
    void takeHandedOverSport().then((sport) => {
      if (sport && isHere) change(sport);
    });
    return () => {
      isHere = false;
    };
  }, []);
  return change;
}
