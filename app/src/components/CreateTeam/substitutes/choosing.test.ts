/*
 * Checks the pure functions behind the substitutes: placing and removing a player, restoring saved
 * places, and sorting the candidates. One small squad serves the tests that need players.
 */
import { samplePlayer, sampleSquad } from '../testing/sampleSquad';
import { type CandidateSort, candidateRows, firstSort, nextSort } from './candidates';
import { areEnough, chooseSlot, playersIn, type Slots, savedSlots } from './slots';

/**
 * Players 1 and 3 cost the same, to show how ties are ordered. The small letter in "asti" matters
 * too: names are compared by character code, so it comes after "Calo".
 */
const squad = sampleSquad([
  samplePlayer(1, { dName: 'Beru', credits: 8 }),
  samplePlayer(2, { dName: 'asti', credits: 9.5 }),
  samplePlayer(3, { dName: 'Calo', credits: 8 }),
  samplePlayer(4, { role: 3 }),
]);

test.each<[string, Slots, [at: number, playerId: number], Slots]>([
  ['moves from another place', [1, undefined], [1, 1], [undefined, 1]],
  ['sends its holder away', [1, undefined], [0, 2], [2, undefined]],
  ['goes by the same tap', [1, 2], [0, 1], [undefined, 2]],
])('a player %s', (_, before, [at, playerId], after) => {
  expect(chooseSlot(before, at, playerId)).toEqual(after);
});

test('saved substitutes keep their places; gaps close when they are sent', () => {
  // Player 4 is in the team and 99 isn't in the squad, so both of their places come back empty.
  const slots = savedSlots(squad, [{ id: 1 }, { id: 4 }, { id: 3 }, { id: 99 }], { 4: true });
  expect(slots).toEqual([1, undefined, 3, undefined]);
  expect(playersIn(slots, squad).map(({ id }) => id)).toEqual([1, 3]);
  // A minimum of 0 counts as not set and falls back to the default, just as a missing one does.
  expect([areEnough(slots, { minSubstitutes: 0 }), areEnough([undefined], {})]).toEqual([true, false]);
});

test('names run from A to Z first, credits from the highest; a role without candidates has no heading', () => {
  const order = (sort: CandidateSort) =>
    candidateRows(squad, { 4: true }, sort).map(({ title, player }) => player?.id ?? title);
  const byName = nextSort('player', firstSort);
  expect(order(firstSort)).toEqual(['Batsman', 2, 1, 3]);
  // Ascending credits turn the comparison round, not the list, so 1 still comes before 3.
  expect(order(nextSort('points', firstSort))).toEqual(['Batsman', 1, 3, 2]);
  expect(order(byName)).toEqual(['Batsman', 1, 3, 2]);
  expect(order(nextSort('player', byName))).toEqual(['Batsman', 2, 3, 1]);
});
