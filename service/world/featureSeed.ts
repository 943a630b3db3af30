/**
 * Supplies the starting values of counters, grouped by feature, and of loose attributes. The table
 * holds only the maximum of each counter, and the seeding function wraps it in a record that
 * starts from zero. Both functions build new objects on every call, so changing one result leaves
 * the table and other results alone.
 */
export type Counter = { count: number; maxcount: number };
export type Counters = Record<string, Record<string, Counter>>;
export type Attributes = Record<string, unknown>;

const counters: Record<string, Record<string, number>> = {
  lobby: {
    joinedMatchesTooltip: 3,
    topPlayerTooltip: 1,
    downloadTeamsTooltipCount: 1,
    newCoinsCurrencyTooltip: 4,
    goToQuizzerTooltip: 1,
    lobbySportsTabsHighlight: 1,
    goToRummyTooltip: 1,
    goBackToRummyTooltip: 1,
  },
  contests: { btsContestJoined: 3, substitutesIntroModal: 1, usernameTooltip: 1 },
  privateContests: {
    inviteButton: 1,
    launchButton: 1,
    newTag: 1,
    joinContestButton: 1,
    privateContestBanner: 1,
  },
  createTeam: { playerInfoToolTipShown: 1, topPlayerTooltip: 1 },
  football: { playerToolTip: 1, viewSummaryToolTip: 1 },
  kabaddi: { playerToolTip: 1 },
  carrom: { showTutorial: 1 },
  vip: { showMoreMenuTooltip: 1 },
  quizzer: { howToPlayPopup: 1 },
  challenger: { FTTooltipCount: 1 },
  downloadTeams: { currentFileVersion: 1_000_000 },
};

/**
 * The table's 3 for joinedMatchesTooltip in lobby becomes a count of 0 with a maxcount of 3.
 */
export const seedCounters = (): Counters =>
  Object.fromEntries(
    Object.entries(counters).map(([feature, keys]) => [
      feature,
      Object.fromEntries(Object.entries(keys).map(([key, maxcount]) => [key, { count: 0, maxcount }])),
    ]),
  );

export const seedAttributes = (): Attributes => ({
  playerInfoToolTipShown: false,
  scoreBoardTooltipShown: false,
  userNameTooltipLocation: 0,
  showNewTagOnCoinsButton: true,
  showChsIcon: 1,
  showChsColor: 1,
  showQuizIcon: true,
  carromButton: true,
  pokerButton: true,
  goToRummy: 0,
  appToggleCount: 0,
});
