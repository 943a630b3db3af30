/*
 * Checks how a chain sorts its milestones by status, picks the live one and words its titles and
 * counts. The helpers build replies that differ only in status and id, so that a result depends on
 * the order of the statuses.
 */
import type { Milestone as MilestoneReply } from '../records/challenges';
import { ChallengeChain } from './ChallengeChain';
import { Messages } from './ChallengerConstants';
import { milestoneStatus } from './challengerEnums';

const { UPCOMING, ONGOING, EXTENDED_EXPIRY, COMPLETED, EXPIRED } = milestoneStatus;

/**
 * The opening time is set for every status, which lets a test show that the model drops it.
 */
const milestone = (status: milestoneStatus, id: number): MilestoneReply => ({
  id,
  status,
  qualifyCriteriaType: 1,
  displayAttributes: { header: 'Join a contest', desc: '', icon: '' },
  expiryAt: 2000,
  openAt: 1000,
  progress: { completed: 0, total: 3 },
});

/**
 * The position in the arguments serves as the milestone's id and is also its index in the chain.
 */
const chainOf = (...statuses: milestoneStatus[]) =>
  new ChallengeChain({ id: 7, milestones: statuses.map((status, index) => milestone(status, index)) });

// In the second row both milestones are live and the later one wins, hence 1. In the third none is
// live, hence -1, while the upcoming one keeps its index 1 from the full list.
test.each([
  { statuses: [COMPLETED, ONGOING, UPCOMING, UPCOMING], live: 1, completed: [0], upcoming: [2, 3] },
  { statuses: [ONGOING, EXTENDED_EXPIRY], live: 1, completed: [], upcoming: [] },
  { statuses: [EXPIRED, UPCOMING], live: -1, completed: [], upcoming: [1] },
  { statuses: [], live: -1, completed: [], upcoming: [] },
])('sorts the milestones $statuses', ({ statuses, live, completed, upcoming }) => {
  const chain = chainOf(...statuses);
  expect(chain.milestoneList).toHaveLength(statuses.length);
  expect(chain.getOngoingMilestoneIndex()).toBe(live);
  expect(chain.completedMilestoneList.map((each) => each.index)).toEqual(completed);
  expect(chain.upcomingMilestoneList.map((each) => each.index)).toEqual(upcoming);
});

test('only an upcoming milestone keeps its opening time', () => {
  expect(chainOf(ONGOING, UPCOMING).milestoneList.map((each) => each.openAt)).toEqual([undefined, 1000]);
});

// Missing summaries default to an empty rewards map, so the title still has its prefix; a zero
// count gives an empty status text.
test('a chain without summaries, names or milestones is complete and empty', () => {
  const chain = new ChallengeChain({ id: 1 });
  expect(chain).toMatchObject({ header: null, chainName: null, milestoneList: [], liveIndex: -1 });
  expect(chain.getTopAccordianTitle()).toEqual({ prefix: 'Won' });
  expect(chain.getTopAccordianStatusText() + chain.getBottomAccordianStatusText()).toBe('');
});

// Rewards of null give a title without even a prefix, unlike an empty map. The space at the end of
// the second status text is part of what is expected.
test('titles and status texts come from the summaries of the service', () => {
  const chain = new ChallengeChain({
    id: 1,
    completedMilestones: { count: 3, rewards: { '1': 100, '2': 50 } },
    upcomingMilestones: { count: 1, rewards: null },
  });
  expect(chain.getTopAccordianTitle()).toEqual({ prefix: 'Won', cash: '₹100', bonusCash: 50 });
  expect(chain.getBottomAccordianTitle()).toEqual({});
  expect(chain.getTopAccordianStatusText()).toBe('3 challenges completed');
  expect(chain.getBottomAccordianStatusText()).toBe('1 more challenge ');
});

// The first argument is the length of the chain, the second the number to show, which is dropped
// when the length is 1.
test('a single milestone is not numbered', () => {
  expect(Messages.completedChallengeNumber(1, 1)).toBe('Completed . ');
  expect(Messages.completedChallengeNumber(4, 2)).toBe('Challenge 2 completed . ');
  expect(Messages.incompleteChallengeNumber(3, 3)).toBe('Challenge 3 incomplete');
});
