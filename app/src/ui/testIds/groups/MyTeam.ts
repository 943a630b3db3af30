import type { IdValue } from '../IdValue';

export const MyTeam = {
  changeTeam: (userTeamId: IdValue = '') => `my-team-card-change-team-${userTeamId}`,
  myTeamCaptain: (userTeamId: IdValue = '') => `my-team-card-captain-${userTeamId}`,
  myTeamViceCaptain: (userTeamId: IdValue = '') => `my-team-card-vice-captain-${userTeamId}`,
  myTeamName: (userTeamId: IdValue = '') => `my-team-card-team-name-${userTeamId}`,
  myTeamPreview: (userTeamId: IdValue = '') => `my-team-card-preview-${userTeamId}`,
  myTeamDuplicate: (userTeamId: IdValue = '') => `my-team-card-duplicate-${userTeamId}`,
  myTeamEdit: (userTeamId: IdValue = '') => `my-team-card-edit-${userTeamId}`,
  noTeamsAvailableMessage: 'my-team-no-teams-available-message',
  switchConfirmationModalText: 'my-team-switch-confirmation-modal-text',
  joinButton: 'my-team-join-button',
  switchTeamButton: 'my-team-switch-team-button',
  createNewTeamButton: 'my-team-create-new-team-button',
  subsSelectedLabel: (userTeamId: IdValue) => `subs-selected-label-${userTeamId}`,
  addEditSubsLabel: (userTeamId: IdValue) => `add-subs-label-${userTeamId}`,
  addSubsBtn: (userTeamId: IdValue) => `add-subs-btn-${userTeamId}`,
} as const;
