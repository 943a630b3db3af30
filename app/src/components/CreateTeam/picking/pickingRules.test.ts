/*
 * Tests the picking state and the sorting rules without drawing a screen. The first tests drive
 * startPicks through toggle and read back the selection, stats and verdicts; the others give
 * orderPlayers and nextOrder small inputs. Picks are judged and applied synchronously, so the
 * results can be checked right after each call.
 */
import { afterPaint } from '@/ui/common/afterPaint';
import { sampleMatchTeams, samplePlayer, sampleSquad } from '../testing/sampleSquad';
import { nextOrder, orderPlayers, type SortField, type SortOrder } from './orderPlayers';
import { startPicks } from './startPicks';

const BATSMAN = 1;
const KEEPER = 3;

// The lists out of view hear of a pick a moment later.
afterAll(afterPaint);

test('two taps for the last place: the second is judged by the team as it is then', () => {
  const keepers = [1, 2, 3].map((id) => samplePlayer(id, { role: KEEPER, teamId: 20, teamName: 'QUE' }));
  const batsmen = [11, 12].map((id) => samplePlayer(id));
  const squad = sampleSquad([...keepers, ...batsmen]);
  // A limit of one makes the first pick fill the team, so the second keeper meets the rule for a
  // full team.
  squad.teamRule.maxPlayerAllowed = 1;
  const [first, second] = keepers as [(typeof keepers)[0], (typeof keepers)[0]];
  const picks = startPicks({ match: sampleMatchTeams, squad, selection: {} });

  // A team of one has room for a keeper, and none for a batsman, who would take the keeper's place.
  expect([picks.toggle(first).status, picks.toggle(second).errorMessage]).toEqual([
    true,
    '1 players already selected, proceed Next',
  ]);
  expect(picks.selection()).toEqual({ 1: true });
  // The second toggle of the same player drops him. His id stays in the selection as false, his
  // credits come back to make 100, and the other keeper may come in again.
  picks.toggle(first);
  expect([picks.selection(), picks.stats().creditsLeft, picks.stateOf(second)]).toEqual([
    { 1: false },
    100,
    'allowed',
  ]);
});

test('listeners hear of accepted picks only', () => {
  // At 101 credits he costs one more than the 100 a team starts with, so he is refused on price
  // alone.
  const dear = samplePlayer(1, { credits: 101 });
  const cheap = samplePlayer(2);
  const picks = startPicks({ match: sampleMatchTeams, squad: sampleSquad([dear, cheap]), selection: {} });
  const heard = jest.fn();
  const stop = picks.subscribe(heard);
  expect(picks.toggle(dear).errorMessage).toBe('You have only 100 credits left');
  expect(heard).not.toHaveBeenCalled();
  // This listener named no role, so it is called within toggle itself. The later round after the
  // paint comes only when the test has finished, by which time the listener is gone.
  picks.toggle(cheap);
  expect(heard).toHaveBeenCalledTimes(1);
  stop();
  // This drops the player again: the count of 0 below shows that the change took place, though the
  // stopped listener heard nothing.
  picks.toggle(cheap);
  expect(heard).toHaveBeenCalledTimes(1);
  expect(picks.stats().roles[BATSMAN]).toBe(0);
});

// Players 1 and 3 cost the same, so they show that equals keep their order in both directions: 1
// stands before 3 in both credit rows.
test.each<[string, SortField | undefined, SortOrder | undefined, number[]]>([
  ['the order of the squad', undefined, undefined, [1, 2, 3]],
  ['the dearest first', 'credits', 'dec', [2, 1, 3]],
  ['the cheapest first', 'credits', 'asc', [1, 3, 2]],
  ['by name', 'name', 'asc', [3, 1, 2]],
])('%s; equals stay as they are in the squad', (_, sortField, sortOrder, ids) => {
  const players = [
    samplePlayer(1, { name: 'Beru' }),
    samplePlayer(2, { name: 'Calo', credits: 9 }),
    samplePlayer(3, { name: 'Asti' }),
  ];
  expect(orderPlayers(players, { sortField, sortOrder }).map(({ id }) => id)).toEqual(ids);
  // The input has to keep its order, since sorting works on a copy.
  expect(players.map(({ id }) => id)).toEqual([1, 2, 3]);
});

test('numbers start with the highest, names with A; the same heading again turns the list', () => {
  // With no field chosen yet, or with another one chosen, the column's own first order applies and
  // the old direction is ignored.
  expect(nextOrder('points', {})).toBe('dec');
  expect(nextOrder('points', { sortField: 'points', sortOrder: 'dec' })).toBe('asc');
  expect(nextOrder('name', { sortField: 'points', sortOrder: 'asc' })).toBe('asc');
  expect(nextOrder('credits', { sortField: 'points', sortOrder: 'dec' })).toBe('dec');
});
