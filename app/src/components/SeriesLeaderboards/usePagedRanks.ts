import { useEffect, useRef, useState } from 'react';
import { isApiError } from '@/core/api/ApiError';
import {
  askFirstPage,
  askNextPage,
  failPage,
  noRows,
  type PagedRows,
  takePage,
} from '@/core/paging/pagedRows';
import { RECONNECTED } from '@/shell/services/sockets/WsMessage';
import { useSocketMessage } from '@/ui/hooks/useSocketMessage';

export const PAGE_SIZE = 100;
/** Ranks older than this are of no use any more, wherever the user was reading. */
const OLD = 600_000;

type Success<Answer> = Exclude<Answer, { errorMessage: string }>;
type Shown<Row, Facts> = { ranks: PagedRows<Row>; facts: Facts | null };

type Source<Answer, Row, Facts> = {
  ask: (token: string, lbId: number) => Promise<Answer>;
  read: (reply: Success<Answer>) => { rows: readonly Row[]; token?: string | null; facts: Facts };
  /** Hears of each answer that is still wanted. `facts` are those that are shown from now on. */
  onAnswer: (answer: Answer, isFirst: boolean, facts: Facts | null) => void;
  /** A fresh start takes away what the former one has told. */
  startsBlank?: boolean;
};

/**
 * The ranks of a leaderboard, page by page, with what its first page tells besides; later pages don't change that.
 * The next page is asked of the leaderboard that is shown.
 */
export function usePagedRanks<Answer, Row extends { userId: number }, Facts>(
  firstId: number,
  { ask, read, onAnswer, startsBlank }: Source<Answer, Row, Facts>,
) {
  const [shown, setShown] = useState<Shown<Row, Facts>>({ ranks: noRows, facts: null });
  // Requests are counted from what is asked for last, not from what is drawn.
  const latest = useRef(shown);
  const shownId = useRef(firstId);
  const put = (next: Shown<Row, Facts>) => {
    latest.current = next;
    setShown(next);
  };

  const request = async (ranks: PagedRows<Row>, lbId: number) => {
    const { pending } = ranks;
    if (!pending) return;
    const { id, isFirst, token } = pending;
    put({ ranks, facts: isFirst && startsBlank ? null : latest.current.facts });
    const answer = await ask(token ?? '', lbId);
    const { ranks: asked, facts } = latest.current;
    if (asked.pending?.id !== id) return;
    if (isApiError(answer)) {
      put({ ranks: failPage(asked, id, answer.errorMessage), facts });
      return onAnswer(answer, isFirst, facts);
    }
    const page = read(answer as Success<Answer>);
    const next = takePage(asked, id, page, { keyOf: ({ userId }) => userId });
    if (isFirst) shownId.current = lbId;
    put({ ranks: next, facts: isFirst ? page.facts : facts });
    onAnswer(answer, isFirst, latest.current.facts);
  };

  const asked = useRef({ lbId: firstId, at: 0 });
  const load = (lbId: number) => {
    asked.current = { lbId, at: Date.now() };
    void request(askFirstPage(latest.current.ranks), lbId);
  };
  // While the phone slept the leaderboard may have begun or ended.
  useSocketMessage(RECONNECTED, () => {
    const { lbId, at } = asked.current;
    if (Date.now() - at > OLD) load(lbId);
  });
  useEffect(() => {
    load(firstId);
    // An answer after the page has gone is nobody's.
    return () => {
      latest.current = { ranks: noRows, facts: null };
    };
  }, []);

  const loadMore = () => {
    const { ranks } = latest.current;
    const next = askNextPage(ranks);
    if (next !== ranks) void request(next, shownId.current);
  };
  return { ...shown, load, loadMore };
}
