/*
 * Models one milestone of a chain from the service's reply. The fields are set once in the
 * constructor, and the chain then reads the status to sort the milestones and to find the live
 * one.
 */
import type { Milestone as MilestoneReply } from '../records/challenges';
import { milestoneStatus } from './challengerEnums';

export class Milestone {
  readonly streak: MilestoneReply['streak'] | null;
  /** Of the milestone, or of the current day when it is a streak. */
  readonly progress: MilestoneReply['progress'];
  readonly id: MilestoneReply['id'];
  readonly name: string;
  readonly status: MilestoneReply['status'];
  readonly qualifyCriteriaType: MilestoneReply['qualifyCriteriaType'];
  readonly displayAttributes: MilestoneReply['displayAttributes'];
  readonly expiry: MilestoneReply['expiryAt'];
  readonly isStreak: boolean;
  readonly completedAt?: MilestoneReply['completedAt'];
  /** Only an upcoming milestone has one. */
  readonly openAt?: MilestoneReply['openAt'];

  constructor(reply: MilestoneReply) {
    // Missing and null both become null, so the streak flag below needs only one comparison.
    this.streak = reply.streak ?? null;
    this.progress = reply.progress;
    this.id = reply.id;
    this.name = reply.name ?? '';
    this.status = reply.status;
    this.qualifyCriteriaType = reply.qualifyCriteriaType;
    this.displayAttributes = reply.displayAttributes;
    this.expiry = reply.expiryAt;
    this.isStreak = this.streak !== null;
    // Without a completion time the property is not set at all.
    if (reply.completedAt) this.completedAt = reply.completedAt;
    if (reply.status === milestoneStatus.UPCOMING) this.openAt = reply.openAt;
  }

  isMilestoneLive(): boolean {
    // Extra time counts as live too, so a milestone in its extended period can still be the
    // chain's current one.
    return this.status === milestoneStatus.ONGOING || this.status === milestoneStatus.EXTENDED_EXPIRY;
  }
}
