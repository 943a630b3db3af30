import type { Millis } from './units';

export type CarromCardData = {
  activePlayers: number;
  gameUrl?: string;
  contestConfig: {
    id: number;
    userPromoCodeId?: number;
    entryFee: number /* 0 = practice */;
    discEntryFee: number | null; // send null EXPLICITLY when there is no offer (absent counts as an offer)
    discEndTime?: Millis;
    winPrize: number;
    puckCount: number;
    queenPresent: boolean;
    gameFormat: 100;
    serviceFeeType: number /* 1 percentage */;
    serviceFee: number;
    gameUrl?: string;
  };
};
export type CarromGameMap = {
  '1'?: { gameCards: CarromCardData[] } /* practice */;
  '2'?: { gameCards: CarromCardData[]; eFeeSlider?: number[]; defGameCardIdx?: number } /* cash */;
};
export type CarromTournament = {
  id: number;
  displayName: string;
  state: 10 | 20 | 30 | 40 | 50 | 55 | 60 | 70 | 75 | 80 | 90 | 130;
  userStatus: 1 | 2 | 3 /* not joined, joined, wait-listed */;
  joinCnt?: number;
  maxPlayers?: number;
  waitlistCnt?: number;
  waitlistNo?: number;
  isWaitlistFull?: boolean;
  poolType: 1 | 2 | 3 /* guaranteed, not, ultimate */;
  prizeType?: number;
  totalPrizePool?: number /* absent = practice */;
  wgText?: string;
  wgImgUrl?: string;
  noOfwinners?: number /* sic */;
  entryFee?: number;
  discEntryFee?: number;
  discEndTime?: Millis;
  regStart: Millis;
  regEnd: Millis;
  startTs: Millis;
  userPromoCodeId?: number;
  gameUrl?: string;
  gameDetailsDO: { gameFormat: 100; puckCnt: number; queenPresent: boolean };
};
export type CarromProfile = {
  userId: number;
  loginid: string;
  imgUrl: string;
  stats: { totalMatchPlayed: number; totalMatchWon: number; winPerc: number };
};
