import type { MatchRecord } from '@/core/records/matches';

/** Where a tile stands; whoever lists matches says so. */
export type TileContext = {
  /** Position in the drawn list. */
  index?: number;
  /** Position of the first match that the user has joined. */
  joinedTooltipIndex?: number;
  /** One of a group's matches. */
  inCardGroup?: boolean;
  /** The group's own match. */
  isSuperMegaCardOnPathA?: boolean;
  /** A child of a contest that spans several matches. */
  fromContestPage?: boolean;
  /** Above the search result for an invite code. */
  isPrivateContest?: boolean;
  /** Goes on once the lobby's lists have the match; without it they have it already. */
  withMatch?: (matchId: number, goOn: () => void) => void;
};

export type TileProps = TileContext & { match: MatchRecord };
