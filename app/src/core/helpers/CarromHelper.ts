/*
 * Builds the data a carrom game is launched with, for a contest or a tournament, and picks the
 * status in which a tournament's card is drawn. The two builders treat gaps differently: the
 * contest one mostly leaves a missing field undefined, so that JSON drops it, while the tournament
 * one turns most of them into null. The card's status follows the tournament's state first; the
 * user's own status and the places taken only matter within a state.
 */
import { CarromEnums } from '@/core/constants/CarromEnums';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import type { CarromCardData, CarromTournament } from '@/core/records/carrom';

type ContestConfig = Partial<CarromCardData['contestConfig']>;

const { GAME_TYPE } = CarromEnums;

/** What the game starts with, written as JSON: what is undefined is left out, null is sent. */
export function createLaunchDataJson(
  config: ContestConfig | null | undefined,
  boardIsInProgress: boolean,
  isTutorial: boolean,
  hmsData: unknown,
  cardGameUrl?: string,
) {
  /** The tutorial has no contest, so whatever belongs to one is null. */
  const played = <Value>(value: Value) => (isTutorial ? null : value);
  // Without a config the template and promo code ids are null, but the other contest fields are
  // undefined and vanish from the JSON. Only an entry fee of exactly 0 means practice, so a launch
  // without a config goes out as cash. The card's address stands in only when there is a config
  // that has none of its own.
  return {
    templateId: played(config ? config.id : null),
    userPromocodeId: played(config ? config.userPromoCodeId : null),
    boardIsInProgress: played(boardIsInProgress),
    shouldShowTutorial: isTutorial,
    hmsData,
    game_format: played(config?.gameFormat),
    service_fee_type: played(config?.serviceFeeType),
    service_fee: played(config?.serviceFee),
    ptype: played(config?.entryFee === 0 ? GAME_TYPE.PRACTICE : GAME_TYPE.CASH),
    winning_prize: played(config?.winPrize),
    entryFee: played(config?.entryFee),
    numberOfCoin: played(config?.puckCount),
    queenFlag: played(config?.queenPresent),
    rematchFlag: false,
    gameUrl: config ? (config.gameUrl ?? cardGameUrl) : undefined,
  };
}

type LaunchedTournament = Pick<CarromTournament, 'id' | 'userPromoCodeId' | 'gameUrl'> & {
  gameDetailsDO?: Partial<CarromTournament['gameDetailsDO']>;
};

export function createTournamentLaunchData(
  tournament: LaunchedTournament,
  hmsData: unknown,
  boardIsInProgress = false,
) {
  const { id, userPromoCodeId = null, gameDetailsDO, gameUrl } = tournament;
  return {
    tournamentId: id,
    userPromocodeId: userPromoCodeId,
    hmsData,
    game_format: gameDetailsDO?.gameFormat ?? null,
    ptype: 'tournament',
    boardIsInProgress,
    numberOfCoin: gameDetailsDO?.puckCnt ?? null,
    queenFlag: gameDetailsDO?.queenPresent ?? null,
    gameUrl,
  };
}

const { TOURNAMENT_STATUS: STATE, TRN_CARD_STATUS_ENUM: CARD } = LegacyEnums.CARROM;
const JOINED = 2;
const WAITLISTED = 3;

type ShownTournament = Pick<
  CarromTournament,
  'state' | 'userStatus' | 'isWaitlistFull' | 'joinCnt' | 'maxPlayers'
>;

/**
 * The order decides: the user's own place comes before how full the tournament is, so a joined
 * user sees the registered card even with 8 of 8 places taken.
 */
function openCardStatus({ userStatus, isWaitlistFull, joinCnt, maxPlayers }: ShownTournament) {
  if (userStatus === JOINED) return CARD.registered;
  if (userStatus === WAITLISTED) return CARD.waitlisted;
  if (isWaitlistFull) return CARD.waitlistFull;
  // Without the check, two missing counts would be equal and an unknown size would pass for full.
  const isFull = maxPlayers !== undefined && joinCnt === maxPlayers;
  return isFull ? CARD.waitlistOpen : CARD.regOpen;
}

/** The state in which a tournament's card is drawn; nothing while it is being settled. */
export function getTrnCardStatus(tournament: ShownTournament) {
  // A waitlisted user counts as not joined in the states that ask this.
  const hasJoined = tournament.userStatus === JOINED;
  switch (tournament.state) {
    case STATE.T_COMING_UP:
    case STATE.T_VISIBLE:
      return CARD.preRegister;
    case STATE.T_REG_OPEN:
      return openCardStatus(tournament);
    case STATE.T_REG_CLOSED:
      return hasJoined ? CARD.regClosedRegistered : CARD.regClosedNotRegistered;
    case STATE.T_IN_PROGRESS:
      return hasJoined ? CARD.liveRegistered : CARD.liveNotRegistered;
    case STATE.T_COMPLETED:
      return hasJoined ? CARD.completedRegistered : CARD.completedNotRegistered;
    case STATE.T_CRASH:
    case STATE.T_CRASH_IN_PROGRESS:
    case STATE.T_CRASHNREFUND:
    case STATE.T_ABANDONED:
    case STATE.T_ARCHIVED:
      return CARD.abandoned;
  }
}
