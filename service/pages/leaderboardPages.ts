/*
 * Builds the two pages that explain a leaderboard: how to take part, and how its points are
 * reckoned. `leaderboardPage` splits the page's name into an id and a kind, looks up the
 * leaderboard and passes it to the builder that `kinds` holds for that kind.
 */
import { findLeaderboard, type Leaderboard } from '../world/leaderboards';
import type { World } from '../world/World';
import { html } from './html';
import { moment, type Page, rows, rupees } from './page';

function howToPlay({ name, from, to, prizes, leastContests, fixtures }: Leaderboard): Page {
  return {
    title: name,
    body: html`<div class="card hero centred">${rupees(prizes.pool)}<strong>for the best ${prizes.winners}</strong></div>
${rows([
  ['Begins', moment(from)],
  ['Ends', moment(to)],
  ['Matches so far', fixtures.length],
  ['Contests to join', `at least ${leastContests}`],
])}
<div class="card"><p>Join contests for money in these matches. Your best team of each match brings you points.</p>
<p>Prizes are paid when the last match has been reviewed.</p></div>`,
  };
}

function scoreRules({ scoring }: Leaderboard): Page {
  const { cutoffPercentile, additionalScoreType, additionalScoreBuckets = [] } = scoring;
  // Decides what the bucket limits mean: a bucket from 100 to 500 reads "₹100 to ₹500" for entry
  // fees, and "100 to 500" otherwise.
  const isByFee = additionalScoreType === 1;
  const amount = (value: number) => (isByFee ? rupees(value) : value);
  return {
    title: 'How points are reckoned',
    body: html`<div class="card"><p>From the points of your best team we take those at the ${cutoffPercentile}% rank of the match.
What is left are your points of the match, and it can be less than nothing.</p></div>
<h2>${isByFee ? 'More points for your entry fees' : 'More points for joining often'}</h2>
${rows(
  additionalScoreBuckets.map(
    ({ from, to, extraPoint }) => [`${amount(from)} to ${amount(to)}`, `+${extraPoint}`] as const,
  ),
)}`,
  };
}

const kinds: Record<string, (leaderboard: Leaderboard) => Page> = {
  'how-to-play': howToPlay,
  score: scoreRules,
};

/** `leaderboard/`, its id, and which of its two pages. */
export function leaderboardPage(world: World, name: string): Page | null {
  // `leaderboard/12/score` gives "12" and "score". Any other form gives no id and an empty kind,
  // which has no builder, so the result is null. The pattern's two kinds must match the keys of
  // `kinds`.
  const [, lbId, kind = ''] = /^leaderboard\/(\d+)\/(how-to-play|score)$/.exec(name) ?? [];
  const leaderboard = findLeaderboard(world, Number(lbId));
  return (leaderboard && kinds[kind]?.(leaderboard)) ?? null;
}
