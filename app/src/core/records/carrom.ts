/*
 * Two ways to play are described here: cards with a contest configuration, grouped under the keys
 * of a map, and tournaments with a state, a registration window and prizes of their own. They
 * share the discount fields but not their shape, so code for one does not fit the other unchanged.
 */
import type { Millis } from './units';

export type CarromCardData = {
  activePlayers: number;
  gameUrl?: string;
  contestConfig: {
    id: number;
    userPromoCodeId?: number;
    /** 0 = practice */
    entryFee: number;
    /** Null without an offer; absent counts as one. */
    discEntryFee: number | null;
    discEndTime?: Millis;
    winPrize: number;
    puckCount: number;
    queenPresent: boolean;
    gameFormat: 100;
    /** 1 percentage */
    serviceFeeType: number;
    serviceFee: number;
    gameUrl?: string;
  };
};
/**
 * Either group may be absent, so check the key before reading its cards.
 */
export type CarromGameMap = {
  /** Practice */
  '1'?: { gameCards: CarromCardData[] };
  /** Cash */
  '2'?: { gameCards: CarromCardData[]; eFeeSlider?: number[]; defGameCardIdx?: number };
};
export type CarromTournament = {
  id: number;
  displayName: string;
  /**
   * A closed set with gaps: a further state has to be added here before code can compare with it.
   */
  state: 10 | 20 | 30 | 40 | 50 | 55 | 60 | 70 | 75 | 80 | 90 | 130;
  /** Not joined, joined, wait-listed */
  userStatus: 1 | 2 | 3;
  joinCnt?: number;
  maxPlayers?: number;
  waitlistCnt?: number;
  waitlistNo?: number;
  isWaitlistFull?: boolean;
  /** Guaranteed, not, ultimate */
  poolType: 1 | 2 | 3;
  prizeType?: number;
  /** Absent = practice */
  totalPrizePool?: number;
  wgText?: string;
  wgImgUrl?: string;
  noOfwinners?: number;
  entryFee?: number;
  discEntryFee?: number;
  discEndTime?: Millis;
  regStart: Millis;
  regEnd: Millis;
  startTs: Millis;
  userPromoCodeId?: number;
  gameUrl?: string;
  /**
   * The count is named puckCnt here and puckCount on a card.
   */
  gameDetailsDO: { gameFormat: 100; puckCnt: number; queenPresent: boolean };
};
export type CarromProfile = {
  userId: number;
  loginid: string;
  imgUrl: string;
  stats: { totalMatchPlayed: number; totalMatchWon: number; winPerc: number };
};
