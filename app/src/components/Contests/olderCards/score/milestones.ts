import type { Milestone } from '@/components/JoinContest/joinCall';

/** The rewards that a contest for a score offers, from the smallest to the largest. */
export type Milestones = readonly Milestone[];

/** Where the choice begins: at what was chosen before, or at what the service suggests. */
export function firstChoice(milestones: Milestones, chosen?: Milestone): number {
  const at = milestones.findIndex(({ multiplier, selected }) =>
    chosen ? multiplier === chosen.multiplier : selected,
  );
  return Math.max(at, 0);
}

export const highestReward = (milestones: Milestones) =>
  Math.max(0, ...milestones.map(({ multiplier }) => multiplier));

/** In percent of the track. */
export const placeOnTrack = (index: number, count: number) => (count > 1 ? (index / (count - 1)) * 100 : 0);
