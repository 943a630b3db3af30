/*
 * Turns a leaderboard entry into the pieces of text that say what a rank wins. A table gives each
 * part its kind, which later decides how it is drawn, and a function that reads its text from the
 * entry. The caller's list of parts decides both which are looked at and in what order they come
 * out.
 */
import { feeCut } from '@/core/helpers/money';
import type { LeaderboardEntry } from '@/core/records/scores';

type Kind = 'former' | 'money' | 'ticket' | 'text';
type Part = { kind: Kind; textOf: (entry: LeaderboardEntry) => string | undefined };

/**
 * Both 0 and undefined give undefined, so that an amount of nothing drops out instead of being
 * shown as a zero sum.
 */
const money = (amount: number | undefined) => (amount ? feeCut(amount) : undefined);

const parts = {
  /** Struck through before the prize that has replaced it. */
  former: { kind: 'former', textOf: ({ prevPrizeAmount }) => money(prevPrizeAmount) },
  prize: { kind: 'money', textOf: ({ prizeAmount }) => money(prizeAmount) },
  doubled: { kind: 'money', textOf: ({ additionalDYWWinning }) => money(additionalDYWWinning) },
  boosted: { kind: 'money', textOf: ({ additionalPerkWinning }) => money(additionalPerkWinning) },
  ticket: { kind: 'ticket', textOf: ({ ticketName }) => ticketName },
  goods: { kind: 'text', textOf: ({ whiteGoods }) => whiteGoods },
  discount: { kind: 'text', textOf: ({ winDiscTxt }) => winDiscTxt },
} as const satisfies Record<string, Part>;

/**
 * Taken from the table's keys, so a part added there can at once be asked for by callers.
 */
export type WinningPart = keyof typeof parts;
export type Winning = { part: WinningPart; kind: Kind; text: string };

/** What a rank wins, in the order that a leaderboard has for it. */
export function winningsOf(entry: LeaderboardEntry, order: readonly WinningPart[]): Winning[] {
  const winnings: Winning[] = [];
  for (const part of order) {
    const { kind, textOf } = parts[part];
    const text = textOf(entry);
    // An empty text is dropped just as a missing one is, or the line would show a plus sign with
    // nothing after it.
    if (text) winnings.push({ part, kind, text });
  }
  return winnings;
}
