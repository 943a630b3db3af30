/*
 * Serves the live and the completed tab with one component. The tab's id selects the places, the
 * cards and the list in which each tile looks up its match, so the three always agree.
 */
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import { useAppSelector } from '@/core/store/hooks';
import { selectMatchPlaces } from '@/core/store/selectors/matches';
import { MatchRows } from './MatchRows';
import { startedRows } from './matchRows';
import { useLobbyCards } from './useLobbyCards';

function StartedMatchList({ tab }: { tab: 2 | 3 }) {
  const places = useAppSelector((state) => selectMatchPlaces(state, tab));
  return <MatchRows status={tab} rows={startedRows(places, useLobbyCards(tab))} />;
}

export const LiveMatchList = () => <StartedMatchList tab={LegacyEnums.LIVE_TAB_ID} />;
export const CompletedMatchList = () => <StartedMatchList tab={LegacyEnums.COMPLETED_TAB_ID} />;
