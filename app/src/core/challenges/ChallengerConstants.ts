import {
  accordianType,
  animationDirection,
  milestoneStatus,
  qualificatnCriteriaType,
} from './challengerEnums';

/** Where a chain has only one milestone, the texts leave its number out. */
export const Messages = {
  noChallengeHeader: 'No challenge in your bucket',
  noChallengeDescActive: 'Come back later for new challenges and rewards.',
  noChallengeHeaderPast: 'No challenges played yet',
  noChallengeDescPast: 'Your Completed challenges and earned rewards \n can be seen here.',
  extraTimeText: 'You’ve got extra time to finish this challenge.',
  completeChallengesAndEarn: 'Complete challenges & earn',
  amazingRewards: 'amazing rewards.',
  challenges: 'Challenges',
  challengeNumber: (n: number) => `Challenge ${n}`,
  completedChallengeNumber: (length: number, n: number) =>
    length === 1 ? 'Completed . ' : `Challenge ${n} completed . `,
  incompleteChallengeNumber: (length: number, n: number) =>
    length === 1 ? 'Incomplete' : `Challenge ${n} incomplete`,
  expiredChallengeNumber: (length: number, n: number) =>
    length === 1 ? 'Expired . ' : `Challenge ${n} expired . `,
  tapOnCardQue: 'Tap on card to hide details.',
  streakResetReason: 'Streak was reset as you skipped one of the task',
  hasBeenReset: 'has been reset  ',
};

export const Constants = {
  /** How long a hint stays up, in ms. */
  tooltipTimeout: 5000,
  /** How long the header takes to collapse or expand, in ms. */
  animationDuration: 500,
  /** Scroll value of the fully collapsed header. */
  animationToValue: 200,
  /** Scroll value at which the header's colour has fully changed. */
  headerHeight: 200,
};

export const ChallengerConstants = {
  milestoneStatus,
  qualificatnCriteriaType,
  accordianType,
  Messages,
  Constants,
  animationDirection,
};
