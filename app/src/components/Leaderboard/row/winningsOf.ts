import { formatMoney } from '@/core/helpers/common/money';
import type { LeaderboardEntry } from '@/core/records/scores';

export type Winning = { kind: 'former' | 'money' | 'ticket' | 'text'; text: string };
export type WinningPart = keyof typeof parts;

const money = (amount: number | undefined): Winning | null =>
  amount ? { kind: 'money', text: formatMoney(amount) } : null;
const named = (kind: 'ticket' | 'text', text: string | undefined): Winning | null =>
  text ? { kind, text } : null;

const parts = {
  /** Struck through before the prize that has replaced it. */
  former: ({ prevPrizeAmount }: LeaderboardEntry): Winning | null =>
    prevPrizeAmount ? { kind: 'former', text: formatMoney(prevPrizeAmount) } : null,
  prize: ({ prizeAmount }: LeaderboardEntry) => money(prizeAmount),
  ticket: ({ ticketName }: LeaderboardEntry) => named('ticket', ticketName),
  doubled: ({ additionalDYWWinning }: LeaderboardEntry) => money(additionalDYWWinning),
  boosted: ({ additionalPerkWinning }: LeaderboardEntry) => money(additionalPerkWinning),
  goods: ({ whiteGoods }: LeaderboardEntry) => named('text', whiteGoods),
  discount: ({ winDiscTxt }: LeaderboardEntry) => named('text', winDiscTxt),
};

/** What a rank wins, in the order that a leaderboard has for it. */
export const winningsOf = (entry: LeaderboardEntry, order: readonly WinningPart[]): Winning[] =>
  order.map((part) => parts[part](entry)).filter((winning) => winning !== null);
