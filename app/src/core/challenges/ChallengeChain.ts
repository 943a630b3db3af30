/*
 * Turns the service's reply for a chain into a model for its card. The constructor fills in
 * defaults and builds the milestones, from which come the lists by status and the live position.
 * Titles and status texts are worked out on demand from the two summaries, not from those lists.
 */
import type {
  ChainSummary,
  ChallengeChain as ChallengeChainReply,
  Milestone as MilestoneReply,
} from '../records/challenges';
import { milestoneStatus, rewardsEnum } from './challengerEnums';
import { Milestone } from './Milestone';

/**
 * Keeps the position in the full list, which filtering by status would otherwise lose.
 */
type IndexedMilestone = { milestone: Milestone; index: number };

/**
 * Rewards other than cash and bonus cash stay under their own key from the rewards map.
 */
type AccordionTitle = {
  prefix?: 'Won' | 'Win';
  cash?: string;
  bonusCash?: number;
  [otherReward: string]: unknown;
};

export class ChallengeChain {
  readonly id: ChallengeChainReply['id'] | '';
  readonly header: string | null;
  readonly chainName: string | null;
  readonly upcomingMilestones: ChainSummary;
  readonly completedMilestones: ChainSummary;
  milestoneList: Milestone[] = [];
  completedMilestoneList: IndexedMilestone[] = [];
  upcomingMilestoneList: IndexedMilestone[] = [];
  /** Position of the live milestone, -1 without one. */
  liveIndex = -1;

  constructor(reply: ChallengeChainReply) {
    this.id = reply.id ?? '';
    this.header = reply.header ?? null;
    this.chainName = reply.chainName ?? null;
    // An empty map and null differ here: the first still gives a title with its prefix, the second
    // an empty title.
    this.upcomingMilestones = reply.upcomingMilestones ?? { count: 0, rewards: {} };
    this.completedMilestones = reply.completedMilestones ?? { count: 0, rewards: {} };
    this.populateMilestones(reply.milestones ?? []);
  }

  populateMilestones(list: MilestoneReply[]) {
    // This list must be replaced first, since the status lists and the live index are derived from
    // it. Calling the method again rebuilds them all.
    this.milestoneList = list.map((reply) => new Milestone(reply));
    const indexed = this.milestoneList.map((milestone, index) => ({ milestone, index }));
    const withStatus = (status: milestoneStatus) =>
      indexed.filter((each) => each.milestone.status === status);
    this.upcomingMilestoneList = withStatus(milestoneStatus.UPCOMING);
    this.completedMilestoneList = withStatus(milestoneStatus.COMPLETED);
    this.setLiveMilestoneIndex();
  }

  setLiveMilestoneIndex() {
    // With several live milestones the last one wins: ongoing at 0 and extended at 1 give 1.
    this.liveIndex = this.milestoneList.findLastIndex((milestone) => milestone.isMilestoneLive());
  }

  getOngoingMilestoneIndex(): number {
    return this.liveIndex;
  }

  getTopAccordianTitle(): AccordionTitle {
    return rewardTitle('Won', this.completedMilestones);
  }

  getBottomAccordianTitle(): AccordionTitle {
    return rewardTitle('Win', this.upcomingMilestones);
  }

  /** The counts are the service's own and may differ from the lists. */
  getTopAccordianStatusText(): string {
    const { count } = this.completedMilestones;
    return count ? `${count} ${challengeWord(count)} completed` : '';
  }

  getBottomAccordianStatusText(): string {
    const { count } = this.upcomingMilestones;
    return count ? `${count} more ${challengeWord(count)} ` : '';
  }
}

const challengeWord = (count: number) => (count === 1 ? 'challenge' : 'challenges');

/**
 * Rewards { '1': 100, '2': 50 } with 'Won' give cash '₹100' and bonusCash 50. Cash becomes a text
 * with its sign, bonus cash stays a number.
 */
function rewardTitle(prefix: 'Won' | 'Win', summary: ChainSummary): AccordionTitle {
  if (!summary.rewards) return {};
  const title: AccordionTitle = { prefix };
  for (const [key, amount] of Object.entries(summary.rewards)) {
    if (key === rewardsEnum.CASH) title.cash = `₹${amount}`;
    else if (key === rewardsEnum.BONUSCASH) title.bonusCash = amount;
    else title[key] = amount;
  }
  return title;
}
