/*
 * Tests the legend at two levels: boosterStatus directly, with a table of team line-ups, and
 * ContestDescription on screen, by pressing its buttons. The helper "offering" builds contests
 * with boosters 9 and 8 from a list of teams. Navigation and analytics are replaced, so a press
 * leaves only recorded calls to check.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Screen } from '@/core/constants/Screen';
import type { ContestRecord } from '@/core/records/contests';
import { Taxonomy } from '@/shell/services/analytics/Taxonomy';
import { NavigationService } from '@/shell/services/navigation/NavigationService';
import { sampleContest } from '../../testing/sampleContest';
import { showCard } from '../testing/showCard';
import { boosterStatus } from './boosterStatus';
import { ContestDescription } from './ContestDescription';

// Only silenced: no test here looks at what was reported.
jest.spyOn(Taxonomy, 'queue').mockImplementation(() => {});
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});
// The spy outlives each test, so its calls are cleared lest one test see another's navigation.
beforeEach(() => navigate.mockClear());

/**
 * One entry for each joined team: the id of its booster, or null for none. [9, null] is two teams,
 * the first with booster 9.
 */
type Teams = readonly (number | null)[];

/** `teams`: the booster of each team that has joined. */
const offering = (teams: Teams, coinsDeficient = 0, more: Partial<ContestRecord> = {}) =>
  sampleContest({
    perks: [9, 8].map((id) => ({
      id,
      name: `Perk ${id}`,
      imgUrl: '',
      cost: 10,
      appliedTimes: teams.filter((perkId) => perkId === id).length,
      coinsDeficient,
    })),
    userJoinedTeams: teams.map((perkId, at) => ({
      userTeamId: at + 1,
      userTeamName: `Team ${at + 1}`,
      uName: 'asha',
      perkIds: perkId === null ? undefined : [perkId],
    })),
    displayAttributes: {
      boosterDetails: [9, 8].map((perkId) => ({
        perkId,
        name: `Perk ${perkId}`,
        iconUrl: 'icon.svg',
        boosterMultiplier: perkId,
      })),
    },
    ...more,
  });

// Each row asks about booster 9; booster 8 stands for "another one". The missing 2.456 coins come
// out as "2.46 more", rounded to two places. The last two rows differ in their first team alone:
// with 9 among the three the answer is "Applied", without it there is none.
test.each<[string, Teams, number, object | null]>([
  ['nobody has joined', [], 0, { kind: 'available', text: 'Available' }],
  ['coins are missing', [null], 2.456, { kind: 'deficient', text: '2.46 more' }],
  ['a team waits for it', [null], 0, { kind: 'apply', text: 'Apply' }],
  ['it is on one of two teams', [9, null], 0, { kind: 'applyMore', times: 1 }],
  ['it is on a team, and no coins are left', [9], 3, { kind: 'applied', text: 'Applied' }],
  ['every team has one, this among them', [9, 8, 8], 0, { kind: 'applied', text: 'Applied' }],
  ['every team has another one', [8, 8, 8], 0, null],
])('a booster when %s', (_, teams, missing, status) => {
  expect(boosterStatus(offering(teams, missing), 9)).toEqual(status);
});

test('"Apply" asks which team, or joins with the booster when each has one', () => {
  // The second team has no booster yet, so the press must lead to the choice of a team and must
  // not start a join.
  const waiting = offering([9, null]);
  const { actions, update } = showCard(<ContestDescription contest={waiting} showsBoosters />);
  fireEvent.press(screen.getByTestId('booster-status-9'));
  const asked = { contestId: 7, select: true, isComingFromBooster: true, perkId: 9 };
  expect(navigate).toHaveBeenCalledWith(Screen.MY_TEAM, expect.objectContaining(asked));
  expect(actions.validateJoin).not.toHaveBeenCalled();

  // Both teams carry booster 8, so neither can take 9, yet the row still offers it. The press then
  // goes straight to the join.
  const boosted = offering([8, 8]);
  update(<ContestDescription contest={boosted} showsBoosters />);
  fireEvent.press(screen.getByTestId('booster-status-9'));
  const data = { joinLabel: '', initPoint: 'contestDetailCard', perkToBeApplied: 9 };
  // Comparing the whole list of calls also proves that there was just one, counting both presses.
  expect(actions.validateJoin.mock.calls).toEqual([[5, boosted, 1, 0, data]]);
});

test('four facts at first, one that draws nothing among them', () => {
  // Made to yield more than four facts, with the two notes last. As showsBoosters isn't set, the
  // line for the coins stays empty but keeps its place, and "First note" falls behind "View More".
  const contest = sampleContest({
    prizePoolType: 1,
    lbDetails: { lbId: 1 },
    efParts: { cash: 40, bonus: 0, vcash: 30, vbonus: 10 },
    entryFeeDesc: JSON.stringify(['First note', 'Second note']),
  });
  showCard(<ContestDescription contest={contest} />);
  expect(screen.queryByText('First note')).toBeNull();
  fireEvent.press(screen.getByText('View More'));
  screen.getByText('Second note');
  // The same button under its other label; folding must hide the notes again.
  fireEvent.press(screen.getByText('View Less'));
  expect(screen.queryByText('First note')).toBeNull();
});
