/** "Black & White, 9 Coins with queen"; a format without a name is left out. */
export const coinsText = (format: string | undefined, coins: number | undefined, hasQueen?: boolean) =>
  [format, coins && `${coins} Coins${hasQueen ? ' with queen' : ''}`].filter(Boolean).join(', ');
