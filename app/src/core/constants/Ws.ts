/**
 * Holds the message names, connection states and timings of the two sockets. Names are compared as
 * exact text, so their uneven case, as in 'refreshfixture' and 'liveMatchUpdate', must stay. The
 * sockets name a heartbeat's answer differently: 'heartbeatAck' on the main one, 'heartbeatres' on
 * the notifier one. The values of `STATE` are the event names of a standard WebSocket, hence
 * 'close' and not 'closed'.
 */
export const Ws = {
  /** Message types: `type` on the main socket, `messageType` on the notifier socket. */
  EVENTS: {
    READY_RESPONSE: 'readyResponse',
    HEART_BEAT_ACK: 'heartbeatAck',
    REFRESH_FIXTURE: 'refreshfixture',
    REFRESH_CONTEST: 'refreshcontest',
    LEADER_BOARD: 'leaderboard',
    LIVE_MATCH_UPDATE: 'liveMatchUpdate',
    JOIN_COUNTS: 'joinCounts',
    BONUS_RELEASE: 'bonusReleased',
    PRODUCT_DRIVEN_OVERLAY: 'productDrivenOverlayMsg',
    CLUB_STATUS_CHANGE: 'clubstatuschange',
    FIRST_COINS_EARNED: 'firstCoinEarned',
    TOURNAMENT_JOIN_CNT: 'trn_join_count_update',
    TOURNAMENT_LIST_REFRESH: 'trn_list_refresh',
    QUIZZER_UPDATES: 'quizzerUpdates',
    NOTI_HEART_BEAT_SETUP: 'heartBeatSetup',
    NOTI_HEART_BEAT_ACK: 'heartbeatres',
    NOTI_ZONES: 'notifierZones',
  },
  COMMANDS: {
    READY: 'ready',
    HEART_BEAT: 'heartbeat',
    NOTI_INIT: 'initMessage',
  },
  STATE: { OPEN: 'open', CLOSED: 'close', MESSAGE: 'message', ERROR: 'error' },
  /** In ms, but for the count of misses. */
  CONFIGS: {
    HEARTBEAT_INTERVAL: 30000,
    HEARTBEAT_MISSES_ALLOWED: 2,
    WAIT_FOR_READY_RESPONSE: 10000,
    DEBOUNCE_START_INTERVAL: 100,
    DEBOUNCE_INTERVAL_INCREASE: 3000,
    MAX_DEBOUNCE_INTERVAL: 15000,
    WAIT_FOR_CONNECTION_INTERVAL: 2000,
  },
} as const;
