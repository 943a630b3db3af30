import type { IdValue } from '../IdValue';

export const ChooseSubstitute = {
  crossCta: (position: IdValue) => `subs-cross-cta-${position}`,
  playerName: (playerId: IdValue) => `player-name-${playerId}`,
  playerCount: (playerId: IdValue) => `subs-count-${playerId}`,
  playerHeading: 'sort-by-players',
  choosePriorityHeading: 'choose-prior-hdr',
  pointsHeading: 'sort-by-points',
  subsRuleInfo: 'subs-rule-info',
  subsName: (position: IdValue) => `subs-name-${position}`,
  subsIcon: (position: IdValue) => `subs-icon-${position}`,
  playerRole: (sectionTitle: IdValue) => `Player-role-${sectionTitle}`,
  playerImage: (teamId: IdValue) => `player-jersey-${teamId}`,
  playerCredits: (playerId: IdValue) => `player-credits-${playerId}`,
  subSelectionButtons: (substituteNumber: IdValue, playerId: IdValue) =>
    `subs${substituteNumber}-btn-${playerId}`,
  teamPreviewBtn: 'teamPreviewBtn',
  substituteBtnTeamPreview: 'subs-sections-expand-btn',
  substituteKnowMoreBtn: 'know-more',
  saveBtn: 'saveTeamBtn',
  subsInfoProceedBtn: 'proceed',
} as const;
