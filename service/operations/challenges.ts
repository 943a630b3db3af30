/*
 * Lists a user's active and past challenges and looks up the heading, text and icon of a single
 * chain for the screen that shows its milestone.
 */
import { type Answers, operation, Refusal } from '../http/operation';
import { number } from '../http/shape';

export const challengeAnswers = {
  '/api/challenger/v1/getActiveChallenges': operation({}, ({ world, user }) =>
    world.challenges.of(user, true),
  ),
  '/api/challenger/v1/getPastChallenges': operation({}, ({ world, user }) =>
    world.challenges.of(user, false),
  ),
  '/api/challenger/v1/getMilestoneById': operation({ chainId: number }, ({ world, user, body }) => {
    // Active chains come first, so they win if an id is in both lists.
    const chains = [...world.challenges.of(user, true), ...world.challenges.of(user, false)];
    // The first milestone speaks for the whole chain. An unknown id, a chain without milestones
    // and a milestone without attributes all end in the same 404.
    const first = chains.find(({ id }) => id === body.chainId)?.milestones?.[0]?.displayAttributes;
    if (!first) throw new Refusal(404, 'This challenge is not available');
    return { header: first.header, desc: first.desc, iconUrl: first.icon };
  }),
} satisfies Answers;
