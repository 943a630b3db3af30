export const Poker = {
  pokerIconLobby: 'pokerIconLobby',
} as const;
