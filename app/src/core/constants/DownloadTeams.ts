/** States of the file with a match's locked teams. */
export const DownloadTeams = {
  PROCESSING: 'PROCESSING',
  DELAY: 'DELAY',
  DOWNLOAD: 'DOWNLOAD',
} as const;
