import type { HmsData } from '@/core/featureData/hmsData';
import type { ExperimentData } from '@/core/store/rootTypes';

export type SportsTab = {
  id: 1 | 2 | 3;
  label: string;
  isHighlight?: boolean;
  /** How often the user may open the sport before its highlight stops. */
  highlightCnt?: number;
  assetUrl?: string;
};

export const FEATURE = 'lobby';
export const COUNTER = 'lobbySportsTabsHighlight';

/** How often promoted sports were opened; nothing while highlights are off or the user's data hasn't come. */
export function openedCount(
  featureData: HmsData['featureData'],
  experiments: ExperimentData | undefined,
): number | undefined {
  const isOn = experiments?.lobby_sport_tab_highlight?.data?.showSportsTabHighlight;
  return isOn ? featureData?.[FEATURE]?.[COUNTER]?.count : undefined;
}

export const isPromoted = ({ isHighlight, highlightCnt = 0 }: SportsTab, opened: number | undefined) =>
  !!isHighlight && opened !== undefined && opened < highlightCnt;

/** One tab that still may shine lights up every promoted one, except the sport that is shown. */
export function highlightedTabs(tabs: readonly SportsTab[], shown: number, opened: number | undefined) {
  const others = tabs.filter(({ id, isHighlight }) => isHighlight && id !== shown);
  const hasHighlight = others.some((tab) => isPromoted(tab, opened));
  return new Set(hasHighlight ? others.map(({ id }) => id) : []);
}
