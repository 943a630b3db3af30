export const OTA = {
  vpxLogo: 'ota-vpx-logo',
  updateStatusText: 'ota-update-status-txt',
  updateBtn: 'ota-update-btn',
  restartBtn: 'ota-restart-btn',
  progressBar: 'ota-progress-bar',
  versionText: 'ota-version-txt',
  otaModalSkipBtn: 'ota-modal-skip-btn',
  otaModalUpdateBtn: 'ota-modal-update-btn',
} as const;
