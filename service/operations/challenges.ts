import type { ChallengeChain, Milestone } from '@/core/records/challenges';
import { pictureUrl } from '../http/addresses';
import { type Answers, operation, Refusal } from '../http/operation';
import { number } from '../http/shape';
import { DAY } from '../world/fixtures';

type Row = [header: string, desc: string, status: Milestone['status'], completed: number, total: number];

const summary = (milestones: Milestone[], reward: number) =>
  milestones.length ? { count: milestones.length, rewards: { '1': reward * milestones.length } } : undefined;

function chain(id: number, header: string, now: number, rows: Row[]): ChallengeChain {
  const milestones = rows.map(
    ([title, desc, status, completed, total], index): Milestone => ({
      id: id * 10 + index,
      name: title,
      status,
      qualifyCriteriaType: title.startsWith('Spend') ? 2 : 1,
      displayAttributes: { header: title, desc, icon: pictureUrl('challenge'), ctaText: 'Join a Contest' },
      expiryAt: now + (status === 5 ? -1 : index + 1) * DAY,
      openAt: status === 1 ? now + DAY : undefined,
      completedAt: status === 4 ? now - DAY : undefined,
      streak:
        total === 5
          ? { totalDays: total, completedDays: completed, status: status === 5 ? 1 : 0 }
          : undefined,
      progress: { completed, total },
    }),
  );
  return {
    id,
    header,
    chainName: header,
    completedMilestones: summary(
      milestones.filter(({ status }) => status === 4),
      25,
    ),
    upcomingMilestones: summary(
      milestones.filter(({ status }) => status === 1),
      50,
    ),
    milestones,
  };
}

const activeChains = (now: number) => [
  chain(1, 'Warm up', now, [
    ['Join 3 contests', 'Win ₹25 as cash', 4, 3, 3],
    ['Spend ₹200', 'Win ₹50 as cash', 2, 80, 200],
    ['Join 10 contests', 'Win ₹100 as cash', 1, 0, 10],
  ]),
  chain(2, 'Five days in a row', now, [['Play every day', 'Win 20 coins', 3, 2, 5]]),
];
const pastChains = (now: number) => [
  chain(3, 'Opening week', now, [
    ['Join 2 contests', 'Win ₹25 as cash', 4, 2, 2],
    ['Play 5 days', 'Win 20 coins', 5, 3, 5],
  ]),
];

export const challengeAnswers = {
  '/api/challenger/v1/getActiveChallenges': operation({}, ({ world }) => activeChains(world.now())),
  '/api/challenger/v1/getPastChallenges': operation({}, ({ world }) => pastChains(world.now())),
  '/api/challenger/v1/getMilestoneById': operation({ chainId: number }, ({ world, body }) => {
    const now = world.now();
    const found = [...activeChains(now), ...pastChains(now)].find(({ id }) => id === body.chainId);
    const milestone = found?.milestones?.[0]?.displayAttributes;
    if (!milestone) throw new Refusal(404, 'This challenge is not available');
    return { header: milestone.header, desc: milestone.desc, iconUrl: milestone.icon };
  }),
} satisfies Answers;
