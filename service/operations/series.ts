/*
 * Serves the leaderboard of a series, its questions and a user's points match by match. Each
 * request looks its series up through seriesOf before it asks the world for anything else.
 */
import { pictureUrl } from '../http/addresses';
import { type Answers, operation, Refusal } from '../http/operation';
import { number, optional, text } from '../http/shape';
import { findSeries, seriesBreakup, seriesPage, seriesQuestions } from '../world/series';
import type { World } from '../world/World';

function seriesOf(world: World, seriesId: number) {
  // Turns a series that is not found into a 404 refusal, so the handlers can pass the result on
  // without checking for null. The leaderboard handler reads its paging token as a number and
  // starts at 0 without one.
  const series = findSeries(world, seriesId);
  if (!series) throw new Refusal(404, 'This series has no leaderboard');
  return series;
}

export const seriesAnswers = {
  '/api/lobbyApi/series/v1/getLeaderboard': operation(
    { pageSize: number, pagingToken: optional(text), seriesId: number },
    ({ world, user, body }) =>
      seriesPage(world, seriesOf(world, body.seriesId), user, Number(body.pagingToken) || 0),
  ),
  '/api/lobbyApi/series/v1/faq': operation({ seriesId: number }, ({ world, body }) => {
    const series = seriesOf(world, body.seriesId);
    return {
      faqs: seriesQuestions(series),
      howToPlayImageUrl: pictureUrl('banner/series/390'),
      seriesCompleted: false,
      sportsType: series.sport,
    };
  }),
  '/api/lobbyApi/series/v1/matchWiseBreakup': operation(
    { userId: number, seriesId: number },
    ({ world, body }) => seriesBreakup(world, seriesOf(world, body.seriesId), body.userId),
  ),
} satisfies Answers;
