export const PokerAlert = {
  pokerIcon: 'poker-icon',
  pokerHeader: 'poker-hdr',
  pokerSubHeader: 'poker-sub-hdr',
} as const;
