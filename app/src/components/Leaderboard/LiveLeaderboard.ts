import { type ApiError, isApiError } from '@/core/api/ApiError';
import { Config } from '@/core/constants/Config';
import { Leaderboard } from '@/core/constants/Leaderboard';
import type { ContestLeaderboardPage } from '@/core/records/scores';
import type { ListPlace } from '@/ui/list/LongListProps';
import {
  emptyLeaderboard,
  forgetTeams,
  type LeaderboardRules,
  type LeaderboardState,
  type LeaderboardUpdate,
  takePush,
  takeReply,
} from './leaderboardModel';

export const ROW_HEIGHT = 50;
const FIRST_PAGE = Leaderboard.MAX_LEADERBOARD_ENTRIES_PER_SCROLL * ROW_HEIGHT;
/** A pull that comes too soon asks for nothing: its spinner just turns for so many milliseconds. */
const REFUSED_PULL = 3000;

export type BoardView = LeaderboardState & {
  isLoadingMore: boolean;
  isRefreshing: boolean;
  /** Why there are no rows, or no more of them. */
  failure?: string;
};

type Service = {
  /** Asked at each use: a match may become known after its board. */
  rules: () => LeaderboardRules;
  fetchPage: (token: string | null) => Promise<ContestLeaderboardPage | ApiError>;
  onFirstPage: (page: ContestLeaderboardPage) => void;
  onFailure: (message: string) => void;
};

/** The leaderboard of one contest while it is on the screen: asks for its pages one by one, and takes pushes in. */
export class LiveLeaderboard {
  private view: BoardView = { ...emptyLeaderboard, isLoadingMore: false, isRefreshing: false };
  private readonly listeners = new Set<() => void>();
  private request: { isFirstPage: boolean; end: Promise<void> } | null = null;
  /** What was asked for meanwhile: the top anew, the top for a user who has come back to it, or the next page. */
  private due: 'reload' | 'return' | 'more' | null = null;
  private hasSwitchedTeam = false;
  private pulledAt = Number.NEGATIVE_INFINITY;
  private isGone = false;

  constructor(private readonly service: Service) {}

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  readonly now = () => this.view;

  private show(change: Partial<BoardView>) {
    if (this.isGone) return;
    this.view = { ...this.view, ...change };
    for (const listener of [...this.listeners]) listener();
  }

  /** Its list is on the screen, for the first time or again: all marks count from here. */
  start() {
    this.isGone = false;
    this.view = { ...this.view, token: null };
    this.reload();
  }

  stop() {
    this.isGone = true;
  }

  /** The first page anew, whatever is shown. */
  readonly reload = () => {
    if (this.request) this.due = 'reload';
    else this.ask(true);
  };

  /**
   * Ranks have moved unseen. Whoever reads further down gets them on the way back to the top. Nobody has asked for
   * this: a failure says nothing while there are rows to read.
   */
  readonly catchUp = () => {
    if (!this.view.isFirstPage || this.request?.isFirstPage === false) return;
    if (this.request) this.due = 'reload';
    else this.ask(true, this.view.isLoaded);
  };

  /** The user has put another team in the place of one that had joined. */
  readonly switchTeam = () => {
    this.hasSwitchedTeam = true;
    this.reload();
  };

  /** The end of the list has come near. */
  readonly loadMore = () => {
    const { isComplete, isLoaded } = this.view;
    if (isComplete || !isLoaded || this.request?.isFirstPage === false) return;
    this.show({ isLoadingMore: true });
    if (this.request) this.due ??= 'more';
    else this.ask(false);
  };

  /** Ranks move on the first page only: who has scrolled back into it gets it anew. */
  readonly rest = ({ offset, height }: ListPlace) => {
    const isAtTop = offset + height < FIRST_PAGE;
    if (!isAtTop || this.view.isFirstPage) {
      if (this.due === 'return') this.due = null;
    } else if (!this.request) this.ask(true);
    else if (this.due !== 'reload') this.due = 'return';
  };

  readonly pull = async () => {
    this.show({ isRefreshing: true });
    const now = performance.now();
    if (now - this.pulledAt > Config.LEADERBOARD_REFRESH_TIMOUT) {
      this.pulledAt = now;
      if (!this.request) this.ask(true);
      await this.request?.end;
    } else await new Promise((resolve) => setTimeout(resolve, REFUSED_PULL));
    this.show({ isRefreshing: false });
  };

  push(update: LeaderboardUpdate) {
    if (this.view.isFirstPage) this.show(takePush(this.view, update, this.service.rules()));
  }

  private ask(isFirstPage: boolean, isQuiet = false) {
    const end = this.takePage(isFirstPage, isQuiet).then(() => {
      const { due } = this;
      this.request = null;
      this.due = null;
      if (this.isGone) return;
      if (due === 'more') this.loadMore();
      else if (due) this.ask(true);
    });
    this.request = { isFirstPage, end };
  }

  private async takePage(isFirstPage: boolean, isQuiet: boolean) {
    const { rules, fetchPage, onFirstPage, onFailure } = this.service;
    const hasSwitchedTeam = isFirstPage && this.hasSwitchedTeam;
    if (hasSwitchedTeam) this.hasSwitchedTeam = false;
    if (this.view.failure) this.show({ failure: undefined });
    const reply = await fetchPage(isFirstPage ? null : this.view.token);
    if (this.isGone) return;
    if (isApiError(reply)) {
      this.hasSwitchedTeam ||= hasSwitchedTeam;
      const hasRows = isFirstPage && this.view.isLoaded;
      this.show({ isLoadingMore: false, failure: hasRows ? undefined : reply.errorMessage });
      if (!isQuiet) onFailure(reply.errorMessage);
      return;
    }
    if (isFirstPage) onFirstPage(reply);
    const former = hasSwitchedTeam ? forgetTeams(this.view) : this.view;
    this.show({ ...takeReply(former, reply, isFirstPage, rules()), isLoadingMore: false });
  }
}
