import { Contest } from '@/core/constants/Contest';
import { tooltipMessageDeciderNew } from '@/core/helpers/contest/tooltips';
import type { ContestRecord } from '@/core/records/contests';
import { isGuaranteed, isUltimatelyGuaranteed } from '../../contestFacts';

const { TOOLTIPS } = Contest;

export type Legend = {
  kind: 'guarantee' | 'boosters' | 'teams';
  /** In its tooltip's test id: they count from the right. */
  place: number;
  label: string;
  text: string | undefined;
};

/** The marks at a card's foot, with what each says when it is touched. */
export function legendsOf(contest: ContestRecord, hasAll: boolean, showsBoosters: boolean): Legend[] {
  const { maxJoinTeamCount = 1, displayAttributes } = contest;
  // The text lists them sorted, and sorts what it is given.
  const boosterDetails = [...(displayAttributes?.boosterDetails ?? [])];
  const say = (kind: string) =>
    tooltipMessageDeciderNew(kind, { ...contest, maxJoinTeamCount, boosterDetails });
  const legends: Omit<Legend, 'place'>[] = [
    { kind: 'teams', label: String(maxJoinTeamCount), text: say(TOOLTIPS.ENTRYTYPE) },
  ];
  if (hasAll && showsBoosters && boosterDetails.length) {
    legends.push({ kind: 'boosters', label: String(boosterDetails.length), text: say(TOOLTIPS.BOOSTERS) });
  }
  if (hasAll && (isGuaranteed(contest) || isUltimatelyGuaranteed(contest))) {
    const label = isGuaranteed(contest) ? '' : '100%';
    legends.push({ kind: 'guarantee', label, text: say(TOOLTIPS.PRIZETYPE) });
  }
  return legends.map((legend, place) => ({ ...legend, place })).reverse();
}
