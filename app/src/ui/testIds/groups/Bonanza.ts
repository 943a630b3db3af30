import type { IdValue } from '../IdValue';

export const Bonanza = {
  lobbyMatchFirstPrize: (matchId: IdValue = '') => `lb-fp-${matchId}`,
  topCardPanelImg: (leaderboardId: IdValue = '') => `main-top-img-${leaderboardId}`,
  leftLBIcon: (leaderboardId: IdValue = '') => `left-img-${leaderboardId}`,
  leftCloseIcon: (leaderboardId: IdValue = '') => `close-${leaderboardId}`,
  knowMoreCTA: (leaderboardId: IdValue = '') => `Know-More-CTA-${leaderboardId}`,
  lobbyCardBottomTxt: 'lobby-card-btm-txt',
  allContestInfoStrip: 'lb-info-strip',
  contestLBBadge: (contestId: IdValue = '') => `lb-badge-${contestId}`,
  lbTab: (leaderboardId: IdValue) => `lb-tab-${leaderboardId}`,
  upcomingLbLeft: 'upcoming-lb-left',
  upcomingLbRight: 'upcoming-lb-right',
  upcomingLb: 'upcoming-lb',
} as const;
