import { Platform } from 'react-native';
import { setTestIdPlatform, TestIds } from './TestIds';

const { Carrom, ChooseSubstitute, Contests, ContestsV2, CreateTeam, LoyaltyPoints, Modal, ScoreBoard } =
  TestIds;

test.each([
  [Contests.contestCardJoin(), 'ccj-'],
  [Contests.newContestCard(), 'newContestCard-0'],
  [Contests.btsContestDetailEntryFeeDesc(), 'bts-contest-details-entry-fee-desc-null'],
  [Contests.btsSliderMileStoneButton(5, 12.5), 'bts-slider-milestone-button-5-12.5'],
  [Contests.newContestMultiTeamJoined(55, true), 'newContestMultiTeamJoined-55'],
  [Contests.newContestMultiTeamJoined(55), 'newContestSingleTeamJoined-55'],
  [ContestsV2.footerTpTxt(), 'tooltip-txt-0-0'],
  [Modal.modalHeader(), '-modal-header'],
  [Modal.modalButton('exit', 'OK'), 'exit-button-OK'],
  [CreateTeam.playerAddBtn(), 'player--add-btn'],
  [CreateTeam.headerMarker('All Rounder'), 'row-header-AllRounder'],
  [CreateTeam.createTeamRowPlayerName('A B', 42), 'player-name-A B-playerId-42'],
  [ChooseSubstitute.subSelectionButtons(1, 42), 'subs1-btn-42'],
  [ScoreBoard.iButton(42), 'i-button=42'],
  [ScoreBoard.fullScoreBoardBowlerWickets(7), 'full-score-bowler-7-wicket'],
  [Carrom.winPrize(17), 'winPrz-amt17'],
  [LoyaltyPoints.contestCardBoosterPlusInfo(2), 'booster-plus+2'],
])('%s', (id, expected) => expect(id).toBe(expected));

test('the label is the id on Android, and where there is no label', () => {
  expect(setTestIdPlatform('ccj-1', 'Join').accessibilityLabel).toBe('Join');
  expect(setTestIdPlatform('ccj-1').accessibilityLabel).toBe('ccj-1');
  jest.replaceProperty(Platform, 'OS', 'android');
  expect(setTestIdPlatform('ccj-1', 'Join')).toEqual({
    accessible: true,
    accessibilityLabel: 'ccj-1',
    testID: 'ccj-1',
  });
  expect(TestIds.setTestId('name-5', 'Asha').accessibilityLabel).toBe('Asha');
  jest.restoreAllMocks();
});
