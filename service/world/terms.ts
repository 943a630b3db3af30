import { type Contest, detailsOf } from './contests';
import type { Joining } from './users';

/** What a place costs a user, and what goes with it. */
export type Terms = {
  /** Before anything is taken off: what a team wins from an expert follows from it. */
  fee: number;
  cash: number;
  coins: number;
} & Pick<Joining, 'perkIds' | 'milestone' | 'pass' | 'promoCodeId' | 'winDiscIds' | 'askedFor'>;

/** The whole fee in cash, and in a beat-the-score contest the suggested target. */
export function cashTerms(contest: Contest, at: number): Terms {
  const { fee } = contest.template;
  const milestone = detailsOf(contest, at).mileStoneDetails?.find(({ selected }) => selected);
  return { fee, cash: fee, coins: 0, milestone };
}
