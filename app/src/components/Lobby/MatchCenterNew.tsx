/*
 * Shows the upcoming, live and completed matches of the chosen sport, or an error with a retry
 * when there is nothing to show. The sport and the lists come from the store; only the chosen tab
 * is kept here.
 */
import { useEffect, useState } from 'react';
import { getList } from '@/core/actions/homeActions';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { LOG_MODULES, Logger } from '@/core/logger';
import type { AppState } from '@/core/store/appStore';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Taxonomy, TaxonomyEvents } from '@/shell/services/analytics/Taxonomy';
import { DeviceInfo } from '@/shell/services/device/DeviceInfo';
import { ScreenError } from '@/ui/common/ScreenError';
import type { MatchTab } from './matchTabs/MatchTabBar';
import { MatchTabs } from './matchTabs/MatchTabs';

const TABS: readonly MatchTab[] = [
  { key: 'upcoming', title: 'Upcoming' },
  { key: 'live', title: 'Live' },
  { key: 'completed', title: 'Completed' },
];

/**
 * The empty dependency list makes this one report per mount, not one per sport or tab.
 */
function useLoadReport() {
  useEffect(() => {
    Taxonomy.queue(TaxonomyEvents.APPLOAD.FINAL_LOBBY_LOAD, { hardware_id: DeviceInfo.getInfo().uniqueId });
    Logger(LOG_MODULES.MISC).log(`appPerf FINAL_LOBBY_LOAD: ${Date.now()}`);
  }, []);
}

/** One request brings all three lists. When it fails, former ones may still stand. */
const selectHasNoAnswer = ({ match: { hasFailed, list } }: AppState) =>
  !!hasFailed && Object.values(list.matches).every((matches) => matches.length === 0);

/** The match lists of the shown sport. */
export function MatchCenterNew() {
  // The tab is stored with the sport it was chosen for. When the two differ, it is reset while
  // rendering, so the old tab never reaches the screen with the new sport. The new state holds the
  // current sport, which ends the repetition.
  const sport = useAppSelector(({ match }) => match.sportsType);
  const hasNoAnswer = useAppSelector(selectHasNoAnswer);
  const dispatch = useAppDispatch();
  const [tab, setTab] = useState({ sport, index: 0 });
  // Another sport begins with its upcoming matches.
  if (tab.sport !== sport) setTab({ sport, index: 0 });
  useLoadReport();
  return hasNoAnswer ? (
    <ScreenError
      errorMessage="Something went wrong"
      onPress={() => void dispatch(getList(LegacyEnums.HOME_TABS.MATCHES, false, sport))}
    />
  ) : (
    <MatchTabs tabData={TABS} selectedTab={tab.index} handleTabChange={(index) => setTab({ sport, index })} />
  );
}
