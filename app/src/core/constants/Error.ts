const ErrorConstants = {
  API_ERROR: { NETOWRK: 'Network Error! Please check your internet connection' },
  TEAM_PREVIEW_NOT_ALLOWED: 'Team Preview not allowed as match is not yet live.',
  /** When the host answers with this code, the request ends without a message. */
  PERMISSION_ERROR: { PERMISSION_DONT_DO_ERROR_CODE: 1020 },
} as const;

export { ErrorConstants as Error };
