/**
 * Groups the error codes of joining and the names of request headers, kept as literal types.
 */
export const Api = {
  JOIN_ERR_CODES: {
    NO_TEAM_AVAILABLE: 103,
    INSUFFICIENT_BALANCE: 102,
    INVALID_ADDRESS: 119,
    FORCE_JOIN: 150,
  },
  API_HEADERS: {
    INITIATION_POINT: 'X-FT-Initiation-Point',
    INITIATION_UUID: 'X-FT-Initiation-UUID',
    USER_AGENT: 'User-Agent',
    GEO_LOC_STATE: 'geoLocState',
    COOKIE: 'Cookie',
  },
} as const;
